/*
 * Runs the cancellation from the `Signature` screen against local services and checks both the
 * messages and the number of requests. Each case prepares an account and perhaps a fault, opens
 * the screen and presses the button once per expected message. Alerts are mocked, so the test
 * reads the question from the mock's calls and answers it itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Fault } from '../../../../sandbox/control';
import { accessToken } from '../../../../sandbox/credentials';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { getUserDataFromServer } from '../../../services/userData';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { Signature } from './Signature';

jest.mock('../../../platform/alert');

const services = localServices();
/**
 * Calls of the mocked alert as lists of arguments: the text is at index 1 and the buttons are at
 * index 2.
 */
const told = () => jest.mocked(showAlert).mock.calls;

const cancel = async () => {
  // Forgets the alerts of an earlier press, so that index 0 is the question and index 1 the
  // result.
  jest.mocked(showAlert).mockClear();
  fireEvent.press(await screen.findByText('Cancelar assinatura'));
  // The second button of the question is the one that confirms.
  const [, yes] = told()[0][2] ?? [];
  // A double tap.
  await act(async () => {
    yes?.onPress?.();
    yes?.onPress?.();
  });
  // The question is already counted, so a second alert means that the result has arrived.
  await until(() => told().length > 1);
  return told()[1][1];
};

const lost = { status: 504 };
const lateAndLost = { status: 504, late: true };

// `words` has one pattern per press, in order, so its length is also the number of requests
// expected. In the last case the first press is refused and the second one succeeds.
test.each<[string, isub: 0 | 1, Partial<Fault> | undefined, words: RegExp[]]>([
  ['without the premium plan', 0, undefined, [/^Você não tem uma assinatura ativa/]],
  ['without the plan and without an answer', 0, lost, [/será enviado outra vez/, /^Você não tem uma/]],
  ['with the premium plan', 1, undefined, [/^Sua assinatura foi cancelada/]],
  ['with the plan and without an answer', 1, lateAndLost, [/não está mais ativa/]],
  ['with the plan and a refusal', 1, { status: 403 }, [/^Não foi possível/, /^Sua assinatura foi cancelada/]],
])('each press sends one cancellation and says what became of it: %s', async (_, isub, fault, words) => {
  const account = services.current.state.accounts.find(({ record }) => record.id === 112);
  if (account) account.record.isub = isub;
  // The token is stored before the user's record is fetched, and the record is fetched before the
  // screen opens, so that the screen starts with the plan set above.
  await setItem('@Saluvia: access_token', accessToken({ id: 112 }));
  await getUserDataFromServer();
  // With `times: 1` the fault is meant for the first request, and a second press gets the ordinary
  // reply.
  const to = { service: 'api', path: 'cartao/cancelar-assinatura', times: 1 };
  if (fault) services.current.addFault({ ...to, ...fault });
  openScreen(Signature);
  for (const text of words) expect(await cancel()).toMatch(text);
  // Were the double tap in `cancel` to send two requests, this count would exceed the number of
  // presses.
  const sent = services.current.requests.filter(({ path }) => path === '/cartao/cancelar-assinatura');
  expect(sent).toHaveLength(words.length);
});
