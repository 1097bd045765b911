/*
 * Drives the negotiation through the application's own store, with local services giving the
 * answers. Only loading needs a wait: the sagas for single lines just select and put, so they
 * finish within `dispatch`. The steps of the first test build on one another.
 */
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { until } from '../testing/until';
import { store } from '.';
import { Creators as CartActions } from './cart';
import { Creators as Negotiation } from './negotiation';

const services = localServices();
const order = { service: 'api', path: 'userv2/order-changed' };
const now = () => store.getState().negotiation;
const prices = (index: number) => now().list[index].item_options?.map(({ usedValue }) => usedValue);

const open = async () => {
  store.dispatch(Negotiation.getPurchase(5111));
  // `GET_PURCHASE` sets `loading` during the dispatch, so this can't pass before the load has
  // begun.
  await until(() => !now().loading);
};

beforeEach(async () => {
  await setItem('@Saluvia: user_id', '108');
  store.dispatch(CartActions.setCpfPermissions(true));
});

test('price and total follow quantities (tiers with consent), chosen options and refused lines', async () => {
  await open();
  expect(now()).toMatchObject({ cartTotal: 8.9 + 20 + 27.9, totalValidProducts: 3, hasCoverage: false });

  store.dispatch(Negotiation.onAdd(2));
  expect(prices(2)).toEqual([8, 18.5]);
  expect(now().cartTotal).toBe(60.8);

  store.dispatch(Negotiation.setSelectedOption(1, 1));
  expect(now().cartTotal).toBe(76.9);
  store.dispatch(Negotiation.onSubstract(1));
  store.dispatch(Negotiation.onSubstract(1));
  expect(now().list[1].item_options?.map(({ qtd }) => qtd)).toEqual([1, 1, 1]);

  store.dispatch(Negotiation.setAction(1, 'R'));
  store.dispatch(Negotiation.setAction(2, 'R'));
  expect(now()).toMatchObject({ cartTotal: 27.9, totalValidProducts: 1 });
});

test('a failed load sets `hasFailed`, which the next load resets', async () => {
  services.current.addFault({ ...order, body: { st: 0 }, times: 1 });
  await open();
  expect(now()).toMatchObject({ hasFailed: true, purchaseId: 5111, info: null });
  await open();
  expect(now()).toMatchObject({ hasFailed: false, store: { vl_refund_free: 0 } });
});
