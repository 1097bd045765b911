/*
 * Holds the files and buyer's data for a placed order, if `requestId` is given, or else for the
 * cart, and delivers them there. Effects bring files that the order or cart already has into a
 * draft in the store, and typed fields lie over those from the purchase and the profile.
 * `onCloseModal` checks the draft, then sends it to the order or writes it into the cart. As a
 * sending can outlast the page, these steps read the draft and the typed text when they run, not
 * from an earlier render.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { getItem } from '../../platform/keyValueStore';
import { useUnderWay } from '../../services/changes';
import { openSupportChat } from '../../services/supportChat';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { PrescriptionFile, PrescriptionSet } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { type BuyerInfo, toBuyer, toBuyerInfo } from './buyerRules';
import { addFiles, mergeOrderFiles } from './listRules';
import { sendToOrder } from './sendToOrder';
import { isRejected, isUnsent } from './shared/fileRules';
import { UploadFault } from './shared/UploadFault';
import { useLatestState } from './useLatestState';
import { usePrescriptionDraft } from './usePrescriptionDraft';

export type CustomAlertState = { visible: boolean; message: ReactNode };

type Options = {
  /** The order's files and buyer, once loaded. */
  order?: PrescriptionSet;
  open: boolean;
  setOpen: (isOpen: boolean) => void;
  /** Loads the order again. */
  refreshing?: () => void;
  isPrescriptionProblem?: boolean;
  /** Moves an order with a prescription problem on. */
  goBackToInitialStatus?: () => Promise<unknown>;
  showPrescriptionBuyerForm: boolean;
  /** The id of an order already placed; without it they are the cart's prescriptions. */
  requestId?: Numeric;
};

const readProfile = async (): Promise<Partial<BuyerInfo>> => {
  const keys = {
    name: 'user_name',
    cpf: 'user_cp',
    rg: 'user_ds_identidade',
    orgExp: 'user_ds_orgao_expedidor',
    tel: 'user_nt',
    end: 'user_last_buyer_address',
  };
  // Each entry becomes a pair of field and stored value. If one read fails the whole profile is
  // given up, and the fields come from the other sources.
  const read = Object.entries(keys).map(async ([field, key]) => [field, await getItem(`@Saluvia: ${key}`)]);
  return Object.fromEntries(await Promise.all(read));
};

const tellUnsent = () =>
  showAlert(
    'Saluvia',
    'Os arquivos que você anexou ainda não foram enviados. Para usá-los, abra as receitas e toque em "Enviar receita(s)".',
  );

