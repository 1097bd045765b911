/*
 * Runs the cart's parts against the real store: each test renders a component or hook, dispatches
 * actions or presses what is shown, and then reads the text on screen or the state of the store.
 * Navigation, icons and the network are replaced, so a press ends in `mockNavigate` and a request
 * ends in `answers`. The store is one object for the whole run. That is why the cart and its
 * sections are set afresh before each test, while a test that needs balances dispatches them
 * itself.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ApiV2 } from '../../../services/clients';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as StoreActions } from '../../../store/store';
import { Creators as UserActions } from '../../../store/user';
import type { ProductSummary } from '../../../types/catalogue';
import { useItemPrice } from '../../products/shared/useItemPrice';
import { ExpressImage } from './ExpressImage';
import { ExpressInfoModal } from './ExpressInfoModal';
import { MyBottomCart } from './MyBottomCart';
import { WarningProductMessageModal } from './WarningProductMessageModal';

// The font of the icons takes seconds to load.
jest.mock('../../../components/Icon', () => ({ Icon: () => null }));
/**
 * Jest lifts `jest.mock` above the other statements, and lets its factory refer to an outer
 * variable only if the name begins with `mock`. The variable is read when a component calls the
 * hook, by which time it has its value.
 */
const mockNavigate = jest.fn();
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

const product: ProductSummary = { ia: 7001, nome_medicamento: 'Dorfim', preco: 20, product_status_id: 1 };
const pharmacy = { id: 1, partner_id: 1, nm_section: 'Farmácia' };
const wellbeing = { id: 2, partner_id: 2, nm_section: 'Bem-estar' };

const cart = () => store.getState().cart;
/**
 * `act` lets mounted components render the change before the test goes on. `void` drops the
 * dispatched action, so that the callback returns nothing for `act` to look at.
 */
const add = (item: ProductSummary) => act(() => void store.dispatch(CartActions.addToCart(item)));
const WithStore = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const show = (Part: ComponentType) => render(<Part />, { wrapper: WithStore });

let answers: unknown[];
beforeEach(() => {
  answers = [];
  // Takes the place of the network for this client: it keeps the parsed body of a request and
  // replies with an empty success. A request without a JSON body would fail here, because
  // `JSON.parse` throws.
  ApiV2.defaults.adapter = async config => {
    answers.push(JSON.parse(config.data));
    return { data: {}, status: 200, statusText: '', headers: {}, config };
  };
  store.dispatch(CartActions.resetCart());
  store.dispatch(CartActions.setSections([pharmacy, wellbeing]));
});

describe('the question about a product', () => {
  // With this entry the product costs 15 if the buyer accepts the terms, and its usual 20 if they
  // refuse.
  const discounted = { ...product, json_pbm: [{ q: 1, v: 15 }] };

  test.each([
    ['Aceito compartilhar meu CPF e receber contato da farmácia responsável', 15, 1],
    ['Não compartilhar', 20, 0],
  ])(
    'on laboratory discounts, answered "%s", adds it for %d and tells the answer',
    async (answer, price, st_accept) => {
      show(WarningProductMessageModal);
      add(discounted);
      // Adding has only opened the question: the product waits outside the cart until one of the
      // answers is pressed.
      expect(cart().cart).toEqual([]);
      fireEvent.press(screen.getByText(answer));
      expect(cart()).toMatchObject({ openMessage: false, cartTotal: price, cpfPermissions: st_accept === 1 });
      // The press gives the test no promise to wait for, so this short pause lets the request
      // reach the adapter.
      await act(() => new Promise(resolve => setTimeout(resolve, 20)));
      expect(answers).toContainEqual({ user_id: null, term_id: 5, st_accept });
    },
  );

  test('of another section replaces the cart only when that is confirmed', () => {
    show(WarningProductMessageModal);
    add(product);
    // The 1 is a position in the list of sections, so it selects the one with id 2. The cart still
    // belongs to section 1, which makes the next product one of another section.
    act(() => void store.dispatch(CartActions.setSection(1)));
    add({ ...product, ia: 7002 });
    fireEvent.press(screen.getByText('Cancelar'));
    expect(cart()).toMatchObject({ openMessage: false, cart: [{ ia: 7001 }], sectionId: 1 });
    add({ ...product, ia: 7002 });
    fireEvent.press(screen.getByText('Apagar carrinho'));
    // The new line has id 1 again, and the cart has moved to section 2: the old line was replaced,
    // not joined.
    expect(cart()).toMatchObject({ openMessage: false, cart: [{ id: 1, ia: 7002 }], sectionId: 2 });
    expect(cart().cart).toHaveLength(1);
  });

  test('that can only be refused has just one button beside "Fechar"', () => {
    show(WarningProductMessageModal);
    add({ ...product, ds_alert_message: 'Fora de venda', tx_alert_message_cancel: 'Entendi' });
    // Comparing the whole list also proves that there is no third button. The second one has no
    // label of its own and is known by its text.
    expect(screen.getAllByRole('button').map(button => button.props.accessibilityLabel)).toEqual([
      'Fechar',
      undefined,
    ]);
    fireEvent.press(screen.getByText('Entendi'));
    expect(cart()).toMatchObject({ openMessage: false, cart: [] });
  });
});

