/*
 * Collects prescription files in local state and sends them as one refund request of type 2.
 * `makeRequest` hands the work to `makeChange` in parts: `storeFiles` uploads the files and
 * returns their URLs as a JSON string, which `send` puts into the request. The outcome then
 * decides whether the user is sent to the wallet, told that the result is unknown, or asked about
 * an earlier request, from which `makeRequest` can be started again.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequests, sendRefundData } from '../../../services/benefits';
import { makeChange, tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import { sendPrescriptions } from '../../../services/uploads';
import { useAppSelector } from '../../../store';
import type { PrescriptionFile } from '../../../types/cart';
import type { RefundPerson } from '../../../types/user';
import { isOn } from '../../../utils/amounts';
import { useEndInWallet } from '../useEndInWallet';

const MATTER = 'benefit purchase';
const FAILED = 'Ocorreu um erro ao enviar a receita.';

/**
 * `Number()` lets a type id of '2' match as well as 2. Requests that are only a payroll discount
 * are left out, so they don't count as purchases here.
 */
const readPurchases = async () =>
  (await getSubsidyRequests(null))
    .filter(each => Number(each.refund_request_type_id) === 2 && !isOn(each.is_only_payroll_discount))
    .map(({ refund_request_id }) => refund_request_id);

/** Requests a purchase at a pharmacy, with its prescriptions. */
export function useBuyOnStorePrescription(employee?: RefundPerson) {
  const endInWallet = useEndInWallet();
  const user = useAppSelector(state => state.user);
  const [prescriptions, setList] = useState<PrescriptionFile[]>([]);

  const storeFiles = async () => {
    const replies = await sendPrescriptions(prescriptions);
    if (!Array.isArray(replies)) throw new Error('The prescriptions weren’t stored');
    // Files and replies are paired by place, so the replies must come in the order of
    // `prescriptions`.
    const files = prescriptions.map((file, place) => ({ ...file, urlS3: replies[place].data.urlS3 }));
    // Keep the files' URLs, so that another try doesn't upload them again.
    setList(files);
    // A PDF followed by a photo gives entries with `type` 1 and then 2.
    return JSON.stringify(files.map(({ urlS3, type }) => ({ url: urlS3, type: type === 'pdf' ? 1 : 2 })));
  };

  const makeRequest = async () => {
    if (!prescriptions.length) return showAlert('Atenção!', 'Adicione sua receita para validação');
    // `||` also passes over an id of 0 or an empty one, so without a chosen employee the user's
    // own id is taken, and 0 if there is none.
    const recipient_employee_id = employee?.employee_id || user.employee_id || 0;
    try {
      const outcome = await makeChange({
        about: MATTER,
        contents: [recipient_employee_id, ...prescriptions.map(({ id }) => id)],
        traces: readPurchases,
        isCostly: true,
        prepare: storeFiles,
        send: prescriptions_urls =>
          sendRefundData({ prescriptions_urls, refund_request_type_id: 2, recipient_employee_id }),
      });
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      if (outcome === 'earlier') return tellEarlier({ send: makeRequest, leave: endInWallet });
      endInWallet('Sua receita foi enviada. Acompanhe a avaliação na carteira.');
    } catch (cause) {
      // Only a `Refusal` brings its own words to the user; any other error leaves both undefined
      // and falls back to the general text.
      const { title, message } = cause instanceof Refusal ? cause : {};
      showAlert(title || 'Erro', message || FAILED);
    }
  };

  return {
    prescriptions,
    // Adds to the latest list instead of replacing it, so files picked earlier stay.
    setPrescriptions: (files: PrescriptionFile[]) => setList(list => [...list, ...files]),
    deletePrescriptions: ({ id }: PrescriptionFile) => setList(list => list.filter(file => file.id !== id)),
    phase: useUnderWay(MATTER),
    makeRequest,
  };
}
