import { useState } from 'react';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { showAlert } from '../../../platform/alert';
import { getSubsidyRequest, putReceiptOnRequest } from '../../../services/benefits';
import { ErrorHandling } from '../../../services/errorReport';
import { onceOnly } from '../../../services/onceOnly';
import { Refusal } from '../../../services/replies';
import { sendFile } from '../../../services/uploads';
import type { PrescriptionFile } from '../../../types/cart';
import type { ScreenProps } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { ReadRecept } from '../receipt/ReadRecept';
import { useEndInWallet } from '../useEndInWallet';

const NOT_STORED = 'Erro ao enviar arquivo';
const FAILED = 'Erro ao enviar nota fiscal';

async function readStatus(id: number): Promise<Numeric> {
  const [request] = await getSubsidyRequest(id);
  if (!request) throw new Error('The request is not known');
  return request.refund_request_status_id;
}

/** Sends the invoice of a purchase that was paid at a pharmacy. */
export function BuyOnStoreSendReceipt({
  route: {
    params: { id },
  },
}: ScreenProps<'BuyOnStoreSendReceipt'>) {
  const endInWallet = useEndInWallet();
  const [invoice, setInvoice] = useState<PrescriptionFile>();
  const [isSending, setSending] = useState(false);
  const [sendOnce] = useState(() =>
    onceOnly({ read: () => readStatus(id), isDone: (now, before) => Number(now) !== Number(before) }),
  );

  const send = async (file: PrescriptionFile) => {
    const { id: uri, type, urlS3 } = file;
    const receipt_url =
      urlS3 ?? (await sendFile({ uri, type, filename: 'invoice-{hash}', bucketPath: 'request-refunds' }));
    if (!receipt_url) {
      ErrorHandling('ERRO AO ENVIAR ARQUIVO de Nota fiscal');
      return showAlert(NOT_STORED, NOT_STORED);
    }
    // Another try needn't store it again.
    setInvoice({ ...file, urlS3: receipt_url });
    await sendOnce(() =>
      putReceiptOnRequest({ refund_request_id: id, receipt_url, receipt_type: type === 'pdf' ? 1 : 2 }),
    );
    endInWallet();
  };

  const onGetReceipt = async () => {
    if (!invoice) return;
    setSending(true);
    try {
      await send(invoice);
    } catch (cause) {
      const { title, message } = cause instanceof Refusal ? cause : {};
      showAlert(title || FAILED, message || FAILED);
    } finally {
      setSending(false);
    }
  };

  if (isSending) return <LoadingScreen message="Enviando a nota fiscal" />;
  return <ReadRecept invoice={invoice} onChange={setInvoice} onGetReceipt={onGetReceipt} />;
}
