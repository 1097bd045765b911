/*
 * Collects prescriptions for a purchase at a pharmacy and sends them. The hook holds the chosen
 * prescriptions and the request, while the form only shows and changes them through it.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { busyText } from '../../../services/changes';
import type { ScreenProps } from '../../../types/navigation';
import { PrescriptionSender } from '../../prescriptions/shared/PrescriptionSender';
import { useBuyOnStorePrescription } from './useBuyOnStorePrescription';

export function BuyOnStoreSendPrescription({ route: { params } }: ScreenProps<'BuyOnStoreSendPrescription'>) {
  // The parameters are missing when `BuyOnStoreInfo` skips the choice of a person because the user
  // is alone.
  const request = useBuyOnStorePrescription(params?.employee);
  // The hook stays mounted while this replaces the form, so its state outlasts the loading screen.
  if (request.phase) return <LoadingScreen message={busyText(request.phase) ?? 'Enviando a receita'} />;
  return (
    <KeyboardAwareScrollView style={{ flex: 1, backgroundColor: appTheme.white }}>
      <PrescriptionSender
        isEditable
        isCompounded
        prescriptions={request.prescriptions}
        addPrescriptions={request.setPrescriptions}
        addPrescriptionToDelete={request.deletePrescriptions}
      />
      <GradientButton text="Enviar" style={{ margin: 20 }} onPress={request.makeRequest} />
    </KeyboardAwareScrollView>
  );
}
