/*
 * Runs `cancelOrder` against local services whose replies can be disturbed by faults, and checks
 * two things: which DELETE requests were sent, and which alerts the user saw. `showAlert` is
 * mocked so that its calls can be compared. Together the tests show that a cancellation is
 * repeated only while the order isn't cancelled, and that each call tells its outcome once.
 */
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { endSession } from '../../../services/session';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import { cancelOrder } from './cancelOrder';

jest.mock('../../../platform/alert');

const services = localServices();
const order = { service: 'api', path: 'user/order', method: 'DELETE' };
/**
 * Filters by method because `cancelOrder` also reads the order between its attempts, and those
 * requests must not be counted.
 */
const sent = () => services.current.requests.filter(({ method }) => method === 'DELETE');
const told = () => jest.mocked(showAlert).mock.calls;
/**
 * The default text, used because no message of the service accompanies the success. Comparing the
 * whole list of calls also proves that there was no second alert.
 */
const done = [['Saluvia', 'Pedido cancelado com sucesso!']];

beforeEach(async () => {
  jest.clearAllMocks();
  // The id is stored as text, but the request is expected to carry the number 108.
  await setItem('@Saluvia: user_id', '108');
});

test('repeats a refused cancellation, and reports the outcome once', async () => {
  // A message with a negative `st` is neither a refusal nor a success, so the order is read and
  // the request repeated. Two such replies and one undisturbed request make three.
  services.current.addFault({ ...order, body: { st: -1, ms: 'Não' }, times: 2 });
  const reasons = [
    { id: 79, nm_action_message: 'Outro motivo' },
    { id: 71, nm_action_message: 'Comprei em outro lugar' },
  ];
  await cancelOrder({ ids: reasons, note: 'Mudei de ideia', purchaseId: 5101 });

  expect(sent()).toHaveLength(3);
  // Only the reason "Outro motivo" carries the note; the other gets null although both were
  // ticked. The refund keys are null because none were passed.
  expect(sent()[2].body).toEqual({
    iu: 108,
    id: 5101,
    actions_messages: {
      user_id: 108,
      messages: [
        { id: 79, tx_note: 'Mudei de ideia' },
        { id: 71, tx_note: null },
      ],
    },
    pix_refund_key: null,
    nm_holder_pix_refund_key: null,
  });
  expect(told()).toEqual(done);
});

test('gives up after ten refusals', async () => {
  // Without `times` the fault meets all attempts. An empty message isn't a success even with `st`
  // 0, so each reply leads to another reading of the order.
  services.current.addFault({ ...order, body: { st: 0, ms: '' } });
  await cancelOrder({ ids: [], purchaseId: 5101, st_pix_refund: 1, pix: 'chave', name: 'Teresa' });
  expect(sent()).toHaveLength(10);
  expect(sent()[0].body).toMatchObject({ st_pix_refund: 1, pix_refund_key: 'chave' });
  expect(told()).toEqual([['Saluvia', expect.stringContaining('Tente novamente')]]);
});

test.each([
  ['the reply is empty', { body: {} }],
  ['the gateway times out', { status: 504 }],
  ['the service fails afterwards', { status: 500 }],
])(
  'an order that is cancelled although %s is not reported as failed, nor cancelled again',
  async (_, reply) => {
    services.current.addFault({ ...order, ...reply, late: true });
    await cancelOrder({ ids: [], purchaseId: 5101 });
    // The second call must find the order cancelled and send nothing, yet still report success:
    // one DELETE, two alerts.
    await cancelOrder({ ids: [], purchaseId: 5101 });
    expect(sent()).toHaveLength(1);
    expect(told()).toEqual([...done, ...done]);
  },
);

test('a slow cancellation that ends after a sign-out shows nothing to the next user', async () => {
  services.current.addFault({ ...order, delayMs: 50 });
  // Deliberately not awaited, since the session has to end while the request is still under way.
  cancelOrder({ ids: [], purchaseId: 5101 });
  await until(() => sent().length);
  endSession();
  await services.current.settled();
  expect(showAlert).not.toHaveBeenCalled();
});