test('the bar counts lines and shows what the products cost after the subsidy', () => {
  show(MyBottomCart);
  // An empty cart shows no bar to press.
  expect(screen.queryByRole('button')).toBeNull();
  add(product);
  act(() => {
    // Of the subsidy of 35, 5 goes to the delivery, which leaves 30 for the products: 120 - 30 =
    // 90, the price on the bar.
    const totals = { ...cart(), cartTotal: 120, totalSubsidyValue: 35, deliverySubsidyValue: 5 };
    store.dispatch(CartActions.setProductsInformation(totals));
  });
  fireEvent.press(screen.getByRole('button', { name: 'Ver carrinho: 1 produto, R$ 90,00' }));
  expect(mockNavigate).toHaveBeenCalledWith('Cart');
});

test('the badge of express delivery is shown only where that is offered, and a press explains it', () => {
  show(() => (
    <>
      <ExpressImage />
      <ExpressInfoModal />
    </>
  ));
  expect(screen.queryByLabelText('Expressa')).toBeNull();
  // The last argument is the number of hours that the explanation mentions below.
  act(() => void store.dispatch(CartActions.setDeliveryType({ id: 1 }, true, 3)));
  fireEvent.press(screen.getByLabelText('Expressa'));
  expect(screen.getByText('você receberá este produto em até 3 horas após a confirmação')).toBeTruthy();
  fireEvent.press(screen.getByText('Entendi'));
  expect(cart().hasOpenExpressModal).toBe(false);
});

test('a price follows the product that is shown, and counts the subsidy of an emptied cart as available again', () => {
  // The subsidy of one unit is 20 - 10 = 10, exactly the free balance set below. One unit in the
  // cart therefore uses it up, and the next one costs the full 20.
  const subsidised = { ...product, st_refund: 1, perc_co_payment_purchase: 50, preco_discount: 10 };
  const { result, rerender } = renderHook(useItemPrice, {
    wrapper: WithStore,
    initialProps: { item: product },
  });
  expect(result.current.formattedPrice).toBe('R$ 20,00');
  act(() => void store.dispatch(StoreActions.setStoreInfo({ vl_refund_free: 10, vl_refund_limit: 100 })));
  // The same hook gets another product, so a price kept from the first one would show up here.
  rerender({ item: subsidised });
  expect(result.current.formattedPrice).toBe('R$ 10,00');
  act(() => void store.dispatch(CartActions.addToCart(subsidised, true)));
  expect(result.current.formattedPrice).toBe('R$ 20,00');
  act(() => void store.dispatch(CartActions.eraseCard()));
  expect(result.current.formattedPrice).toBe('R$ 10,00');
});

test('the subsidy pays for products first: a subsidised delivery makes no product dearer', () => {
  const subsidised = { ...product, st_refund: 1, perc_co_payment_purchase: 50, preco_discount: 10 };
  store.dispatch(UserActions.setUser({ st_delivery_fee_with_subsidy_balance: 1 }));
  store.dispatch(StoreActions.setStoreInfo({ vl_refund_free: 25, vl_refund_limit: 100 }));
  store.dispatch(CartActions.setDeliveryType({ id: 1, delivery_fee: 20 }));
  store.dispatch(CartActions.addToCart(subsidised, true));
  // The product takes 10 of the balance of 25. The delivery asks 20 but gets the remaining 15,
  // which is why the message about the limit is set as well.
  expect(cart()).toMatchObject({ totalSubsidyValue: 25, deliverySubsidyValue: 15 });
  expect(store.getState().app.messages.refund_limit_reached).toBe(true);

  const item = { ...subsidised, ia: 7002 };
  const { result } = renderHook(useItemPrice, { wrapper: WithStore, initialProps: { item } });
  expect(result.current.formattedPrice).toBe('R$ 10,00');
  // What the buyer pays for products: the total less the part of the subsidy that doesn't go to
  // the delivery. A second unit adds 20 and takes 10 of subsidy back from the delivery, so this
  // grows by just 10.
  const before = cart().cartTotal - cart().totalSubsidyValue + cart().deliverySubsidyValue;
  act(() => void store.dispatch(CartActions.addToCart(item, true)));
  expect(cart().cartTotal - cart().totalSubsidyValue + cart().deliverySubsidyValue).toBe(before + 10);
});
