/*
 * Exercises the activation of a company offer against local services, the key-value storage and
 * the app's store, with the alert mocked so that its texts can be checked. Most tests call the
 * hook directly through openOffer; the last two drive the BecomeB2B screen, because there the
 * check of a typed code takes part too. Queued faults make one endpoint fail, and the recorded
 * requests show what was really sent.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { login } from '../../../services/signIn';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { createAccountTexts } from '../../../utils/accountTexts';
import { BecomeB2B } from './BecomeB2B';
import { useActivation } from './useActivation';

jest.mock('../../../platform/alert');

const services = localServices();
/**
 * Recorded paths begin with a slash, while addFault takes the same path without one.
 */
const sent = () => services.current.requests.filter(({ path }) => path === '/usuario/alterar');
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

async function openOffer() {
  const { result } = renderHook(() => useActivation({ company_id: 10 }), { wrapper });
  // Without accepted terms, handleRegister only shows an alert and sends nothing. The async act
  // also lets the hook's mount effect read a code stored by a link.
  await act(async () => result.current.toggleTerms());
  // Reads result.current at each press: a handler kept from an earlier render would still hold the
  // old code and terms.
  return { press: () => act(() => result.current.handleRegister()), offer: result };
}

beforeEach(async () => {
  jest.clearAllMocks();
  // Must come before the login, because the activation request is built from the stored user
  // record.
  await AsyncStorage.clear();
  await login('convite@saluvia.test', digest(seedPassword));
});

test('a refused activation shows the reason and changes nothing; the next one succeeds', async () => {
  const { press, offer } = await openOffer();
  const refusal = { st: 1, ms: 'Oferta encerrada.', dd: null };
  // The single fault is used up by the first press, so the second one reaches the service.
  services.current.addFault({ service: 'api', path: 'usuario/alterar', body: refusal, times: 1 });
  await press();
  expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Oferta encerrada.');
  expect(offer.current.isLoading).toBe(false);
  expect(await getItem('@Saluvia: go_to_health_info')).toBeNull();
  expect(store.getState().app.postActivation).toBe(false);

  await press();
  expect(store.getState().user.ic).toBe(10);
  expect(await getItem('@Saluvia: go_to_health_info')).toBe('true');
  expect(store.getState().app.postActivation).toBe(true);
});

test("if the activated user can't be loaded, an alert says so, and the next press goes on", async () => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  const { press } = await openOffer();
  // The activation itself is accepted here; only the loading of the user afterwards fails.
  services.current.addFault({ service: 'api', path: 'usuario/getuser', status: 500, times: 1 });
  await press();
  expect(showAlert).toHaveBeenCalledWith('Saluvia', 'ocorreu algum erro, verifique sua conexão');
  await press();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(store.getState().user.ic).toBe(10);
});

test('an activation whose answer was lost isn’t reported as failed', async () => {
  const { press } = await openOffer();
  // The late fault lets the change take effect before the 504 is returned. The hook then reloads
  // the user, finds a company and carries on as after a success.
  services.current.addFault({ service: 'api', path: 'usuario/alterar', late: true, status: 504 });
  await press();
  expect(showAlert).not.toHaveBeenCalled();
  expect(await getItem('@Saluvia: go_to_health_info')).toBe('true');
});

test("a link's unknown code stops only the first press", async () => {
  // Has to be stored before the hook is mounted, since the link's code is read only then.
  await setItem('@Saluvia: MGM', 'NOBODY');
  const { press } = await openOffer();
  await press();
  expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Este código é inválido');
  expect(sent()).toEqual([]);
  // The rejected code was dropped from the state, so this press skips the check and activates
  // without one.
  await press();
  expect(sent().map(({ body }) => body.data)).toMatchObject([{ id: 105, company_id: 10, code_user: '' }]);
});

/** Opens the offer with the field for a code. */
function openCodeField() {
  openScreen(() => <BecomeB2B preB2B={{ company_id: 10 }} />);
  fireEvent.press(screen.getByText(createAccountTexts.indicationText));
  return (code: string) => fireEvent.changeText(screen.getByPlaceholderText('Código de ativação'), code);
}

test('a code is sent as the service writes it, and as soon as it can be checked', async () => {
  const path = 'coupons/recommendation-info';
  const checks = () => services.current.requests.filter(request => request.path === `/${path}`);
  // One failure is for the check started by typing, the other for the check made by the button.
  services.current.addFault({ service: 'apiv2', path, status: 500, times: 2 });
  const type = openCodeField();
  type('helena');
  await until(() => (showAlert as jest.Mock).mock.calls.length === 1);
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('Quero ativar agora'));
  await until(() => (showAlert as jest.Mock).mock.calls.length === 2);
  expect((showAlert as jest.Mock).mock.calls.map(([, text]) => text)).toEqual(
    Array(2).fill('Erro de conexão'),
  );
  // A connection error, unlike an unknown code, keeps what was typed. So two checks were made and
  // nothing was sent, and the third press below checks "helena" again and sends "HELENA" from the
  // reply.
  expect([checks().length, sent()]).toEqual([2, []]);
  fireEvent.press(await screen.findByText('Quero ativar agora'));
  await until(() => sent().length);
  expect(sent()[0].body.data.code_user).toBe('HELENA');
});

test('an accepted code that is erased again isn’t sent', async () => {
  const type = openCodeField();
  type('HELENA');
  await screen.findByText(/^Indicado por Helena/);
  // Erasing must withdraw both the note with the person's name and the code itself.
  type('');
  expect(screen.queryByText(/^Indicado por/)).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('Quero ativar agora'));
  await until(() => sent().length);
  expect(sent()[0].body.data.code_user).toBe('');
});
