/*
 * Runs the sending of a prescription form and the cancelling of an order, each with its own
 * loading flag. Files are stored and checked under `runAlone`; a fault becomes an alert with
 * details, and a pass leads on to `handleSendPrescription`. Cancelling runs apart from this, from
 * a sheet that the page opens through `cancelSheet`.
 */
import { useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { showAlert } from '../../platform/alert';
import { runAlone, useUnderWay } from '../../services/changes';
import type { PrescriptionFile } from '../../types/cart';
import type { CancelReason } from '../../types/orders';
import { type BuyerInfo, missingFieldMessage } from './buyerRules';
import { sendAndCheck } from './shared/sendAndCheck';
import { UploadFault } from './shared/UploadFault';
import type { CustomAlertState } from './usePrescriptionModal';

type Options = {
  /** The matter of `runAlone`: the sending goes on when the page is closed, and shows when it is opened again. */
  about: string;
  userInfo: BuyerInfo;
  handleSendPrescription: () => unknown;
  prescriptions: PrescriptionFile[];
  /**
   * Takes a function of the current list rather than a new list, so files attached during a
   * sending aren't overwritten.
   */
  setPrescriptions: (change: (list: PrescriptionFile[]) => PrescriptionFile[]) => void;
  showPrescriptionBuyerForm: boolean;
  setCustomAlert: (state: CustomAlertState) => void;
  cancelOrder?: (reasons: CancelReason[], note: string) => unknown;
};

/** Sends the form: files first, so that a person hears of a bad one while they still have it at hand. */
export function usePrescriptionForm({
  about,
  userInfo,
  handleSendPrescription,
  prescriptions,
  setPrescriptions,
  showPrescriptionBuyerForm,
  setCustomAlert,
  cancelOrder,
}: Options) {
  const cancelSheet = useRef<SheetHandle>(null);
  const [isLoadingCancel, setIsLoadingCancel] = useState(false);

  const sendPrescription = () =>
    runAlone(about, async () => {
      // Is `false` if the buyer form isn't shown, so its fields can't hold anything back then. A
      // message found here doesn't stop the upload, only the last step below.
      const lack = showPrescriptionBuyerForm && missingFieldMessage(userInfo);
      if (lack) showAlert('Saluvia', lack);
      const result = await sendAndCheck(prescriptions, setPrescriptions);
      // A result that is neither a fault nor 'passed' ends the sending here without a further
      // message.
      if (result === 'sizeError' || result === 'genericError') {
        setCustomAlert({ visible: true, message: <UploadFault fault={result} name={userInfo.name} /> });
      } else if (result === 'passed' && !lack) {
        await handleSendPrescription();
      }
    });
  const loading = useUnderWay(about) !== undefined;

  const onConfirmCancelOrder = async (reasons: CancelReason[], note: string) => {
    // The sheet closes before the request starts; from then on the loading flag stands for it.
    cancelSheet.current?.close();
    setIsLoadingCancel(true);
    try {
      await cancelOrder?.(reasons, note);
    } finally {
      // Also reached when cancelling fails, so the page doesn't stay in its loading state. The
      // error goes on to the caller.
      setIsLoadingCancel(false);
    }
  };

  return { sendPrescription, loading, isLoadingCancel, onConfirmCancelOrder, cancelSheet };
}
