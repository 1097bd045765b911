import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequests, sendRefundData } from '../../../services/benefits';
import { onceOnly } from '../../../services/onceOnly';
import { Refusal } from '../../../services/replies';
import { sendPrescriptions } from '../../../services/uploads';
import { store, useAppSelector } from '../../../store';
import type { PrescriptionFile } from '../../../types/cart';
import type { RefundPerson } from '../../../types/user';
import { useEndInWallet } from '../useEndInWallet';

const FAILED = 'Ocorreu um erro ao enviar a receita.';

const readPurchases = async () =>
  (await getSubsidyRequests(null))
    .filter(({ refund_request_type_id }) => Number(refund_request_type_id) === 2)
    .map(({ refund_request_id }) => refund_request_id);

/** Asks for a purchase at a pharmacy, with its prescriptions. */
export function useBuyOnStorePrescription(employee?: RefundPerson) {
  const endInWallet = useEndInWallet();
  const user = useAppSelector(state => state.user);
  const [prescriptions, setList] = useState<PrescriptionFile[]>([]);
  const [loading, setLoading] = useState(false);
  const [sendOnce] = useState(() =>
    onceOnly({ read: readPurchases, isDone: (now, before) => now.some(id => !before.includes(id)) }),
  );

  const send = async () => {
    const replies = await sendPrescriptions(prescriptions);
    // Somebody else may have signed in while the files were stored: it is none of their business.
    if (store.getState().user.id !== user.id) return;
    if (!Array.isArray(replies)) return showAlert('Erro', FAILED);
    const files = prescriptions.map((file, place) => ({ ...file, urlS3: replies[place].data.urlS3 }));
    // Another try needn't store them again.
    setList(files);
    await sendOnce(() =>
      sendRefundData({
        prescriptions_urls: JSON.stringify(
          files.map(({ urlS3, type }) => ({ url: urlS3, type: type === 'pdf' ? 1 : 2 })),
        ),
        refund_request_type_id: 2,
        recipient_employee_id: employee?.employee_id || user.employee_id || 0,
      }),
    );
    endInWallet();
  };

  const makeRequest = async () => {
    if (!prescriptions.length) return showAlert('Atenção!', 'Adicione sua receita para validação');
    setLoading(true);
    try {
      await send();
    } catch (cause) {
      const { title, message } = cause instanceof Refusal ? cause : {};
      showAlert(title || 'Erro', message || FAILED);
    } finally {
      setLoading(false);
    }
  };

  return {
    prescriptions,
    setPrescriptions: (files: PrescriptionFile[]) => setList(list => [...list, ...files]),
    deletePrescriptions: ({ id }: PrescriptionFile) => setList(list => list.filter(file => file.id !== id)),
    loading,
    makeRequest,
  };
}
