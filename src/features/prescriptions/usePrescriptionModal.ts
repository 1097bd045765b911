import { useEffect, useRef } from 'react';
import { showAlert } from '../../platform/alert';
import { useUnderWay } from '../../services/changes';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions, withoutFiles } from '../../store/cart';
import type { PrescriptionFile, PrescriptionSet } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { isComplete, toBuyer } from './buyerRules';
import { addFiles, mergeOrderFiles } from './listRules';
import { isUnsent } from './shared/fileRules';
import { useBuyer } from './useBuyer';
import { usePrescriptionDraft } from './usePrescriptionDraft';

type Options = {
  /** The id of an order already placed; without it the modal shows the cart's prescriptions. */
  requestId?: Numeric;
  /** The order's files and buyer, once loaded. */
  order?: PrescriptionSet;
  open: boolean;
  setOpen: (isOpen: boolean) => void;
};

const tellUnsent = () =>
  showAlert(
    'Saluvia',
    'Os arquivos que você anexou ainda não foram enviados. Para usá-los, abra as receitas e toque em "Enviar receita(s)".',
  );

/** The files and the buyer's data that the user adds. They are kept until they are sent, even if the modal closes. */
export function usePrescriptionModal({ requestId, order, open, setOpen }: Options) {
  const dispatch = useAppDispatch();
  const cartSet = useAppSelector(state => state.cart.prescriptions);
  const draft = usePrescriptionDraft(requestId ?? 'cart');
  const { changeDraft } = draft;
  const buyer = useBuyer(requestId ? order : cartSet);
  const about = `prescriptions ${requestId ?? 'cart'}`;
  const isSending = useUnderWay(about) !== undefined;

  useEffect(() => {
    if (!order) return;
    changeDraft(({ list, removed }) => ({ list: mergeOrderFiles(order.list, list, removed), removed }));
  }, [order, changeDraft]);

  // Takes over the files and buyer of the cart when the card is first shown, and when the cart gets or loses them.
  const hasCartSet = Boolean(cartSet);
  // biome-ignore lint/correctness/useExhaustiveDependencies: from then on the person's own list counts
  useEffect(() => {
    if (requestId) return;
    const list = cartSet?.list ?? [];
    const stored = list.filter(file => !isUnsent(file));
    const isStored = ({ id }: PrescriptionFile) => stored.some(file => file.id === id);
    changeDraft(now => ({ ...now, list: [...stored, ...now.list.filter(file => !isStored(file))] }));
    buyer.forgetTyped();
    if (stored.length === list.length) return;
    dispatch(CartActions.setPrescriptions({ ...cartSet, list: stored }));
    showAlert('Saluvia', 'Não temos mais um arquivo que você anexou. Por favor, anexe a receita novamente.');
  }, [requestId, hasCartSet]);

  /** Takes deleted files and a corrected buyer over into the cart's order. A placed order gets them at the next send. */
  const correctCart = () => {
    if (!cartSet) return;
    const { list, removed } = draft.readDraft();
    const kept = withoutFiles(cartSet.list, withoutFiles(removed, list));
    const typed = buyer.read();
    const corrected = isComplete(typed) ? toBuyer(typed) : {};
    dispatch(CartActions.setPrescriptions({ ...cartSet, ...corrected, list: kept }));
  };

  const latestOpen = useRef(open);
  latestOpen.current = open;
  return {
    /** Name of the sending for `useUnderWay`, since it continues when the page is closed. */
    about,
    draft,
    buyer,
    isOpen: () => latestOpen.current,
    /** A photo is added only after its quality check, when the modal may already be closed. */
    addPrescriptions: (files: PrescriptionFile[]) => {
      changeDraft(now => addFiles(now, files));
      if (!latestOpen.current) tellUnsent();
    },
    addPrescriptionToDelete: (file: PrescriptionFile) =>
      changeDraft(({ list, removed }) => ({
        list: list.filter(({ id }) => id !== file.id),
        removed: [...removed, file],
      })),
    dismiss: () => {
      setOpen(false);
      if (!requestId) correctCart();
      const isSent = ({ id, from_api }: PrescriptionFile) =>
        from_api || cartSet?.list.some(file => file.id === id);
      if (!isSending && !draft.list.every(isSent)) tellUnsent();
    },
  };
}
