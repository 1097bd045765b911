import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { tellUnknown, useUnderWay } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import type { ScreenProps } from '../../../types/navigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { useEndInWallet } from '../useEndInWallet';
import { madeTexts, PIX_MATTER, startPayment } from './pixPayments';

/** Shows an alert; resolves once the user has closed it. */
const tell = (title: string, message: string) =>
  new Promise<void>(done =>
    showAlert(title, message, [{ text: 'OK', onPress: () => done() }], { cancelable: false }),
  );

/** Looks up the payment that a pharmacy's code asks for, one code at a time. */
export function usePixReader({ navigation, route }: ScreenProps<'BuyOnStoreReadPixQRCode'>) {
  const endInWallet = useEndInWallet();
  // The camera reports the same code several times before the screen is drawn again.
  const [loading, run] = useOneAtATime();
  const [lastCode, setLastCode] = useState('');
  const requestId = 'id' in route.params ? route.params.id : undefined;

  const start = async (code: string) => {
    const payment = await startPayment(code, requestId);
    if (payment === 'running') {
      return tell('Aguarde', 'O seu pagamento anterior ainda está sendo confirmado.');
    }
    if (typeof payment === 'string') {
      if (payment === 'unknown') tellUnknown();
      else await tell('Saluvia', madeTexts[payment]);
      return endInWallet();
    }
    if (!navigation.isFocused()) return;
    navigation.navigate('BuyOnStoreConfirmPixTransaction', {
      data: payment.transaction,
      id: requestId,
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
