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

/** The dialogs of `CartDialogs`. */
export type Question = NonNullable<Stop['dialog']> | 'phone' | 'useType' | 'reopen';

type Page = {
  isFirstStep: boolean;
  /** The buyer's note to the pharmacy. */
  obs: string;
  navigation: AppNavigation;
  goToPayment: () => void;
  /** Shows the cart's lines, at the top of step one. */
  showLines: () => void;
};

/** What the buyer confirms, as a text to compare: products, total, payment, place and delivery type. */
function termsNow() {
  const state = store.getState();
  const { delivery, my_card } = state.persistedCart;
  const { cart, deliveryType } = state.cart;
  const place = [delivery?.type, delivery?.id, delivery?.address_id, deliveryType?.id];
  return [contentsOf(cart), toCents(cartContents(state).total), my_card?.id, ...place].join();
}

/** Handles a press of the main button: runs the checks, opens what they ask for, and finally sends the order. */
export function useCheckout({ isFirstStep, obs, navigation, goToPayment, showLines }: Page) {
  const dispatch = useAppDispatch();
  const [question, setQuestion] = useState<Question | null>(null);
  const { isOrdering, phase, placeOrder } = usePlaceOrder(navigation);
  const confirmation = useRef<SheetHandle>(null);
  const openers = useRef<{ [window in Window]?: Opener }>({});
  /** The window to open as soon as the block that it belongs to is drawn. */
  const awaited = useRef<Window>(undefined);
  /** The confirmed terms. If another tab or new fees change them before the order is sent, the buyer is asked again. */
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

  /** Reads the current state from the store: after a dialog, the values that the screen was drawn with may be outdated. */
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
      // The confirmation sheet closes first, so that the buyer notices when it opens again.
      if (confirmed) await pause(400);
      show(stop);
    } catch (cause) {
      reportError('Erro ao fazer pedido', cause);
      showAlert('Saluvia', 'Não foi possível continuar com o seu pedido. Tente novamente.');
    }
  };

  /** Called by the confirmation sheet. Dependents order at once; others first mark the products for their own use. */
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
    /** Keeps the function with which a block of the cart opens its window. */
    register: (window: Window) => (opener: Opener) => {
      openers.current[window] = opener;
      if (awaited.current !== window) return;
      awaited.current = undefined;
      opener(true);
    },
  };
}
