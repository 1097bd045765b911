import { useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequests, sendRefundData } from '../../../services/benefits';
import { ErrorHandling, reportError } from '../../../services/errorReport';
import { onceOnly } from '../../../services/onceOnly';
import { Refusal } from '../../../services/replies';
import { sendFile } from '../../../services/uploads';
import { getUserId } from '../../../services/userData';
import type { NewReimbursement } from '../../../types/benefits';
import type { PrescriptionFile } from '../../../types/cart';
import type { RefundPerson } from '../../../types/user';
import { useEndInWallet } from '../useEndInWallet';
import { faultOf, type Payout, removeMask } from './payoutRules';

type Request = {
  employee?: RefundPerson;
  invoice?: PrescriptionFile;
  prescriptions: PrescriptionFile[];
  documents: PrescriptionFile[];
  userData: Payout;
};

const fileType = ({ type }: PrescriptionFile): 1 | 2 => (type === 'pdf' ? 1 : 2);

/** The latest reimbursements' ids, the latest first. */
const readReimbursements = async () =>
  (await getSubsidyRequests(null, 20))
    .filter(({ refund_request_type_id }) => Number(refund_request_type_id) === 1)
    .map(({ refund_request_id }) => refund_request_id);

const hasNewOne = ([latest]: number[], before: number[]) => latest !== undefined && !before.includes(latest);

export function useSubmission({ employee, invoice, prescriptions, documents, userData }: Request) {
  const endInWallet = useEndInWallet();
  const [loadingPost, setLoadingPost] = useState(false);
  const [error, setError] = useState(false);
  /** Addresses of the files that are stored already, so that another try sends only the missing ones. */
  const stored = useRef(new Map<string, string>());
  const [sendOnce] = useState(() => onceOnly({ read: readReimbursements, isDone: hasNewOne }));

  const store = async ({ id, type }: PrescriptionFile, filename: string, bucketPath: string) => {
    const address = stored.current.get(id) ?? (await sendFile({ uri: id, type, filename, bucketPath }));
    if (address) stored.current.set(id, address);
    return address;
  };

  /** Fails unless every file is stored: nothing may be asked for with a part of its papers. */
  const storeFiles = async (receipt: PrescriptionFile, document: PrescriptionFile) => {
    const [receipt_url, document_url, ...urls] = await Promise.all([
      store(receipt, 'invoice-{hash}', 'request-refunds'),
      store(document, 'documents-{hash}', 'request-refund'),
      ...prescriptions.map(file => store(file, 'prescriptions-{hash}', 'request-refund')),
    ]);
    if (!receipt_url || !document_url || urls.includes(undefined)) throw new Error('Arquivo sem endereço');
    const prescriptions_urls = urls.map((url, place) => ({ url, type: fileType(prescriptions[place]) }));
    return {
      receipt_url,
      receipt_type: fileType(receipt),
      prescriptions_urls: JSON.stringify(prescriptions_urls),
      document_url,
      document_type: fileType(document),
    };
  };

  const send = async () => {
    const [document] = documents;
    if (!employee || !invoice || !document) throw new Error('Pedido incompleto');
    const request: NewReimbursement = {
      recipient_user_id: employee.user_id,
      recipient_employee_id: employee.employee_id,
      ...(await storeFiles(invoice, document)),
      bank_client_name: userData.bank_client_name,
      bank_name: userData.bank_name,
      pix_key: removeMask(userData.pix_key, userData.pix_key_type?.value),
      pix_key_type: userData.pix_key_type?.apiType ?? 0,
    };
    return sendOnce(() => sendRefundData(request));
  };

  const handleSubmit = async () => {
    const fault = faultOf(userData);
    if (fault) {
      setError(true);
      const askForData = () => showAlert('Saluvia', 'Informe os dados solicitados.');
      if (fault === 'data') return askForData();
      return showAlert('Saluvia', 'Chave pix inválida', [{ text: 'OK', onPress: askForData }]);
    }
    setLoadingPost(true);
    const userId = await getUserId();
    const isSameUser = async () => (await getUserId()) === userId;
    try {
      const outcome = await send();
      setError(false);
      if (outcome === 'done') {
        showAlert('Saluvia', 'Reembolso solicitado com sucesso. Aguarde o retorno da nossa equipe.');
      }
      endInWallet();
    } catch (cause) {
      // Somebody else has signed in: it is none of their business.
      if (!(await isSameUser())) return;
      tellFault(cause);
      setError(!(cause instanceof Refusal));
    } finally {
      setLoadingPost(false);
    }
  };

  return { handleSubmit, loadingPost, error };
}

/** The reports say nothing of the key, the bank and the files. */
function tellFault(cause: unknown) {
  const { message } = cause as Error;
  if (cause instanceof Refusal) {
    ErrorHandling('Success False no envio de pedido de reembolso', message);
    const reason = message ? `\n\n${message}` : '';
    showAlert(
      'Saluvia',
      `Ocorreu um erro ao enviar o pedido de reembolso. Entre em contato conosco para nos ajudar a encontrar este problema.${reason}`,
    );
    return;
  }
  reportError('ERRO DO POST REQUEST REFUND', cause);
  showAlert(
    'Saluvia',
    'Ocorreu um erro ao enviar seus dados do pedido de reembolso. Entre em contato conosco para nos ajudar a encontrar este problema.',
  );
}
