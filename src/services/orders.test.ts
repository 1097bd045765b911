/*
 * Checks how orders, quotes and payments are read from replies that are damaged, incomplete or
 * contradictory. `fail` has the local services answer a path with a given body, and the real
 * functions then read it. Bad entries are dropped from a list, but a reply without the expected
 * content must fail, so that it doesn't pass for an empty result.
 */
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import { fetchChangedOrder, getCompoundedPartners } from './orderChanges';
import { fetchPaymentInfo } from './orderPayments';
import { fetchCancelReasons, fetchPurchaseList, fetchPurchases, readOrder } from './orders';

const services = localServices();
/**
 * Without `times` the fault stays for the whole test, so two functions can be tried on the same
 * body.
 */
const fail = (service: string, path: string, body: unknown) =>
  services.current.addFault({ service, path, body });

beforeEach(() => setItem('@Saluvia: user_id', '108'));

test('one bad entry hides neither its order nor the others', async () => {
  // A complete order serves as the base, so it has to be loaded before the fault replaces the
  // list.
  const [known] = await fetchPurchaseList('A');
  const broken = {
    ...known,
    itens: [null, { id: 1, qtd: 1 }],
    statuses: ['', { id: 2 }],
    reverse_itens: null,
  };
  fail('api', 'usuario/order', { st: 0, dd: [null, broken] });
  // `null` and the empty text are dropped from the lists, and a list that is `null` becomes
  // undefined. `readOrder` takes the first entry, so it finds this order only because the `null`
  // before it is dropped.
  const read = { id: known.id, itens: [{ id: 1, qtd: 1 }], statuses: [{ id: 2 }], reverse_itens: undefined };
  expect(await fetchPurchaseList('A')).toEqual([expect.objectContaining(read)]);
  expect(await readOrder(known.id)).toMatchObject(read);
});

test('prices and quantities of a changed order are numbers, also when they come as texts; an earlier price holds until there is a new one', async () => {
  const tier = { q: '3', v: '8.00' };
  const option = { id: 1, vl: '10.00', vl_origin: '12.5', qtd: '2', json_pbm: [tier, null] };
  // '9,90' has a decimal comma and '10.00' a point; both must be read. The second option has no
  // new price, so its `vl` becomes the 12.5 of `vl_origin`.
  const dd = [null, { id: 7, vl: '9,90', qtd: '1', item_options: [null, option, { ...option, vl: null }] }];
  fail('api', 'userv2/order-changed', { store_id: 501, dd });
  expect((await fetchChangedOrder(5111)).list).toEqual([
    {
      id: 7,
      vl: 9.9,
      qtd: 1,
      item_options: [
        { id: 1, vl: 10, vl_origin: 12.5, qtd: 2, json_pbm: [{ q: 3, v: 8 }] },
        { id: 1, vl: 12.5, vl_origin: 12.5, qtd: 2, json_pbm: [{ q: 3, v: 8 }] },
      ],
    },
  ]);
});

// The last two columns are the results of `fetchPurchaseList` and `fetchPurchases`. The first
// shows whatever orders came, even with a refusal; the second must be sure that none is missing.
// So `{ dd: null }` is an empty list to one and a failure to the other.
test.each([
  ['a refusal with orders', { st: 1, ms: 'Aviso', dd: [{ id: 7 }] }, [{ id: 7 }], 'fails'],
  ['orders alone', { dd: [{ id: 7 }] }, [{ id: 7 }], [{ id: 7 }]],
  ['a refusal without orders', { st: 1, ms: 'Nenhum pedido' }, [], 'fails'],
  ['neither orders nor a success', { dd: null }, [], 'fails'],
  ['a record in place of the list', { st: 0, dd: { id: 7 } }, 'fails', []],
  ['the sign-in page of a network', '<html>Entre na rede do hotel</html>', 'fails', 'fails'],
])('%s: the orders to show, and those to find an unanswered order in', async (_, body, listed, sure) => {
  fail('api', 'usuario/order', body);
  expect(await fetchPurchaseList('A').catch(() => 'fails')).toEqual(listed);
  expect(await fetchPurchases().catch(() => 'fails')).toEqual(sure);
});

const page = '<html>Entre na rede do hotel</html>';
const reasons = () => fetchCancelReasons();
const quotes = () => getCompoundedPartners({ id: 5140 });
const payment = () => fetchPaymentInfo(5113);

// Each row ends with replies that must fail. They include empty records in the right place: a
// payment needs its `request_id`, and quotes need at least one group that is a list.
test.each<[string, string, string, () => Promise<unknown>, unknown[]]>([
  ['the reasons', 'scq', 'get-order-messages', reasons, [page, { success: true }, { success: false }]],
  [
    'the quotes',
    'apiv2',
    'users/get-budget-request',
    quotes,
    [page, { success: true }, { success: true, data: {} }],
  ],
  [
    'a payment',
    'apiv2',
    'partner-v2/order-payment-info',
    payment,
    [page, {}, [], { success: true, data: { data: {} } }, { success: true, data: { data: [] } }],
  ],
])('a reply without %s is a failed load', async (_, service, path, load, replies) => {
  for (const body of replies) {
    // `times: 1` spends the fault on one load, so that the replies are tried one by one.
    services.current.addFault({ service, path, body, times: 1 });
    await expect(load()).rejects.toThrow();
  }
  // With the faults used up, the same load succeeds: the failures came from the replies, not from
  // the path or the parameters.
  await expect(load()).resolves.toBeTruthy();
});
