import axios from 'axios';
import { type Sandbox, startSandbox } from './server';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const address = { tp_req: 'D', address: 'Rua Barata Ribeiro, 370', address_cep: '22011001' };

test.each([
  ['an address', address, { end: address.address, full_address: 'Rua Barata Ribeiro, 370, 22011-001' }],
  [
    'a pick-up point',
    { tp_req: 'P', is: 603 },
    { store: 'Grupo Vale Sereno - Rio', end: expect.stringContaining('Avenida Rio Branco, 156') },
  ],
])('an order to %s keeps the place and the day that its buyer chose', async (_, place, kept) => {
  const order = { iu: 101, itens: '[{"id":1001,"qtd":1}]', expected_delivery: '2027-02-28', ...place };
  const { data } = await axios.post(`${sandbox.url}/scq/pedido`, order);
  const params = { iu: 101, id: data.data.requestId };
  const { dd } = (await axios.get(`${sandbox.url}/api/usuario/order`, { params })).data;
  expect(dd[0]).toMatchObject({ ...kept, ds_delivery_date: '28/02/2027' });
});
