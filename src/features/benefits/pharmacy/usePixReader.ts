import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { sendPixData } from '../../../services/benefits';
import { tellUnknown } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import type { ScreenProps } from '../../../types/navigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { useEndInWallet } from '../useEndInWallet';
import { settleEarlier } from './pixPayments';

/** Resolves once the person has closed the message. */
const tell = (title: string, message: string) =>
  new Promise<void>(done =>
    showAlert(title, message, [{ text: 'OK', onPress: () => done() }], { cancelable: false }),
  );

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
    if (earlier === 'paid') await tell('Saluvia', 'Este pagamento já foi feito.');
    if (earlier === 'unknown') tellUnknown();
    if (earlier === 'paid' || earlier === 'unknown') return endInWallet();
    const data =
      earlier?.transaction ??
      (await sendPixData(
        code,
        requestId ? { refund_request_id: requestId } : { st_only_payroll_discount: 1 },
      ));
    if (navigation.isFocused())
      navigation.navigate('BuyOnStoreConfirmPixTransaction', { data, id: requestId, code });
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
  return { loading, lastCode, onReadQRCode };
}
