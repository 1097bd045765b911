/*
 * Tests the settings screen together with its hook and the local services, signed in as a seeded
 * user. It covers the two ways in which settings could be lost or overwritten: a failed load that
 * looks like switched-off settings, and leaving the screen although saving failed. Alerts are
 * mocked, and `answer` presses their buttons.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { login } from '../../../services/signIn';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { MySettings } from './MySettings';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

const services = localServices();
const settings = { service: 'api', path: 'usuario/configuracao' };
/**
 * A function, because the switch has to be looked up anew: during a save the screen replaces the
 * form with a loading page.
 */
const whatsapp = () => screen.findByLabelText('Autorizo o envio de notificações via WhatsApp');

/** Presses a button of the last alert. */
const answer = (label: string) =>
  act(async () => {
    // The third argument of the latest `showAlert` call is its list of buttons.
    const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
    await buttons?.find(({ text }) => text === label)?.onPress?.();
  });

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await login('publico@saluvia.test', digest(seedPassword));
});

// Both bodies arrive with status 200, so the failure has to be recognised from the content, with
// `dd` missing or empty.
test.each([
  { st: 1, ms: 'Erro' },
  { st: 1, ms: 'Erro', dd: [] },
])('settings that could not be loaded are never offered as "off": %j', async body => {
  services.current.addFault({ ...settings, status: 200, body, times: 1 });
  openScreen(MySettings);
  const retry = await screen.findByText('Tentar de novo');
  expect(screen.queryByText('Salvar Configurações')).toBeNull();
  fireEvent.press(retry);
  expect(await whatsapp()).toHaveProp('on', false);
});

test('"Salvar" in the alert about unsaved changes leaves the screen only after saving them', async () => {
  openScreen(MySettings);
  fireEvent(await whatsapp(), 'valueChange', true);
  const leave = () => fireEvent.press(screen.getByLabelText('Voltar'));

  // Just the first POST fails. The typed value must survive it, and the change must still count as
  // unsaved, or the second attempt below would leave without asking.
  services.current.addFault({ ...settings, method: 'POST', times: 1 });
  leave();
  await answer('Salvar');
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', expect.stringContaining('sem conexão'));
  expect(await whatsapp()).toHaveProp('on', true);

  leave();
  await answer('Salvar');
  expect(await screen.findByText('First')).toBeVisible();
  expect(services.current.state.settings[104]).toMatchObject({ st_whatsapp: '1', notificacoes: '1' });
});
