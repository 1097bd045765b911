/*
 * Lets the user pick the invoice of a purchase, uploads it and attaches its address to the subsidy
 * request. `makeChange` runs the steps: `readInvoice` tells whether the request already has an
 * invoice, `store` uploads the file and `send` puts the address on the request. The outcome then
 * decides between staying here and ending in the wallet.
 */
import { useState } from 'react';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequest, putReceiptOnRequest } from '../../../services/benefits';
import { busyText, makeChange, tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { ErrorHandling, reportError } from '../../../services/errorReport';
import { Refusal } from '../../../services/replies';
import { sendFile } from '../../../services/uploads';
import type { PrescriptionFile } from '../../../types/cart';
import type { ScreenProps } from '../../../types/navigation';
import { ReadRecept } from '../receipt/ReadRecept';
import { useEndInWallet } from '../useEndInWallet';

const NOT_STORED = 'Erro ao enviar arquivo';
const FAILED = 'Erro ao enviar nota fiscal';

/** The trace of an invoice for `makeChange`; empty while the request awaits its first invoice or a new one. */
async function readInvoice(id: number) {
  const [request] = await getSubsidyRequest(id);
  if (!request) throw new Error('The request is not known');
  return [8, 9].includes(Number(request.refund_request_status_id)) ? [] : ['sent'];
}

/** Sends the invoice of a purchase that was paid at a pharmacy. */
export function BuyOnStoreSendReceipt({
  route: {
    params: { id },
  },
}: ScreenProps<'BuyOnStoreSendReceipt'>) {
  // Names the change both for `makeChange` and for `useUnderWay`; with different names the loading
  // screen wouldn't follow the sending.
  const matter = `benefit invoice ${id}`;
  const endInWallet = useEndInWallet();
  const [invoice, setInvoice] = useState<PrescriptionFile>();
  const phase = useUnderWay(matter);

  const store = async (file: PrescriptionFile) => {
    const { id: uri, type, urlS3 } = file;
    const address =
      urlS3 ?? (await sendFile({ uri, type, filename: 'invoice-{hash}', bucketPath: 'request-refunds' }));
    // Reported here because the catch in `send` reports no `Refusal` and only shows its text.
    if (!address) {
      ErrorHandling('ERRO AO ENVIAR ARQUIVO de Nota fiscal');
      throw new Refusal(NOT_STORED, NOT_STORED);
    }
    // Keep the file's URL, so that another try doesn't upload it again.
    setInvoice({ ...file, urlS3: address });
    return address;
  };

  const send = async () => {
    if (!invoice) return;
    try {
      const outcome = await makeChange({
        about: matter,
        contents: invoice.id,
        // Statuses 8 and 9 give no trace, so an invoice can be sent; any other status counts as an
        // invoice that has arrived.
        traces: () => readInvoice(id),
        isCostly: true,
        prepare: () => store(invoice),
        send: receipt_url =>
          putReceiptOnRequest({
            refund_request_id: id,
            receipt_url,
            receipt_type: invoice.type === 'pdf' ? 1 : 2,
          }),
      });
      if (outcome === 'running') return;
      // The user stays on this screen with the invoice still chosen, and can try again.
      if (outcome === 'unknown') return tellUnknown();
      if (outcome === 'earlier') tellEarlier();
      // After 'earlier' this passes false instead of a text, because `tellEarlier` has already
      // informed the user.
      endInWallet(outcome === 'done' && 'Sua nota fiscal foi enviada.');
    } catch (cause) {
      if (!(cause instanceof Refusal)) reportError('ERRO AO ENVIAR ARQUIVO de Nota', cause);
      const { title, message } = cause instanceof Refusal ? cause : {};
      showAlert(title || FAILED, message || FAILED);
    }
  };

  if (phase) return <LoadingScreen message={busyText(phase) ?? 'Enviando a nota fiscal'} />;
  return <ReadRecept invoice={invoice} onChange={setInvoice} onGetReceipt={send} />;
}
