/*
 * Runs the functions of the benefit against the local services as user 112. The first two tests
 * follow a payment through its steps, with `letTimePass` in place of waiting and `fetchStoreInfo`
 * to read the balance. The others check the parameters of recorded requests, or plant a wrong
 * reply with `addFault` and check what the caller gets.
 */
import { pixCode } from '../../sandbox/refunds';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import * as benefits from './benefits';
import { fetchStoreInfo } from './pharmacyStores';
import { Refusal } from './replies';

const services = localServices();
beforeEach(() => setItem('@Saluvia: user_id', '112'));

/** The benefit's team decides on a request after some seconds: makes that time pass. */
const letTimePass = () => {
  // Moves the time of the last change back by a minute instead of waiting. Requests without such a
  // time are left alone.
  for (const refund of services.current.state.refunds) if (refund.movedAt) refund.movedAt -= 60_000;
};
/**
 * Asks for ended requests as well, because the purchase has to be found after it is finished; a
 * page of one holds the latest.
 */
const latest = async () => (await benefits.getSubsidyRequests(null, 1))[0];
const prescriptions_urls = '[{"url":"https://files.test/receita.pdf","type":1}]';

test('a purchase at a pharmacy is requested, paid once and compared with its invoice', async () => {
  const purchase = { recipient_employee_id: 7912, prescriptions_urls, refund_request_type_id: 2 } as const;
  await benefits.sendRefundData(purchase);
  const { refund_request_id } = await latest();
  expect(await fetchStoreInfo(501)).toMatchObject({
    vl_refund_free: 512.2,
    st_buy_in_store_in_progress: 1,
    refund_request_id_buy_in_store: refund_request_id,
  });
  const code = pixCode(62.5, 'FARMACIA CENTRAL', 'CX1');
  // The request hasn't been decided yet, so the payment is refused. The same code is accepted
  // below, after time has passed.
  await expect(benefits.sendPixData(code, { refund_request_id })).rejects.toBeInstanceOf(Refusal);
  await expect(benefits.sendRefundData(purchase)).rejects.toMatchObject({ title: 'Compra em andamento' });

  letTimePass();
  expect(await latest()).toMatchObject({ refund_request_status_id: 6 });
  const payment = await benefits.sendPixData(code, { refund_request_id });
  await benefits.confirmPixPayment(payment);
  // The second confirmation must not take the amount again: 512.2 − 62.5 leaves 449.7, where
  // paying twice would leave 387.2.
  await benefits.confirmPixPayment(payment);
  expect(await fetchStoreInfo(501)).toMatchObject({ vl_refund_free: 449.7 });
  expect((await benefits.getTransactionHistory())[0]).toMatchObject({ value: 62.5, refund_request_id });

  await benefits.putReceiptOnRequest({
    refund_request_id,
    receipt_url: 'https://x/nota.pdf',
    receipt_type: 1,
  });
  expect(await latest()).toMatchObject({ refund_request_status_id: 1, tp_receipt: 1 });
  letTimePass();
  expect(await latest()).toMatchObject({ refund_request_status_id: 2 });
  expect(await fetchStoreInfo(501)).toMatchObject({ st_buy_in_store_in_progress: 0 });
});

test('a payment by payroll discount needs no request before it', async () => {
  const payment = await benefits.sendPixData(pixCode(10.5, 'FARMACIA', 'CX2'), {
    st_only_payroll_discount: 1,
  });
  await benefits.confirmPixPayment(payment);
  expect(await latest()).toMatchObject({ is_only_payroll_discount: 1, vl_refund: 10.5 });
  // The 10.5 counts as used, but the free amount for refunds stays at 512.2.
  expect(await fetchStoreInfo(501)).toMatchObject({ value_used: 53.7, vl_refund_free: 512.2 });
});

test.each([
  [() => benefits.getSubsidyRequests(), { st_active: '1', per_page: 'null' }],
  [() => benefits.getSubsidyRequests(null, 2), { st_active: 'null', per_page: '2' }],
  [() => benefits.getSubsidyRequest(6106), { refund_request_id: '6106' }],
])('%s sends the parameters that the service expects', async (load, query) => {
  await load();
  expect(services.current.requests[0].query).toEqual({ version: '2', user_id: '112', ...query });
});

test('the extract’s request names a month only if one is chosen', async () => {
  await benefits.getTransactionHistory('', '');
  await benefits.getTransactionHistory(12, 2026);
  // The empty texts become `undefined`, which axios leaves out of the query, so the first request
  // has no month or year at all.
  expect(services.current.requests.map(({ query }) => query)).toEqual([
    { user_id: '112' },
    { user_id: '112', nu_month: '12', nu_year: '2026' },
  ]);
});

test.each<[string, string, unknown, () => Promise<unknown>]>([
  [
    'a network’s sign-in page',
    'drugstore/store/refund-requests',
    '<html>Wi-Fi</html>',
    benefits.getSubsidyRequests,
  ],
  ['no list', 'drugstore/store/refund-request-persons', { data: null }, benefits.getRefundDependents],
  [
    'a Pix without an amount',
    'spq/openfinance/pix-start-transaction-payment',
    { success: true, data: { transaction_pix_id: 1, vl_pix: null } },
    () => benefits.sendPixData('code', { st_only_payroll_discount: 1 }),
  ],
])(
  '%s in place of the answer fails, and isn’t taken for an empty list or a payment of nothing',
  async (...each) => {
    const [, address, body, load] = each;
    // The first piece names the service and the rest is the path: `spq/openfinance/…` gives `spq`
    // and `openfinance/…`.
    const [service, ...path] = address.split('/');
    services.current.addFault({ service, path: path.join('/'), body });
    await expect(load()).rejects.toThrow();
  },
);

test('settings without an id belong to the store that was asked about: the cart waits for them', async () => {
  const body = { st: 0, dd: [{ id: null }] };
  services.current.addFault({ service: 'api', path: 'partner/store-info', status: 200, body });
  expect(await fetchStoreInfo(501)).toEqual({ id: 501 });
});
