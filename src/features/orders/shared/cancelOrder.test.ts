import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { cancelOrder } from './cancelOrder';

jest.mock('../../../platform/alert');

const services = localServices();
const order = { service: 'api', path: 'user/order', method: 'DELETE' };
const sent = () => services.current.requests.filter(({ method }) => method === 'DELETE');

beforeEach(async () => {
  jest.clearAllMocks();
  await setItem('@Saluvia: user_id', '108');
});

test('asks again while it is refused, and tells the outcome once', async () => {
  services.current.addFault({ ...order, body: { st: -1, ms: 'Não' }, times: 2 });
  const reasons = [
    { id: 79, nm_action_message: 'Outro motivo' },
    { id: 71, nm_action_message: 'Comprei em outro lugar' },
  ];
  await cancelOrder({ ids: reasons, note: 'Mudei de ideia', purchaseId: 5101 });

  expect(sent()).toHaveLength(3);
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
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Saluvia', 'Pedido cancelado com sucesso!']]);
});

test('says nothing to whoever signs in while it takes long', async () => {
  services.current.addFault({ ...order, body: { st: 0, ms: 'Pedido cancelado' }, delayMs: 50 });
  const run = cancelOrder({ ids: [], purchaseId: 5101 });
  store.dispatch(UserActions.setUser({ id: 102 }));
  await run;
  expect(showAlert).not.toHaveBeenCalled();
});

test('gives up after ten refusals', async () => {
  services.current.addFault({ ...order, body: { st: 0, ms: '' } });
  await cancelOrder({ ids: [], purchaseId: 5101, st_pix_refund: 1, pix: 'chave', name: 'Teresa' });
  expect(sent()).toHaveLength(10);
  expect(sent()[0].body).toMatchObject({ st_pix_refund: 1, pix_refund_key: 'chave' });
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['Saluvia', expect.stringContaining('Tente novamente')],
  ]);
});

test('a lost answer is no refusal: the order itself tells whether it was cancelled', async () => {
  services.current.addFault({ ...order, status: 504 });
  await cancelOrder({ ids: [], purchaseId: 5101 });
  expect(showAlert).toHaveBeenCalledTimes(1);
  services.current.changeOrder({ id: 5101, status_id: '7' });
  await cancelOrder({ ids: [], purchaseId: 5101 });
  expect(showAlert).toHaveBeenCalledTimes(1);
});
