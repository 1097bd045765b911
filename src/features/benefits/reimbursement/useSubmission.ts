/*
 * Sends a reimbursement request with its files and tells the user how it ended. A press first
 * checks the payout, then takes the lock that allows one submission at a time, and then hands
 * makeChange the description of the request, the way to look for its traces, and the steps that
 * upload the files and send it. Addresses of uploaded files outlive a failed try within the same
 * form. Success ends in the wallet, while a failure is reported and leaves the user on the form.
 */
import { useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequests, sendRefundData } from '../../../services/benefits';
import { makeChange, tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { ErrorHandling, reportError } from '../../../services/errorReport';
import { Refusal } from '../../../services/replies';
import { sendFile } from '../../../services/uploads';
import type { PrescriptionFile } from '../../../types/cart';
import type { RefundPerson } from '../../../types/user';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { useEndInWallet } from '../useEndInWallet';
import { faultOf, type Payout, removeMask } from './payoutRules';

type Request = {
  employee?: RefundPerson;
  invoice?: PrescriptionFile;
  prescriptions: PrescriptionFile[];
  documents: PrescriptionFile[];
  userData: Payout;
};

/**
 * Ties the phase read by useUnderWay to the change made by makeChange, so both must use the same
 * text.
 */
const MATTER = 'benefit reimbursement';

/**
 * A file without a type counts as an image, 2, like any other file that isn't a PDF.
 */
const fileType = ({ type }: PrescriptionFile): 1 | 2 => (type === 'pdf' ? 1 : 2);

/**
 * Ids of the existing reimbursements only, whether their type comes as 1 or '1'. They let
 * makeChange find out if a request without a response arrived after all.
 */
const readReimbursements = async () =>
  (await getSubsidyRequests(null))
    .filter(({ refund_request_type_id }) => Number(refund_request_type_id) === 1)
    .map(({ refund_request_id }) => refund_request_id);

export function useSubmission({ employee, invoice, prescriptions, documents, userData }: Request) {
  const endInWallet = useEndInWallet();
  const phase = useUnderWay(MATTER);
  const [isOwn, run] = useOneAtATime();
  const [error, setError] = useState(false);
  /** Addresses of the files that are stored already, so that another try sends only the missing ones. */
  const stored = useRef(new Map<string, string>());

  // The id of a file is also its local address. A missing result isn't remembered, so the next try
  // uploads that file again.
  const store = async ({ id, type }: PrescriptionFile, filename: string, bucketPath: string) => {
    const address = stored.current.get(id) ?? (await sendFile({ uri: id, type, filename, bucketPath }));
    if (address) stored.current.set(id, address);
    return address;
  };

  /** Throws unless every file is stored, because a request must not be sent with only some of its files. */
  const storeFiles = async (receipt: PrescriptionFile, document: PrescriptionFile) => {
    // Promise.all keeps the order of its input, so the first two results are the receipt and the
    // document, and urls[0] belongs to prescriptions[0]. If one upload fails, the others still run
    // on and remember their addresses for the next try.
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

  // Incomplete input throws before anything is uploaded, and submit turns that into an alert. The
  // fallback 0 for the key type isn't reached through handleSubmit, because faultOf demands a
  // type.
  const ask = () => {
    const [document] = documents;
    if (!employee || !invoice || !document) throw new Error('Pedido incompleto');
    const asked = {
      recipient_user_id: employee.user_id,
      recipient_employee_id: employee.employee_id,
      bank_client_name: userData.bank_client_name,
      bank_name: userData.bank_name,
      pix_key: removeMask(userData.pix_key, userData.pix_key_type?.value),
      pix_key_type: userData.pix_key_type?.apiType ?? 0,
    };
    // The contents identify the request by the payout, the person and the ids of the files, not by
    // uploaded addresses. A repeated try therefore counts as the same request, while another Pix
    // key makes it a different one.
    return makeChange({
      about: MATTER,
      contents: [asked, ...[invoice, document, ...prescriptions].map(({ id }) => id)],
      traces: readReimbursements,
      isCostly: true,
      // The addresses returned here become the argument of send, so the request can't leave before
      // its files are stored.
      prepare: () => storeFiles(invoice, document),
      send: files => sendRefundData({ ...asked, ...files }),
    });
  };

  // A change that is still running ends without an alert. After 'earlier', the user may send
  // anyway, which goes through handleSubmit again and so repeats the check and takes the lock
  // anew.
  const submit = async () => {
    try {
      const outcome = await ask();
      setError(false);
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      if (outcome === 'earlier') return tellEarlier({ send: handleSubmit, leave: endInWallet });
      showAlert('Saluvia', 'Reembolso solicitado com sucesso. Aguarde o retorno da nossa equipe.');
      endInWallet();
    } catch (cause) {
      tellFault(cause);
      // A refusal by the service clears the error state; any other failure sets it.
      setError(!(cause instanceof Refusal));
    }
  };

  // Only a valid payout takes the lock. A bad key shows two alerts in turn: the second, which asks
  // for the data, opens when the first is confirmed.
  const handleSubmit = () => {
    const fault = faultOf(userData);
    if (!fault) return run(submit);
    setError(true);
    const askForData = () => showAlert('Saluvia', 'Informe os dados solicitados.');
    if (fault === 'data') return askForData();
    showAlert('Saluvia', 'Chave pix inválida', [{ text: 'OK', onPress: askForData }]);
  };

  return {
    handleSubmit,
    error,
    phase,
    /** True while a request from another form is being sent. */
    isAnotherUnderWay: Boolean(phase) && !isOwn,
  };
}

/** Shows an alert and reports the error, without the key, the bank and the files. */
function tellFault(cause: unknown) {
  // The message of a refusal is shown to the user below the fixed text, and left out if it is
  // empty. Other errors show only the fixed text, and their cause goes to the report.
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
