import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { showToast } from '../../../platform/toast';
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
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { type PaymentMethodOption, PaymentType, type SavedCard } from '../../../types/payment';
import type { StoreInfo } from '../../../types/store';
import { isOn } from '../../../utils/amounts';
import { settings } from '../../../utils/settings';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { emptyCard, isValidCard } from '../shared/cardForm';

export type MyCardsProps = {
  /** The pharmacy; without one only cards are offered. */
  store?: Partial<StoreInfo>;
  /** What the order costs, for the change of a cash payment. */
  total?: number;
  /** In the cart of products, where everything is offered that the pharmacy takes. */
  at_cart?: boolean;
  /** Closes what holds the list. It gets the card that was chosen, and nothing when the user leaves. */
  back?: (card?: SavedCard) => void;
  /** Called after a card was chosen. */
  onSelectCard?: () => void;
  /** The choice doesn't become the order's payment. */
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

async function orTell<Loaded>(load: () => Promise<Loaded>, text: string, name: string): Promise<Loaded> {
  try {
    return await load();
  } catch (cause) {
    showAlert('Saluvia', text);
    reportError(name, cause);
    throw cause;
  }
}

/** The user's cards and the pharmacy's ways of paying: loads them, changes them and stores the choice. */
export function useMyCards({ store, at_cart, back, onSelectCard, noPersist, setSelectedCard }: MyCardsProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(state => state.promotionsSearch.store);
  const mustBeProven = useAppSelector(state => isOn(state.user.st_verify_credit_card_zero_auth));
  const hasCards = !at_cart || isOn(store?.st_pay_app);
  const hasMethods = Boolean(at_cart && isOn(store?.st_pay_delivery));

  const cards = useLoad(() =>
    orTell(
      async () => (hasCards ? fetchSavedCards() : []),
      'Não foi possivel pegar informações, verifique sua conexão',
      'Erro get cards',
    ),
  );
  const methods = useLoad(() =>
    orTell(
      async () => (hasMethods ? fetchPaymentMethods(storeId) : []),
      'Ops! Aparantemente você está sem conexão com a internet',
      'Erro carregar métodos de pagamento',
    ),
  );
  /** A card is being saved or erased. */
  const [isChanging, run] = useOneAtATime();
  /** What stands in the card form, while it is open. It must not leave this screen but for the gateway. */
  const [typed, setTyped] = useState<TypedCard | null>(null);
  /** The card that the typed one is to stand in for. */
  const [replaced, setReplaced] = useState<SavedCard['id']>();
  const [error, setError] = useState<string | null>(null);

  const refresh = async () => {
    await Promise.all([cards.reload(), !methods.value && methods.reload()]);
  };

  const leave = (card?: SavedCard) => {
    if (back) back(card);
    // A second tap must not take the next screen away too.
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

  /** True once the card is gone. */
  const erase = async (id: SavedCard['id']) => {
    try {
      await deleteSavedCard(id);
      dispatch(PersistedCartActions.forgetCard(id));
      return true;
    } catch (cause) {
      showAlert('Saluvia', 'Erro ao apagar cartão');
      reportError('Erro apagar cartão', cause);
      return false;
    }
  };

  const eraseFromList = (id: SavedCard['id']) =>
    run(async () => {
      if (await erase(id)) await cards.reload();
    });

  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const createCard = async () => {
    if (!typed) return;
    if (!isValidCard(typed)) return setError(invalidCard);
    const card = await saveCard(typed, mustBeProven, replaced).catch(cause => {
      reportCardFailure(cause, typed);
      return isInvalidCard(cause) ? null : undefined;
    });
    if (card) {
      // Only now: a new card that is refused must not cost the user the old one.
      const isGone = replaced !== undefined && (await erase(replaced));
      // Who has left meanwhile chooses nothing any more, perhaps not even the same person.
      if (!isHere.current) return;
      const others = cards.value?.filter(({ id }) => !isGone || id !== replaced);
      if (others) cards.take([...others, card]);
      closeForm();
      select(card);
    } else setError(card === null ? invalidCard : notSaved);
  };

  return {
    cards: cards.value ?? [],
    hasCards,
    methods: [...(isOn(store?.st_pay_pix) ? [pix] : []), ...(methods.value ?? [])],
    hasMethods,
    /** What could not be loaded. */
    missing:
      hasCards && !cards.value
        ? 'os cartões que você já salvou'
        : hasMethods && !methods.value && 'as formas de pagamento',
    isLoading: isChanging || [cards, methods].some(({ value, isLoading }) => !value && isLoading),
    isRefreshing: cards.isLoading || methods.isLoading,
    refresh,
    leave: () => leave(),
    select,
    payWith,
    erase: eraseFromList,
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
      save: () => run(createCard),
      error,
      closeError: () => setError(null),
    },
  };
}
