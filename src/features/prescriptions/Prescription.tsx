/*
 * Composes the full-screen prescriptions page from two hooks and lays out what they return. The
 * modal hook supplies the draft list, the buyer and the dismissal; the form hook gets that whole
 * object, sends its content and reports loading or a fault. After a successful send, control comes
 * back through `onSent`, which updates the order and closes the page. The back arrow and the
 * system's close request share one dismissal, so that both ways of leaving do the same.
 */
import { CustomAlert } from '../../components/dialogs/CustomAlert';
import { SafeAreaModal } from '../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../components/headers/AppHeader';
import { KeyboardAwareScrollView } from '../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../components/pages/LoadingScreen';
import { View } from '../../components/uiKit';
import type { CancelReason } from '../../types/orders';
import type { Numeric } from '../../types/values';
import { PrescriptionBuyerForm } from './PrescriptionBuyerForm';
import { PrescriptionSender } from './shared/PrescriptionSender';
import { UploadFault } from './shared/UploadFault';
import { usePrescriptionForm } from './usePrescriptionForm';
import { usePrescriptionModal } from './usePrescriptionModal';

/**
 * Includes the options of the modal hook, so that the rest of the props can be handed to it as one
 * object.
 */
type Props = Parameters<typeof usePrescriptionModal>[0] & {
  isEditable: boolean;
  showPrescriptionBuyerForm: boolean;
  subsidyValue?: Numeric | null;
  isPrescriptionProblem?: boolean;
  /** Resumes an order whose prescriptions were rejected. Shows its own alert if that fails. */
  goBackToInitialStatus?: () => Promise<unknown>;
  /** Loads the order again. */
  refreshing?: () => void;
  onGoToNegociation?: () => void;
  canNegociate?: boolean;
  cancelOrder?: (reasons: CancelReason[], note: string) => unknown;
};

/** The full-screen page "Receitas", with the files and, below them, the buyer's data. */
export function Prescription({
  isEditable,
  showPrescriptionBuyerForm,
  subsidyValue,
  goBackToInitialStatus,
  refreshing,
  ...options
}: Props) {
  // These stay inside `options` as well, because the modal hook and the buyer's form receive that
  // object whole.
  const { requestId, open, setOpen, isPrescriptionProblem } = options;
  const modal = usePrescriptionModal(options);
  // The order is resumed before it is loaded again, so that the reload can already show the new
  // status. The page closes last; if resuming rejects, neither the reload nor the closing happens.
  const onSent = async () => {
    if (isPrescriptionProblem) await goBackToInitialStatus?.();
    refreshing?.();
    setOpen(false);
  };
  // Works on the same `modal` object that the page draws, so what is sent is what the user sees.
  const form = usePrescriptionForm({ modal, requestId, showPrescriptionBuyerForm, onSent });
  return (
    <SafeAreaModal
      visible={open}
      animationType="slide"
      onRequestClose={modal.dismiss}
      accessibilityLabel="Receitas"
    >
      <AppHeader modal back leftFunc={modal.dismiss} customText="Receitas" customTextCenter />
      {form.isOrderChanging ? (
        <LoadingScreen />
      ) : (
        <KeyboardAwareScrollView style={{ flex: 1 }}>
          <PrescriptionSender
            isEditable={isEditable}
            prescriptions={modal.draft.list}
            addPrescriptions={modal.addPrescriptions}
            addPrescriptionToDelete={modal.addPrescriptionToDelete}
            subsidyValue={subsidyValue}
          />
          <View m={20}>
            <PrescriptionBuyerForm
              {...options}
              buyer={showPrescriptionBuyerForm ? modal.buyer : undefined}
              isEditable={isEditable}
              subsidyValue={subsidyValue}
              send={form.sendPrescription}
              isSending={form.loading}
            />
          </View>
        </KeyboardAwareScrollView>
      )}
      <CustomAlert visible={form.fault !== undefined} title="Salu Informa" onClose={form.closeFault}>
        {form.fault && <UploadFault fault={form.fault} name={modal.buyer.userInfo.name} />}
      </CustomAlert>
    </SafeAreaModal>
  );
}
