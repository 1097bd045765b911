/*
 * Runs the form's hook without its screen, against local services that record the requests and can
 * be told to fail or to answer late. A test types, accepts and presses through the helpers of
 * `openForm`, then compares the alerts, the requests and the user in the store. The store and the
 * storage outlive a test, so they are emptied before the next one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { companies } from '../../../../sandbox/data/companies';
import { showAlert } from '../../../platform/alert';
import { passwordDigest } from '../../../services/signIn';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import type { CreateAccountParams } from '../../../types/navigation';
import { settings } from '../../../utils/settings';
import type { AccountForm } from './accountRules';
import { useCreateAccount } from './useCreateAccount';

// Replaces the alert by a mock, whose calls `alerts` reads.
jest.mock('../../../platform/alert');

const services = localServices();
/**
 * Reads `services.current` at the time of the call, so it sees the requests made up to then.
 */
const sent = (path: string) => services.current.requests.filter(request => request.path === path);
/**
 * Keeps the second argument, the text, and drops the title.
 */
const alerts = () => (showAlert as jest.Mock).mock.calls.map(([, text]) => text);

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/**
 * Returns once the company has loaded, since the form isn't usable before. `form` is the result
 * object and not its content: a render replaces `current`, so a copy taken earlier would show old
 * values and call old handlers.
 */
async function openForm(params: NonNullable<CreateAccountParams>) {
  const { result } = renderHook(() => useCreateAccount(params), { wrapper });
  await waitFor(() => expect(result.current.loadingCompany).toBe(false));
  return {
    form: result,
    // All fields change within one `act`, with no render in between, so this also needs `change`
    // to build on the latest state instead of the last rendered one.
    type: (fields: Partial<AccountForm>) =>
      act(async () => {
        for (const [field, text] of Object.entries(fields)) {
          result.current.change(field as keyof AccountForm)(text);
        }
      }),
    // Returning the promise of `act` lets a test wait until the handler has finished.
    press: () => act(() => result.current.handleRegister()),
    accept: (url = '') => act(async () => result.current.toggleAccepted(url)),
  };
}

/**
 * The local services place this CPF in company 10, and find no company for the next one.
 */
const employee = '574.839.126-00';
const stranger = '298.465.071-94';
/**
 * Passes every rule of `findMistake`; only the documents are left to accept. The CPF, phone and
 * date carry their masks, as the fields would deliver them.
 */
const complete = {
  nm: 'Lia Prado',
  em: 'lia@exemplo.com',
  cp: employee,
  customCode: '1234',
  nt: '(11) 98765-4321',
  dn: '12/04/1990',
  ps: 'segredo1',
};

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  store.dispatch(UserActions.resetUser());
});

// Covers the order of the checks: typed data first, then the company's answer, then the documents.
test('shows one mistake at a time, and sends nothing before all are corrected', async () => {
  const { form, type, press, accept } = await openForm({ company: companies[0] });
  const told: string[] = [];
  // A step corrects what the previous press complained about, and some bring in the next mistake.
  // The code "0" is enough for the form's own rules, so its refusal by the service appears only
  // after the password is there. The landline has the 14 characters required, so the complaint
  // moves on to the date. The addresses of the documents are read when their step runs, as they
  // may depend on the company found by then.
  const steps: (() => unknown)[] = [
    () => undefined,
    () => type({ nm: 'Lia Prado ' }),
    () => type({ em: 'lia@exemplo' }),
    () => type({ em: 'lia@exemplo.com' }),
    () => type({ cp: employee }),
    () => type({ customCode: '0' }),
    () => type({ nt: '(11) 3333-4444' }),
    () => type({ dn: '12/04/90' }),
    () => type({ dn: '12/04/1990' }),
    () => type({ ps: 'segredo1' }),
    () => type({ customCode: '1234' }),
    () => accept(form.current.termsUrl),
    () => accept(form.current.policyUrl),
  ];
  for (const step of steps) {
    // Leaves only the alerts of the coming press, so that `told` gets one text for a step, or an
    // empty one if nothing was shown.
    jest.clearAllMocks();
    await step();
    expect(sent('/usuario/inserir')).toEqual([]);
    await press();
    told.push(alerts().join());
  }
  expect(told).toEqual([
    'Informe o nome do usuário',
    'Informe o e-mail do usuário',
    'O e-mail informado é inválido',
    'O cpf está inválido',
    'É preciso preencher o seu número de matrícula para continuar',
    'Informe o número de celular corretamente',
    'Informe a data de nascimento do usuário',
    'Data de nascimento inválida',
    'Informe a senha do usuário',
    'Não encontramos o seu cadastro nesta empresa. Confira os dados informados.',
    'Você precisa aceitar os termos de uso.',
    'Você precisa aceitar os termos de política de tratamento de dados.',
    '',
  ]);
  // The name was typed with a blank at its end and must arrive without it.
  expect(store.getState().user).toMatchObject({ nm: 'Lia Prado', ic: 10 });
});

test("a late answer doesn't link the account to the company of a CPF typed before", async () => {
  // Holds back the first answer, which names company 12, long enough for the CPF to change
  // meanwhile.
  services.current.addFault({
    service: 'apiv2',
    path: 'users/user-company',
    delayMs: 600,
    body: [{ company_id: 12 }],
    times: 1,
  });
  const { form, type, press, accept } = await openForm({});
  await type(complete);
  // The lookup starts only after a pause of 400 ms. Changing the CPF sooner would cancel it before
  // any request, and no late answer would exist.
  await waitFor(() => expect(sent('/users/user-company')).toHaveLength(1));
  await type({ cp: stranger });
  await accept(settings.TERMS_OF_USE_URL);
  await press();
  // The delayed answer has to be in before `company` is read; otherwise null would prove nothing.
  await act(() => services.current.settled());
  expect(form.current.company).toBeNull();
  expect(sent('/usuario/inserir').map(({ body }) => [body.cp, body.company_id])).toEqual([
    ['29846507194', null],
  ]);
});

