import { act, fireEvent, render, screen } from '@testing-library/react-native';
import axios from 'axios';
import { Platform } from 'react-native';
import { App } from './App';
import { getId } from './features/products/shared/openProduct';
import { logout } from './services/userData';
import { localServices } from './testing/localServices';
import { openHome } from './testing/openHome';
import { pressInAlert } from './testing/phoneLayers';
import { until } from './testing/until';
import { settings } from './utils/settings';

// Whole journeys on a simulated phone, where windows, sheets and alerts can block one another: see
// `testing/phoneLayers`.
const services = localServices();

// Hides the test renderer's errors about native views. Real errors are also reported to the services.
beforeEach(() => {
  for (const kind of ['debug', 'error', 'log', 'warn'] as const)
    jest.spyOn(console, kind).mockImplementation();
});

type Element = ReturnType<typeof screen.getByText>;

/** Finds the topmost element with this text or label. If a window is open, only elements inside it count. */
function reach(name: string | RegExp) {
  const window = screen.UNSAFE_queryAllByType('Modal' as never).at(-1);
  const isWithin = (element: Element | null): boolean =>
    !window || (element !== null && (element === window || isWithin(element.parent)));
  const texts = screen.queryAllByText(name).filter(isWithin);
  return texts.at(-1) ?? screen.queryAllByLabelText(name).filter(isWithin).at(-1);
}

async function find(name: string | RegExp) {
  await until(() => reach(name)).catch(() => {
    throw new Error(`Nothing within reach is called ${name}`);
  });
  return reach(name) as Element;
}

async function press(...names: (string | RegExp)[]) {
  for (const name of names) fireEvent.press(await find(name));
}

const answer = (button: string) => until(() => pressInAlert(button));

async function attachPhoto(button = 'Anexar arquivo(s)') {
  const count = () => screen.queryAllByLabelText('Ver foto').length;
  const before = count();
  await press(button);
  await answer('Escolher da biblioteca');
  await until(() => count() > before);
}

/** Waits as long as a person would, until windows have stopped moving. */
const pause = () => act(() => new Promise(done => setTimeout(done, 1000)));

const sent = (path: string) =>
  services.current.requests.filter(each => each.method === 'POST' && each.path === path).length;

test('a medicine with a prescription is bought', async () => {
  const navigation = await openHome(101);
  // Product 1023 has to be kept cold, which the application tells its buyer.
  for (const id of [1023, 1052]) {
    const { data } = await getId(id, 'HistoricSearch', 1);
    act(() => navigation.navigate('Search', { screen: 'Description', params: { medicine: data?.dd } }));
    await press('Adicionar');
  }
  act(() => navigation.navigate('Cart'));
  await press('Anexar receitas', 'Fisica');
  await attachPhoto();
  await press('Enviar receita(s)', 'Próximo');
  await press('Escolher forma de pagamento', 'Dinheiro', 'Não preciso de troco');
  await press('Fazer pedido', 'Confirmar', 'Finalizar compra');
  await answer('Sim');
  await press('Entendi', /^Convide um amigo/);
  await find('Previsão de entrega');
  expect(sent('/pedido')).toBe(1);
}, 100_000);

test('a rejected prescription is replaced, and its photo is viewed while it is being sent', async () => {
  services.current.changeOrder({ id: 5001, status_id: '29' });
  const navigation = await openHome(101);
  act(() => navigation.navigate('Orders', { screen: 'UserDrugstorsStatus', params: { purchaseId: 5001 } }));
  await press('Fisica');
  await attachPhoto();
  await pause();
  services.current.addFault({ service: 'salu', path: 'upload-file', delayMs: 2000 });
  await press('Enviar receita(s)', 'Ver foto');
  await find('Foto 1 de 1');
  await until(() => sent('/usuario/order-add-status'));
  // A loading view replaces the order's page, and both open windows close with that page.
  await find('Previsão de entrega');
  await pause();
}, 100_000);

test('an exam with photos is booked', async () => {
  const navigation = await openHome(101);
  act(() => navigation.navigate('Exams'));
  await press('Selecione', 'Hemograma completo', 'Buscar Exames', '07:30', 'Agendar exame');
  await press('Formas de pagamento', /1111/, 'Confirmar agendamento');
  await press('Cancelar agendamento');
}, 100_000);

test('a refund is asked for with photos', async () => {
  const navigation = await openHome(112);
  act(() => navigation.navigate('RefundStack'));
  await press(/Miguel/, 'Anexar Comprovante');
  await attachPhoto('Foto');
  await press('Próximo', 'Como enviar o documento', 'Fechar', 'Foto');
  await attachPhoto();
  await press('Fisica');
  await attachPhoto();
  await press('Próximo', 'Selecione o tipo da chave pix', 'CPF');
  for (const [field, text] of [
    ['Digite seu nome completo', 'Beatriz Amorim Sales'],
    ['Digite sua chave pix', '46728193537'],
    ['Informe qual o seu banco', 'Banco Azul'],
  ]) {
    fireEvent.changeText(screen.getByPlaceholderText(field), text);
  }
  await press('Enviar');
  await answer('OK');
  await find('Em avaliação');
  expect(sent('/store/refund-request')).toBe(1);
}, 100_000);

// An Android phone opens a browser of its own, over whatever is there.
const onIPhones = Platform.OS === 'ios' ? test : test.skip;

onIPhones(
  "a partner's employee signs in on its own page, past the alert that announces it",
  async () => {
    jest.replaceProperty(settings, 'PARTNER_OPEN_ID_ISSUER', `${services.current.url}/openid`);
    // A phone's own needs its network layer.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, { method, headers, body } = {}) => {
      const reply = await axios({ url: String(url), method, headers: { ...headers } as object, data: body });
      return Response.json(reply.data);
    });
    // Otherwise the first run after an installation compiles this library while a simulated window closes, which would
    // then close too late.
    await import('expo-auth-session');
    await logout();
    render(<App />);
    await press('Crie sua conta', 'Orbisant Seguros', 'Próximo');
    await find('Ok, entendi');
    await pause();
    await press('Ok, entendi');
    await find('Precisamos completar seu cadastro!');
  },
  100_000,
);
