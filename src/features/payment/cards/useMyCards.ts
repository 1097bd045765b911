import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { showToast } from '../../../platform/toast';
import {
  busyText,
  runAlone,
  tellEarlier,
  tellUnknown,
  useAfterChange,
  useUnderWay,
} from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import {
  deleteSavedCard,
  fetchPaymentMethods,
  fetchSavedCards,
  isInvalidCard,
  reportCardFailure,
  saveCard,
  type TypedCard,
} from '../../../services/payments';
import { Refusal } from '../../../services/replies';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { type PaymentMethodOption, PaymentType, type SavedCard } from '../../../types/payment';
import type { StoreInfo } from '../../../types/store';
import { isOn } from '../../../utils/amounts';
import { settings } from '../../../utils/settings';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { emptyCard, isValidCard } from '../shared/cardForm';

export type MyCardsProps = {
  /** The pharmacy; without one only cards are offered. */
  store?: Partial<StoreInfo>;
  /** What the order costs, to calculate the change if it is paid in cash. */
  total?: number;
  /** True in the cart of products, which offers all payment methods of the pharmacy. */
  at_cart?: boolean;
  /** Closes the window around the list. Called with the chosen card, or with nothing if the user just leaves. */
  back?: (card?: SavedCard) => void;
  /** Called after a card was chosen. */
  onSelectCard?: () => void;
  /** True if the chosen card must not become the cart's payment. */
  noPersist?: boolean;
  setSelectedCard?: (card: SavedCard) => void;
};

const invalidCard =
  'Parece que seu cartão encontra-se [b]inválido[b] ou [b]inativo[b]. Verifique as informações e tente novamente.';
const notSaved = 'Ocorreu um erro ao cadastrar o seu cartão. Verifique as informações e tente novamente.';

const pix: PaymentMethodOption = {
  id: PaymentType.pix,
  tp: null,
  nm: 'Pix',
  bd: '',
  ic: settings.PIX_LOGO_URL,
  obs: null,
};

/** The matter of all changes to the user's cards: they run one at a time, and each updates every open list. */
const CARDS = 'cards';

function useTellFailure({ cause }: { cause?: unknown }, text: string, name: string) {
  useEffect(() => {
    if (!cause) return;
    showAlert('Saluvia', text);
    reportError(name, cause);
  }, [cause, text, name]);
}

/** The user's cards and the pharmacy's ways of paying: loads them, changes them and stores the choice. */
export function useMyCards({ store, at_cart, back, onSelectCard, noPersist, setSelectedCard }: MyCardsProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(state => state.promotionsSearch.store);
  const mustBeProven = useAppSelector(state => isOn(state.user.st_verify_credit_card_zero_auth));
  const hasCards = !at_cart || isOn(store?.st_pay_app);
  const hasMethods = Boolean(at_cart && isOn(store?.st_pay_delivery));

  const cards = useLoad(async () => (hasCards ? fetchSavedCards() : []));
  useTellFailure(cards, 'Não foi possivel pegar informações, verifique sua conexão', 'Erro get cards');
  const methods = useLoad(async () => (hasMethods ? fetchPaymentMethods(storeId) : []));
  useTellFailure(
    methods,
    'Ops! Aparantemente você está sem conexão com a internet',
    'Erro carregar métodos de pagamento',
  );
  /** Set while a card is being saved or erased, even if that began on an earlier visit. */
  const phase = useUnderWay(CARDS);
  useAfterChange(CARDS, async () => {
    const now = hasCards && (await fetchSavedCards().catch(() => undefined));
    if (now) cards.take(now);
  });
  /** The content of the card form while it is open. It may be sent to the payment gateway only. */
  const [typed, setTyped] = useState<TypedCard | null>(null);
  /** Id of the saved card that the typed one will replace. */
  const [replaced, setReplaced] = useState<SavedCard['id']>();
  const [error, setError] = useState<string | null>(null);

  const refresh = async () => {
    await Promise.all([cards.reload(), !methods.value && methods.reload()]);
  };

  const leave = (card?: SavedCard) => {
    if (back) back(card);
    // Without this check a second tap would also close the screen below.
    else if (navigation.isFocused()) navigation.goBack();
  };

  const closeForm = () => {
    setTyped(null);
    setReplaced(undefined);
  };

  const select = (card: SavedCard) => {
    if (!noPersist) dispatch(PersistedCartActions.setCard(card));
    setSelectedCard?.(card);
    leave(card);
    onSelectCard?.();
    showToast('Cartão selecionado');
  };

  const payWith = ({ nm, id, ic }: PaymentMethodOption) => {
    dispatch(PersistedCartActions.setCard({ name: nm, id, ic }));
    dispatch(CartActions.setInstallments(1));
    dispatch(CartActions.setInterestRate(0));
    leave();
  };

  const erase = async (id: SavedCard['id']) => {
    try {
      await deleteSavedCard(id);
      dispatch(PersistedCartActions.forgetCard(id));
      // Update the list here, too, because loading it again may fail.
      if (cards.value) cards.take(cards.value.filter(card => card.id !== id));
    } catch (cause) {
      showAlert('Saluvia', 'Erro ao apagar cartão');
      reportError('Erro apagar cartão', cause);
    }
  };

  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const refuse = (text: string) => {
    if (isHere.current) setError(text);
    else showAlert('Saluvia', text.replaceAll('[b]', ''));
  };

  const createCard = async (form: TypedCard) => {
    try {
      const card = await saveCard(form, mustBeProven, replaced);
      if (card === 'running') return;
      if (card === 'unknown') return tellUnknown();
      if (card === 'earlier') {
        closeForm();
        return tellEarlier();
      }
      // Erase the old card only now: the user keeps it if the new one is refused.
      if (replaced !== undefined) await erase(replaced);
      // A user who has left the list gets the new card saved, but not chosen.
      if (!isHere.current) return showToast('Cartão salvo');
      closeForm();
      select(card);
    } catch (cause) {
      const isInvalid = isInvalidCard(cause);
      if (!(cause instanceof Refusal)) reportCardFailure(cause, form);
      refuse(isInvalid ? invalidCard : notSaved);
    }
  };

  return {
    cards: cards.value ?? [],
    hasCards,
    methods: [...(isOn(store?.st_pay_pix) ? [pix] : []), ...(methods.value ?? [])],
    hasMethods,
    /** Names what could not be loaded, for the error message. */
    missing:
      hasCards && !cards.value
        ? 'os cartões que você já salvou'
        : hasMethods && !methods.value && 'as formas de pagamento',
    isLoading: phase !== undefined || [cards, methods].some(({ value, isLoading }) => !value && isLoading),
    /** Message for a change that takes long. */
    waiting: busyText(phase),
    isRefreshing: cards.isLoading || methods.isLoading,
    refresh,
    leave: () => leave(),
    select,
    payWith,
    erase: (id: SavedCard['id']) => void runAlone(CARDS, () => erase(id)),
    form: {
      card: typed,
      isReplacing: replaced !== undefined,
      change: setTyped,
      open: () => setTyped(emptyCard),
      edit: ({ id, data }: SavedCard) => {
        const month = String(data.month ?? '').padStart(2, '0');
        const expiry = `${month}/${String(data.year ?? '').slice(-2)}`;
        setTyped({ ...emptyCard, expiry, name: data.holder_name ?? '' });
        setReplaced(id);
      },
      save: () => {
        if (typed && isValidCard(typed)) runAlone(CARDS, () => createCard(typed));
        else setError(invalidCard);
      },
      error,
      closeError: () => setError(null),
    },
  };
}
