import { SafeAreaModal } from '../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../components/headers/AppHeader';
import { KeyboardAwareScrollView } from '../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { View } from '../../components/uiKit';
import type { CancelReason } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { PrescriptionBuyerForm } from './PrescriptionBuyerForm';
import { PrescriptionSender } from './shared/PrescriptionSender';
import { usePrescriptionModal } from './usePrescriptionModal';

type Props = Parameters<typeof usePrescriptionModal>[0] & {
  isEditable: boolean;
  onGoToNegociation?: () => void;
  canNegociate?: boolean;
  cancelOrder?: (reasons: CancelReason[], note: string) => unknown;
  subsidyValue?: Numeric | null;
};

/** The page "Receitas" over the whole screen: files above, their buyer below. */
export function Prescription({
  isEditable,
  onGoToNegociation,
  canNegociate,
  cancelOrder,
  subsidyValue,
  ...options
}: Props) {
  const state = usePrescriptionModal(options);
  const dismiss = () => {
    state.onCloseModal(true);
  };
  return (
    <SafeAreaModal
      visible={options.open}
      animationType="slide"
      onRequestClose={dismiss}
      accessibilityLabel="Receitas"
    >
      <AppHeader modal back leftFunc={dismiss} customText="Receitas" customTextCenter />
      {state.loading ? (
        <LoadingScreen />
      ) : (
        <KeyboardAwareScrollView style={{ flex: 1 }}>
          <PrescriptionSender
            isEditable={isEditable}
            prescriptions={state.prescriptions}
            addPrescriptions={state.addPrescriptions}
            addPrescriptionToDelete={state.addPrescriptionToDelete}
            subsidyValue={subsidyValue}
          />
          <View m={20}>
            <PrescriptionBuyerForm
              about={state.about}
              userInfo={state.userInfo}
              setUserInfo={state.setUserInfo}
              prescriptions={state.prescriptions}
              setPrescriptions={state.setPrescriptions}
              handleSendPrescription={state.onCloseModal}
              customAlert={state.customAlert}
              setCustomAlert={state.setCustomAlert}
              isEditable={isEditable}
              showPrescriptionBuyerForm={options.showPrescriptionBuyerForm}
              isPrescriptionProblem={options.isPrescriptionProblem}
              onGoToNegociation={onGoToNegociation}
              canNegociate={canNegociate}
              cancelOrder={cancelOrder}
              subsidyValue={subsidyValue}
            />
          </View>
        </KeyboardAwareScrollView>
      )}
    </SafeAreaModal>
  );
}
