import { useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { Refusal } from '../../../services/replies';
import type { ScreenProps } from '../../../types/navigation';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { useEndInWallet } from '../useEndInWallet';
import { formatDocument } from './formatDocument';
import { pay } from './pixPayments';

const FAILED = 'Erro ao confirmar pagamento pix';

/** Whom and how much the user is about to pay. */
export function useConfirmPixTransaction({
  route: {
    params: { data, id, code },
  },
}: ScreenProps<'BuyOnStoreConfirmPixTransaction'>) {
  const endInWallet = useEndInWallet();
  const [loading, setLoading] = useState(false);
  // A second tap may come before the button is drawn anew.
  const isBusy = useRef(false);
  const { formattedNumber, type } = formatDocument(data.nu_document);

  const handleSubmit = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading(true);
    try {
      await pay({ code, requestId: id, transaction: data });
      endInWallet();
    } catch (cause) {
      const { title, message } = cause instanceof Refusal ? cause : {};
      showAlert(title || 'Erro', message || FAILED);
    } finally {
      isBusy.current = false;
      setLoading(false);
    }
  };

  return {
    value: formatMoney(readAmount(data.vl_pix)),
    infoToRender: [
      { title: 'Nome', value: data.ds_name },
      { title: type, value: formattedNumber },
      { title: 'Chave PIX', value: data.ds_pix_key },
      { title: 'Tipo da Chave', value: data.ds_pix_key_type },
      { title: 'Número da Conta', value: data.nu_account },
      ...(data.nm_bank ? [{ title: 'Banco', value: data.nm_bank }] : []),
    ],
    loading,
    handleSubmit,
  };
}
