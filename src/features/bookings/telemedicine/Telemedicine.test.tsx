/*
 * Checks what the telemedicine screen does with the reply that carries the address of the page:
 * show it inside, open it outside, or refuse it with an alert. Replies are set in advance through
 * the local services, and the web page is replaced by a text with its address, so that a query for
 * the address tells whether the page is shown.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { accessToken } from '../../../../sandbox/credentials';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { openAddress } from '../../../platform/openAddress';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { Telemedicine } from './Telemedicine';

jest.mock('../../../platform/alert');
jest.mock('../../../platform/openAddress', () => ({ openAddress: jest.fn(async () => true) }));
jest.mock('../../../platform/webPage', () => {
  // Required in here because Jest moves `jest.mock` above the imports, whose names the factory
  // can't use.
  const { Text } = require('react-native');
  return { WebPage: ({ url }: { url: string }) => <Text>{url}</Text> };
});

const services = localServices();
const room = 'https://consultas.test/sala';
const token = accessToken({ id: 101 });

beforeEach(async () => {
  jest.clearAllMocks();
  await setItem('@Saluvia: access_token', token);
  await setItem('@Saluvia: user_id', '101');
});

/**
 * To be called before the screen is opened, since opening it sends the request.
 */
const answer = (body: unknown) =>
  services.current.addFault({ service: 'apiv2', path: 'telemedicines/generate-access', body });
/**
 * Without arguments this is a successful reply that lacks an address.
 */
const access = (access_url?: string, access_type?: string) => ({
  success: true,
  data: { access_type, access: { access_url } },
});

test('the page is requested with the user’s own token, and is hidden while the application is in the background', async () => {
  // Has to precede the opening of the screen, or the listeners that it adds would not be recorded.
  const listen = jest.spyOn(AppState, 'addEventListener');
  answer(access(room));
  openScreen(Telemedicine);
  await screen.findByText(room);
  expect(services.current.requests).toContainEqual(
    expect.objectContaining({ authorization: token, body: { user_id: '101' } }),
  );

  // Stands in for the system, handing the new state to each recorded listener.
  const change = (state: AppStateStatus) =>
    act(() => {
      for (const [, tell] of listen.mock.calls) tell(state);
    });
  change('background');
  expect(screen.queryByText(room)).toBeNull();
  change('active');
  expect(screen.getByText(room)).toBeTruthy();
});

const failure = ['Saluvia', 'Falha ao acessar a telemedicina, tente novamente mais tarde'];

// Each row holds a name, the reply, the address that must be opened outside and the arguments of
// the alert. Undefined in the last two means that there must be no such call at all.
test.each([
  ['an address to open outside the application', access(room, 'op_url_link'), room, undefined],
  ['an address without encryption', access('http://consultas.test/sala'), undefined, failure],
  ['an address that is a script', access('javascript:alert(1)', 'op_url_link'), undefined, failure],
  ['no address', access(), undefined, failure],
  ['an unreadable reply', '<html>', undefined, failure],
  [
    'a refusal',
    { success: false, message: { title: 'Sem acesso', description: 'Seu plano não inclui consultas' } },
    undefined,
    ['Sem acesso', 'Seu plano não inclui consultas'],
  ],
])('%s closes the screen', async (_, reply, opened, alert) => {
  answer(reply);
  openScreen(Telemedicine);
  // The text of the screen underneath, which shows that this one was closed.
  await screen.findByText('First');
  expect(jest.mocked(openAddress).mock.calls).toEqual(opened ? [[opened]] : []);
  expect(jest.mocked(showAlert).mock.calls).toEqual(alert ? [alert] : []);
});
