/*
 * Turns the transaction from the route's parameters into rows to show, and pays it on
 * confirmation. The same `data` feeds the rows and `pay`, so what the user reads is what is handed
 * on for payment. A payment made now or earlier ends in the wallet; after an error the user gets
 * an alert and stays on the screen.
 */
import { showAlert } from '../../../platform/alert';
import { tellUnknown, useUnderWay } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import type { ScreenProps } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { useEndInWallet } from '../useEndInWallet';
import { formatDocument } from './formatDocument';
import { madeTexts, PIX_MATTER, pay } from './pixPayments';

const FAILED = 'Erro ao confirmar pagamento pix';

/** The payee and the amount of a payment, and its confirmation. */
export function useConfirmPixTransaction({
  route: {
    params: { data, id, code },
  },
}: ScreenProps<'BuyOnStoreConfirmPixTransaction'>) {
  const endInWallet = useEndInWallet();
  // The `type` found for the number becomes the title of its row, so the two must come from the
  // same call.
  const { formattedNumber, type } = formatDocument(data.nu_document);
  const value = formatMoney(readAmount(data.vl_pix));

  const handleSubmit = async () => {
    try {
      // `id` may be undefined; the payment then comes from the payroll and not from a subsidy
      // request.
      const outcome = await pay({ code, requestId: id, transaction: data });
      // Nothing is announced here while a payment is still running; the screen has `phase` to show
      // that.
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      if (outcome === 'earlier') {
        showAlert('Saluvia', madeTexts.earlier);
        return endInWallet();
      }
      endInWallet(`O pagamento de ${value} foi feito.`);
    } catch (cause) {
      const { title, message } = cause instanceof Refusal ? cause : {};
      showAlert(title || 'Erro', message || FAILED);
    }
  };

  return {
    value,
    infoToRender: [
      { title: 'Nome', value: data.ds_name },
      { title: type, value: formattedNumber },
      { title: 'Chave PIX', value: data.ds_pix_key },
      { title: 'Tipo da Chave', value: data.ds_pix_key_type },
      { title: 'Número da Conta', value: data.nu_account },
      ...(data.nm_bank ? [{ title: 'Banco', value: data.nm_bank }] : []),
    ],
    phase: useUnderWay(PIX_MATTER),
    handleSubmit,
  };
}
