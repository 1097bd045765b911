/*
 * Runs the product lookup and the opening of the product page against local services, which record
 * the requests and can be told to fail. The delivery place comes from the real store, so it is set
 * before each test.
 */
import { store } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { localServices } from '../../../testing/localServices';
import { getId, navigateToDescription } from './openProduct';

const services = localServices();
const place = { address_id: 3001, uf: 'SP', lat: '-23.5', lng: -46.6, pid: 2 };
const lookUpPath = 'medicamento/listarapresentacoesmedicamentosidsaluvia';
/**
 * A function, so that the requests are read after the lookup has run.
 */
const lookUps = () => services.current.requests.filter(({ path }) => path === `/${lookUpPath}`);

// Needed each time, because the last test resets the store.
beforeEach(() => store.dispatch(PersistedCartActions.setDelivery(place)));

// Partner 0 and null both fall back to 2, the `pid` of the delivery place.
test.each([
  [1, '1'],
  [0, '2'],
  [null, '2'],
])(
  'a lookup for partner %s requests partner %s, and sends the user and the position for the log',
  async (partner, pid) => {
    expect((await getId(1001, 'HistoricSearch', partner)).data?.dd?.[0].partner_id).toBe(Number(pid));
    // The header is the same in all three rows: its 2 stays even when partner 1 is requested.
    const logHeader = '1.@.2.@.null.@.0.@.-23.5.@.-46.6.@.imei';
    expect(lookUps()[0].query).toEqual({ pid, uf: 'SP', id: '1001', logHeader });
  },
);

// With `st_compra` 0, partner 1 is replaced by 0, which the page receives, while the lookup falls
// back to the partner of the delivery place.
test('opens the page of a product, even if the partner doesn’t sell it', async () => {
  const navigate = jest.fn();
  const product = { id: 1001, partner_id: 1, st_compra: 0, navigation: { navigate } };
  expect(await navigateToDescription(product)).toBe(1);
  const medicine = expect.arrayContaining([expect.objectContaining({ id: 1001 })]);
  expect(navigate).toHaveBeenCalledWith('Description', {
    medicine,
    fromProm: 0,
    partner_id: 0,
    request_type_id: 1,
  });
});

test('opens nothing if the product is unknown, fails to load, or no delivery place is chosen', async () => {
  const navigate = jest.fn();
  expect(await navigateToDescription({ id: 5, navigation: { navigate } })).toBe(0);
  services.current.addFault({ service: 'api', path: lookUpPath, status: 500 });
  expect(await navigateToDescription({ id: 1001, navigation: { navigate } })).toBe(0);
  // Without a delivery place the lookup fails inside `getId`, which returns the error; that has no
  // `data`, so the result is 0.
  store.dispatch(PersistedCartActions.reset());
  expect(await navigateToDescription({ id: 1001, navigation: { navigate } })).toBe(0);
  expect(navigate).not.toHaveBeenCalled();
});
