/*
 * Connects the invoice page to the refund context, so the invoice is kept there, and leads on to
 * the attachments.
 */
import type { ScreenProps } from '../../../types/navigation';
import { ReadRecept } from '../receipt/ReadRecept';
import { useRefundContext } from './RefundContext';

export function RefundReadRecept({ navigation }: ScreenProps<'RefundReadRecept'>) {
  const { invoice, setInvoice } = useRefundContext();
  return (
    <ReadRecept
      invoice={invoice}
      onChange={setInvoice}
      onGetReceipt={() => navigation.navigate('AttachmentsScreen')}
    />
  );
}
