/*
 * Shows the form for a compounded medicine: prescriptions, the place of delivery, an optional note
 * and the button that sends them. The state and the sending belong to useCompoundedPurchase, and
 * the form only displays its values and passes on changes. While the hook is loading, a waiting
 * page replaces the form. The prescriptions and the note outlast that change, since they are held
 * by the hook and not by the inputs that are unmounted.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { CustomAlert } from '../../../components/dialogs/CustomAlert';
import { FormInput } from '../../../components/inputs/FormInput';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { DeliveryPlaceBox } from '../../cart/shared/DeliveryPlaceBox';
import { PrescriptionSender } from '../../prescriptions/shared/PrescriptionSender';
import { UploadFault } from '../../prescriptions/shared/UploadFault';
import { useCompoundedPurchase } from './useCompoundedPurchase';

/** Asks the pharmacies for quotes of a compounded medicine. */
export function PrescriptionCompoundedMedication({
  navigation,
}: ScreenProps<'PrescriptionCompoundedMedication'>) {
  // A fault both opens the alert and selects its text, so closing has to clear it in the hook. The
  // alert stands outside the choice between waiting page and form, and can therefore appear over
  // either of them.
  const { fault, closeFault, userName, ...form } = useCompoundedPurchase({ navigation });
  return (
    <>
      {form.loading ? (
        <LoadingScreen message={form.waiting} />
      ) : (
        <KeyboardAwareScrollView
          style={{ flex: 1, backgroundColor: 'white' }}
          keyboardShouldPersistTaps="handled"
        >
          <PrescriptionSender
            isEditable
            isCompounded
            prescriptions={form.prescriptions}
            addPrescriptions={form.addPrescriptions}
            addPrescriptionToDelete={form.removePrescription}
          />
          <DeliveryPlaceBox isCompounded showItems={false} />
          <View m="20px">
            <FormInput
              label="Alguma observação?"
              placeholder="(Opcional)"
              multiline
              value={form.note}
              changeValue={form.setNote}
            />
            <GradientButton text="Enviar" onPress={form.makePurchase} />
          </View>
        </KeyboardAwareScrollView>
      )}
      <CustomAlert visible={!!fault} title="Salu Informa" onClose={closeFault}>
        {fault && <UploadFault fault={fault} name={userName} />}
      </CustomAlert>
    </>
  );
}