/** What a person attaches and types; it outlives the closing of the modal, until it is sent. */
export function usePrescriptionModal({
  order,
  open,
  setOpen,
  refreshing,
  isPrescriptionProblem,
  goBackToInitialStatus,
  showPrescriptionBuyerForm,
  requestId,
}: Options) {
  const dispatch = useAppDispatch();
  const cartSet = useAppSelector(state => state.cart.prescriptions);
  const uf = useAppSelector(state => state.user.uf);
  const dn = useAppSelector(state => state.user.dn);

  const { draft, changeDraft, readDraft } = usePrescriptionDraft(requestId ?? 'cart');
  // Changes the list alone and keeps `removed`, so storing or checking files doesn't lose the
  // deletions that still have to be sent.
  const setPrescriptions = useCallback(
    (change: (list: PrescriptionFile[]) => PrescriptionFile[]) =>
      changeDraft(now => ({ ...now, list: change(now.list) })),
    [changeDraft],
  );
  const [profile, setProfile] = useState<Partial<BuyerInfo>>({});
  const [typed, setTyped, readTyped] = useLatestState<Partial<BuyerInfo>>({});
  const [loading, setLoading] = useState(false);
  const [customAlert, showCustomAlert] = useState<CustomAlertState>({ visible: false, message: null });
  const about = `prescriptions ${requestId ?? 'cart'}`;
  const isSending = useUnderWay(about) !== undefined;

  // A cart without files counts as no purchase, so its buyer isn't used either and only the
  // profile and the user's state remain as sources.
  const purchase = requestId ? order : cartSet?.list.length ? cartSet : undefined;
  const known = useMemo(
    () => toBuyerInfo(purchase, { ...profile, selectedUF: uf, birthDate: dn }),
    [purchase, profile, uf, dn],
  );
  // A typed field wins even if its text has been cleared, because the spread goes by the key being
  // present and not by its value.
  const userInfo = { ...known, ...typed };

  useEffect(() => {
    readProfile()
      .then(setProfile)
      .catch(() => undefined);
  }, []);

  // Runs for each newly loaded order. `removed` stays as it is, because those deletions wait for
  // the next send.
  useEffect(() => {
    if (!order) return;
    changeDraft(({ list, removed }) => ({ list: mergeOrderFiles(order.list, list, removed), removed }));
  }, [order, changeDraft]);

  // The cart's files are taken over when the card first shows; a cart that was emptied takes them along.
  const isCartEmpty = !cartSet?.list.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: from then on the person's own list counts
  useEffect(() => {
    if (requestId) return;
    const list = cartSet?.list ?? [];
    // Stored files of the cart come first, then the draft's others. With A (stored) and B (unsent)
    // in the cart and A and C in the draft, the result is A, C: A isn't doubled, and B is dropped.
    const stored = list.filter(file => !isUnsent(file));
    const isStored = ({ id }: PrescriptionFile) => stored.some(file => file.id === id);
    setPrescriptions(now => [...stored, ...now.filter(file => !isStored(file))]);
    // The buyer of the cart, as it is now, counts again instead of what was typed before.
    setTyped({});
    // Equal lengths mean that no file was dropped, so the cart needs no correction and the user no
    // message.
    if (!cartSet || stored.length === list.length) return;
    // With no file left the cart gets null. That turns `isCartEmpty` true and runs this effect
    // once more, but it then stops at the missing `cartSet`, so the message isn't repeated.
    dispatch(CartActions.setPrescriptions(stored.length ? { ...cartSet, list: stored } : null));
    showAlert('Saluvia', 'Não temos mais um arquivo que você anexou. Por favor, anexe a receita novamente.');
  }, [requestId, isCartEmpty]);

  // Moves the file from one list to the other in a single change. An order hears of it only when
  // `sendToOrder` gets both lists.
  const addPrescriptionToDelete = (file: PrescriptionFile) =>
    changeDraft(({ list, removed }) => ({
      list: list.filter(({ id }) => id !== file.id),
      removed: [...removed, file],
    }));

  // A sending started in an earlier render must learn whether the page is open now; `open` in its
  // closure would still have the old value.
  const isOpen = useRef(open);
  isOpen.current = open;
  const setCustomAlert = (alert: CustomAlertState) => {
    showCustomAlert(alert);
    // Who has closed the page doesn't see it.
    if (alert.visible && !isOpen.current) {
      showAlert('Saluvia', 'Não foi possível enviar a sua receita. Abra as receitas e tente novamente.');
    }
  };
  /** A photo is judged first: by then the modal may be closed. */
  const addPrescriptions = (files: PrescriptionFile[]) => {
    changeDraft(now => addFiles(now, files));
    if (!isOpen.current) tellUnsent();
  };

  /** Answers whether the order has the files now. */
  const handleSendPrescription = async (): Promise<boolean> => {
    // The cart has no order to send to; `onCloseModal` writes its files into the store itself.
    if (!requestId) return false;
    // Takes the typed text at this moment instead of `userInfo`, which may date from before the
    // upload.
    const buyer = { ...known, ...readTyped() };
    setLoading(true);
    try {
      const result = await sendToOrder({
        requestId,
        ...readDraft(),
        buyer: showPrescriptionBuyerForm ? buyer : undefined,
      });
      // A result without `isBuyerSaved` means that the files didn't get through. The draft and the
      // typed text stay for another try.
      if (!('isBuyerSaved' in result)) {
        const fault = result.sizeError ? 'sizeError' : 'genericError';
        setCustomAlert({ visible: true, message: <UploadFault fault={fault} name={buyer.name} /> });
        return false;
      }
      // Emptying `removed` keeps the next send from passing on the same deletions again.
      changeDraft(({ list }) => ({ list: list.map(file => ({ ...file, from_api: true })), removed: [] }));
      // It tells by itself when the order stays where it is.
      if (isPrescriptionProblem) await goBackToInitialStatus?.();
      if (result.isBuyerSaved) setTyped({});
      else {
        showAlert(
          'Saluvia',
          'Suas receitas foram enviadas, mas não foi possível salvar os dados do comprador. Por favor, envie-os novamente.',
        );
      }
      // True even if the buyer's data wasn't saved, since the files have arrived. The typed text
      // is kept in that case.
      return true;
    } finally {
      setLoading(false);
    }
  };

  // Leaves the modal in one of two ways. A dismissal closes it at once and at most warns about
  // unsent files; otherwise it closes only if the checks pass and, for an order, the sending
  // succeeds.
  const onCloseModal = async (isDismissed = false): Promise<void> => {
    const { list } = readDraft();
    if (isDismissed) {
      setOpen(false);
      const isSent = ({ id, from_api }: PrescriptionFile) =>
        from_api || cartSet?.list.some(file => file.id === id);
      // No warning while a sending is under way, since it goes on without the page.
      if (!isSending && !list.every(isSent)) tellUnsent();
      return;
    }
    if (!list.length) {
      return showAlert(
        'Saluvia',
        'Você precisa incluir a(s) foto(s) da receita clicando em "Tirar foto" ou "Enviar PDF"',
      );
    }
    if (list.some(isUnsent)) {
      return showAlert(
        'Saluvia',
        'Um arquivo foi anexado durante o envio. Toque em "Enviar receita(s)" para enviá-lo também.',
      );
    }
    if (requestId) {
      // Rejected files hold back a placed order only; the cart takes the list with them.
      if (list.some(isRejected)) return showAlert('Saluvia', 'Você ainda possui receitas inválidas!');
      // After a failed sending the modal stays open and the order isn't loaded again.
      if (!(await handleSendPrescription())) return;
      refreshing?.();
    } else {
      dispatch(CartActions.setPrescriptions({ list, ...toBuyer({ ...known, ...readTyped() }) }));
    }
    setOpen(false);
  };

  return {
    about,
    prescriptions: draft.list,
    setPrescriptions,
    addPrescriptions,
    addPrescriptionToDelete,
    userInfo,
    /** Takes the whole record; only what was changed in it counts as typed. */
    setUserInfo: (info: BuyerInfo) =>
      setTyped(now => ({
        ...now,
        ...Object.fromEntries(
          Object.entries(info).filter(([field, value]) => value !== userInfo[field as keyof BuyerInfo]),
        ),
      })),
    handleSendPrescription,
    onCloseModal,
    openWpp: openSupportChat,
    loading,
    customAlert,
    setCustomAlert,
  };
}
