import { useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { showAlert } from '../../platform/alert';
import { getItem } from '../../platform/keyValueStore';
import { reportError } from '../../services/errorReport';
import { pause } from '../../services/session';
import { store, useAppDispatch } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { contentsOf } from '../../store/cartRules/unansweredOrder';
import type { AppNavigation } from '../../types/navigation';
import { isOn, toCents } from '../../utils/amounts';
import { cartContents } from './cartContents';
import { checkFirstStep, checkSecondStep, type Stop } from './checks';
import { usePlaceOrder } from './usePlaceOrder';

type Window = 'places' | 'payments' | 'prescriptions';
type Opener = (open: boolean) => void;

/** The dialogs and pages that the screen itself opens. */
export type Question = NonNullable<Stop['dialog']> | 'phone' | 'useType' | 'reopen';

type Page = {
  isFirstStep: boolean;
  /** The buyer's note to the pharmacy. */
  obs: string;
  navigation: AppNavigation;
  goToPayment: () => void;
  /** The top of step one. */
  showLines: () => void;
};

/** What the buyer agrees to with the confirmation. */
function termsNow() {
  const state = store.getState();
  const { delivery, my_card } = state.persistedCart;
  const { cart, deliveryType } = state.cart;
  const place = [delivery?.type, delivery?.id, delivery?.address_id, deliveryType?.id];
  return [contentsOf(cart), toCents(cartContents(state).total), my_card?.id, ...place].join();
}

/** The press of the main button: the checks one after the other, what they ask, and in the end the order. */
export function useCheckout({ isFirstStep, obs, navigation, goToPayment, showLines }: Page) {
  const dispatch = useAppDispatch();
  const [question, setQuestion] = useState<Question | null>(null);
  const { isOrdering, phase, placeOrder } = usePlaceOrder(navigation);
  const confirmation = useRef<SheetHandle>(null);
  const openers = useRef<{ [window in Window]?: Opener }>({});
  /** Opens as soon as its block is there. */
  const awaited = useRef<Window>(undefined);
  /** Another tab, or new fees, may change it before the order goes out: then the buyer is asked again. */
  const agreed = useRef('');
  const open = (window: Window) => {
    if (isFirstStep || window === 'payments') return openers.current[window]?.(true);
    awaited.current = window;
    showLines();
  };

  const show = ({ dialog, message, size, showsLines, alert, opens }: Stop) => {
    if (dialog) setQuestion(dialog);
    if (message) dispatch(AppActions.setMessage({ message, size }));
    if (showsLines) showLines();
    const act = () => {
      if (opens === 'phone') setQuestion('phone');
      else if (opens === 'confirmation') confirmation.current?.open();
      else if (opens) open(opens);
    };
    if (alert) showAlert('Saluvia', alert, [{ text: 'OK', onPress: act }]);
    else act();
  };

  /** Reads the store itself: it runs after dialogs, when what the screen was drawn with may be old. */
  const press = async ({ confirmed = false, verifiedDistance = false } = {}) => {
    try {
      const state = store.getState();
      const totals = cartContents(state);
      if (isFirstStep) {
        const stop = checkFirstStep({ ...state, totals }, { verifiedDistance });
        return stop ? show(stop) : goToPayment();
      }
      const phone = await getItem('@Saluvia: user_nt');
      const isAgreed = confirmed && agreed.current === termsNow();
      const stop = checkSecondStep({ ...state, totals }, { confirmed: isAgreed, phone });
      if (!stop) return await placeOrder(obs);
      // The sheet that was confirmed goes first: its buyer has to see that it comes back.
      if (confirmed) await pause(400);
      show(stop);
    } catch (cause) {
      reportError('Erro ao fazer pedido', cause);
      showAlert('Saluvia', 'Não foi possível continuar com o seu pedido. Tente novamente.');
    }
  };

  /** After the confirmation: only the holder of a benefit says for whom the products are. */
  const confirm = () => {
    confirmation.current?.close();
    agreed.current = termsNow();
    setTimeout(() => {
      if (isOn(store.getState().user.st_dependent)) press({ confirmed: true, verifiedDistance: true });
      else setQuestion('useType');
    }, 200);
  };

  return {
    press,
    confirm,
    confirmation,
    isOrdering,
    phase,
    question,
    ask: setQuestion,
    open,
    /** Takes from a block of the cart the way to open its window. */
    register: (window: Window) => (opener: Opener) => {
      openers.current[window] = opener;
      if (awaited.current !== window) return;
      awaited.current = undefined;
      opener(true);
    },
  };
}
