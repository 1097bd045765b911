import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { sendPixData } from '../../../services/benefits';
import { tellUnknown, useUnderWay } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import type { ScreenProps } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { useEndInWallet } from '../useEndInWallet';
import { PIX_MATTER, type PixPayment, settleEarlier } from './pixPayments';

/** Resolves once the person has closed the message. */
const tell = (title: string, message: string) =>
  new Promise<void>(done =>
    showAlert(title, message, [{ text: 'OK', onPress: () => done() }], { cancelable: false }),
  );

function describePaid({ code, transaction: { vl_pix, ds_name } }: PixPayment, read: string) {
  const payee = ds_name ? ` para ${ds_name}` : '';
  const paid = `O pagamento de ${formatMoney(readAmount(vl_pix))}${payee} já foi feito.`;
  return code === read
    ? paid
    : `${paid} Não recebemos a confirmação na hora. Se o código que você leu é de outra compra, leia-o de novo.`;
}

/** Looks up the payment that a pharmacy's code asks for, one code at a time. */
export function usePixReader({ navigation, route }: ScreenProps<'BuyOnStoreReadPixQRCode'>) {
  const endInWallet = useEndInWallet();
  // The camera tells the same code several times before the screen is drawn anew.
  const [loading, run] = useOneAtATime();
  const [lastCode, setLastCode] = useState('');
  const requestId = 'id' in route.params ? route.params.id : undefined;

  const start = async (code: string) => {
    const earlier = await settleEarlier(code, requestId);
    if (earlier === 'running') {
      return tell('Aguarde', 'O seu pagamento anterior ainda está sendo confirmado.');
    }
    if (earlier === 'unknown') tellUnknown();
    else if (earlier?.isPaid) await tell('Saluvia', describePaid(earlier, code));
    if (earlier === 'unknown' || earlier?.isPaid) return endInWallet();
    const paidBy = requestId ? { refund_request_id: requestId } : { st_only_payroll_discount: 1 as const };
    const payment = earlier ?? { requestId, transaction: await sendPixData(code, paidBy) };
    if (!navigation.isFocused()) return;
    navigation.navigate('BuyOnStoreConfirmPixTransaction', {
      data: payment.transaction,
      id: payment.requestId,
      code,
    });
  };

  const onReadQRCode = (code: string) =>
    run(async () => {
      setLastCode(code);
      try {
        await start(code);
      } catch (cause) {
        const { title, message } = cause instanceof Refusal ? cause : {};
        await tell(title || 'Erro', message || 'Erro ao ler QR Code');
      }
    });
  return { loading, phase: useUnderWay(PIX_MATTER), lastCode, onReadQRCode };
}
