import { useState } from 'react';
import { showAlert } from '../../platform/alert';
import { runAlone, useUnderWay } from '../../services/changes';
import { store, useAppDispatch } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { Numeric } from '../../types/values';
import { missingFieldMessage, toBuyer } from './buyerRules';
import { sendToOrder } from './sendToOrder';
import { isRejected, isUnsent } from './shared/fileRules';
import { sendAndCheck } from './shared/sendAndCheck';
import type { usePrescriptionModal } from './usePrescriptionModal';

type Options = {
  /** Holds the files and the buyer's data to send. */
  modal: ReturnType<typeof usePrescriptionModal>;
  /** Id of the order to send them to; without it they go to the cart. */
  requestId?: Numeric;
  /** True if the buyer's data is sent, too. */
  showPrescriptionBuyerForm: boolean;
  /** Runs once the purchase has the files. */
  onSent: () => unknown;
};

/**
 * Sends the form. Files are stored and checked even if buyer's data is missing, so that users learn of a bad file while
 * they still have it at hand.
 */
export function usePrescriptionForm({ modal, requestId, showPrescriptionBuyerForm, onSent }: Options) {
  const dispatch = useAppDispatch();
  const { about, buyer } = modal;
  const { readDraft, changeDraft } = modal.draft;
  const [fault, setFault] = useState<'sizeError' | 'genericError'>();
  const [isOrderChanging, setOrderChanging] = useState(false);

  const fail = (name: typeof fault) => {
    setFault(name);
    // The page shows the fault, but the user may have closed it.
    if (!modal.isOpen()) {
      showAlert('Saluvia', 'Não foi possível enviar a sua receita. Abra as receitas e tente novamente.');
    }
  };

  const changeOrder = async (id: Numeric) => {
    setOrderChanging(true);
    try {
      const result = await sendToOrder({
        requestId: id,
        ...readDraft(),
        buyer: showPrescriptionBuyerForm ? buyer.read() : undefined,
      });
      if (!('isBuyerSaved' in result)) return fail(result.sizeError ? 'sizeError' : 'genericError');
      changeDraft(({ list }) => ({ list: list.map(file => ({ ...file, from_api: true })), removed: [] }));
      if (result.isBuyerSaved) buyer.forgetTyped();
      else {
        showAlert(
          'Saluvia',
          'Suas receitas foram enviadas, mas não foi possível salvar os dados do comprador. Por favor, envie-os novamente.',
        );
      }
      await onSent();
    } finally {
      setOrderChanging(false);
    }
  };

  /** The message about what still prevents sending, once the files are stored. */
  const obstacle = () => {
    const { list } = readDraft();
    if (!list.length)
      return 'Você precisa incluir a(s) foto(s) da receita clicando em "Tirar foto" ou "Enviar PDF"';
    if (list.some(isUnsent))
      return 'Um arquivo foi anexado durante o envio. Toque em "Enviar receita(s)" para enviá-lo também.';
    if (requestId && list.some(isRejected)) return 'Você ainda possui receitas inválidas!';
  };

  const sendPrescription = () =>
    runAlone(about, async () => {
      const lack = showPrescriptionBuyerForm && missingFieldMessage(buyer.read());
      if (lack) showAlert('Saluvia', lack);
      const result = await sendAndCheck(readDraft().list, change =>
        changeDraft(now => ({ ...now, list: change(now.list) })),
      );
      if (result === 'sizeError' || result === 'genericError') return fail(result);
      if (result !== 'passed' || lack) return;
      const reason = obstacle();
      if (reason) return showAlert('Saluvia', reason);
      if (requestId) return changeOrder(requestId);
      // If another tab has ended the purchase meanwhile, the files mustn't go along with the next one unasked.
      if (store.getState().cart.cart.length > 0) {
        dispatch(CartActions.setPrescriptions({ list: readDraft().list, ...toBuyer(buyer.read()) }));
      }
      onSent();
    });

  return {
    sendPrescription,
    loading: useUnderWay(about) !== undefined,
    isOrderChanging,
    fault,
    closeFault: () => setFault(undefined),
  };
}