test('an employee of a company without a data policy only accepts the terms', async () => {
  // This company has no `url_terms_data_treatment`, so `findMissingTerm` has no policy to ask for.
  services.current.addFault({ service: 'apiv2', path: 'users/user-company', body: [{ company_id: 10 }] });
  const { type, press, accept } = await openForm({});
  await type({ ...complete, ps: 'segredo 1 ' });
  await accept(settings.TERMS_OF_USE_URL);
  await press();
  expect(alerts()).toEqual([]);
  expect(store.getState().user.ic).toBe(10);
  // The sign-in sends the password as typed: trimmed here, it would lock the user out.
  expect(sent('/usuario/inserir')[0].body.ps).toBe(passwordDigest('segredo 1 '));
});

// The first press tells the problem and creates nothing. The second goes through with an empty
// `code_user`, so a wrong code or a failing service costs the user one extra press and not the
// account.
test.each([
  ['an unknown code', 'HELEN', 'Este código é inválido', undefined],
  ['a code without an owner', 'HELENA', 'Este código é inválido', { body: { data: { info: [] } } }],
  ['a code that can’t be checked', 'HELENA', 'Erro de conexão', { status: 500 }],
])('%s stops an employee once, and then keeps nobody from an account', async (_, code, text, fault) => {
  const { form, type, press, accept } = await openForm({});
  await type(complete);
  // The company decides whether a code counts at all and which documents apply, so it must be
  // known before they are accepted.
  await waitFor(() => expect(form.current.company).not.toBeNull());
  await accept(form.current.termsUrl);
  await accept(form.current.policyUrl);
  await act(async () => form.current.indication.setCode(code));
  if (fault) services.current.addFault({ service: 'apiv2', path: 'coupons/recommendation-info', ...fault });
  await press();
  expect([alerts(), sent('/usuario/inserir')]).toEqual([[text], []]);
  await press();
  // Still the one alert of the first press, as the mock isn't cleared in between.
  expect(alerts()).toEqual([text]);
  expect(sent('/usuario/inserir').map(({ body }) => body.code_user)).toEqual(['']);
});

// `sendsIndication` is false without a company, so the code is neither looked up nor sent.
test("a person who isn't an employee isn't asked about a link's unknown code", async () => {
  const { form, type, press, accept } = await openForm({});
  await type({ ...complete, cp: stranger });
  await accept(settings.TERMS_OF_USE_URL);
  await act(async () => form.current.indication.setCode('NOBODY'));
  await press();
  expect([alerts(), sent('/coupons/recommendation-info')]).toEqual([[], []]);
  expect(sent('/usuario/inserir').map(({ body }) => body.code_user)).toEqual(['']);
});

test('if the new user can’t be loaded, the next press loads them instead of creating another account', async () => {
  // Keeps one expected log line out of the test's output; later calls print as usual.
  jest.spyOn(console, 'log').mockReturnValueOnce();
  const { form, type, press, accept } = await openForm({});
  await type({ ...complete, cp: stranger });
  await accept(settings.TERMS_OF_USE_URL);
  // Fails a single time: the account gets created, but loading its user fails.
  services.current.addFault({ service: 'api', path: 'usuario/getuser', status: 500, times: 1 });
  await act(async () => {
    // Both calls come from the same render, so the second can't see a loading state set by the
    // first. One alert and, even after the later press, one created account show that they didn't
    // run twice.
    await Promise.all([form.current.handleRegister(), form.current.handleRegister()]);
  });
  expect(form.current.isLoading).toBe(false);
  expect(alerts()).toEqual(['Erro de conexão']);
  await press();
  expect(store.getState().user.nm).toBe('Lia Prado');
  expect(sent('/usuario/inserir')).toHaveLength(1);
});

// The CPF belongs to a company under another e-mail, which opens the dialog. Ignoring it clears
// the CPF alone.
test("ignoring an old account keeps the other provider's name and e-mail, and isn't asked again", async () => {
  const { form, type } = await openForm({ nm: 'Lia Prado', em: 'lia@exemplo.com' });
  await type({ cp: '217.384.956-55' });
  await waitFor(() => expect(form.current.isOpenEmailCpf).toBe(true));
  await act(async () => form.current.ignoreOldEmail());
  expect(form.current.typed).toMatchObject({ nm: 'Lia Prado', em: 'lia@exemplo.com', cp: '' });
  await type({ cp: '217.384.956-55' });
  // Waits for the second lookup to end, since the dialog would also be closed while it is still
  // running.
  await waitFor(() => expect(form.current.company).not.toBeNull());
  expect(form.current.isOpenEmailCpf).toBe(false);
});

// Two faults make the first press end without a user: the creation succeeds but answers 504, and
// the sign-in that could reveal the account fails once. The second press must find that account
// and open it, with no further alert.
test('an account that was created although its answer was lost is opened, not refused as existing', async () => {
  const { type, press, accept } = await openForm({});
  await type({ ...complete, cp: stranger });
  await accept(settings.TERMS_OF_USE_URL);
  services.current.addFault({ service: 'api', path: 'usuario/inserir', late: true, status: 504, times: 1 });
  services.current.addFault({ service: 'api', path: 'login', status: 503, times: 1 });
  await press();
  expect(alerts()).toEqual([expect.stringContaining('sem conexão')]);
  await press();
  expect(alerts()).toHaveLength(1);
  expect(store.getState().user.nm).toBe('Lia Prado');
});
