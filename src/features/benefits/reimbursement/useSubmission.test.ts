/*
 * Runs the submission hook against local services, and checks both the requests that reach them
 * and the alert that the user sees. The hook is mounted in a screen that draws nothing, and the
 * function returned by openForm stands for a press of its button. Faults are queued before the
 * press, so that they hit the calls which the press causes.
 */
import { act } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { pixKeyTypes } from './payoutRules';
import { useSubmission } from './useSubmission';

const services = localServices();

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
// No real files are needed: the content of a file is just its address in Base64, so ids such as
// 'nota' are enough.
jest.mock('../../../platform/files', () => ({ readBase64: async (address: string) => btoa(address) }));

/**
 * The files 'foto' and 'rg' have no type, which makes them images: they are expected with type 2
 * and a jpg address.
 */
const request = {
  employee: { employee_id: 7912, user_name: 'Olívia', user_id: null },
  invoice: { id: 'nota', type: 'pdf' as const },
  prescriptions: [{ id: 'receita', type: 'pdf' as const }, { id: 'foto' }],
  documents: [{ id: 'rg' }],
  userData: {
    bank_client_name: 'Beatriz',
    bank_name: 'Banco Azul',
    pix_key: '(11) 98999-0011',
    pix_key_type: pixKeyTypes[2],
  },
};

const sent = (path: string) => services.current.requests.filter(each => each.path === path);
const asked = () => sent('/store/refund-request').map(({ body }) => body as Record<string, unknown>);
/**
 * The second argument of showAlert is the message; the third, read further down, holds the
 * buttons.
 */
const lastAlert = () => jest.mocked(showAlert).mock.lastCall?.[1];

/** Opens the form and returns a function that presses its button. */
const openForm = (fields = {}) => {
  // Replaced at each render, so that a second press calls the handler of the latest render, as a
  // real button would.
  let submit: () => unknown = () => undefined;
  openScreen(
    () => {
      submit = useSubmission({ ...request, ...fields }).handleSubmit;
      return null;
    },
    { others: ['SubsidyMain'] },
  );
  // Waits for the whole submission inside act, so that its state updates are done before a test
  // looks at the result.
  return () => act(async () => void (await submit()));
};

beforeEach(async () => {
  // Without this, lastAlert could return an alert of the previous test.
  jest.clearAllMocks();
  await setItem('@Saluvia: user_id', '112');
});

test('a request is sent with all its files, and then the wallet opens', async () => {
  await openForm()();
  expect(asked()).toEqual([
    {
      user_id: '112',
      recipient_user_id: null,
      recipient_employee_id: 7912,
      receipt_url: expect.stringMatching(/request-refunds\/invoice-.*pdf$/),
      receipt_type: 1,
      prescriptions_urls: expect.any(String),
      document_url: expect.stringMatching(/request-refund\/documents-.*jpg$/),
      document_type: 2,
      bank_client_name: 'Beatriz',
      bank_name: 'Banco Azul',
      pix_key: '11 989990011',
      pix_key_type: 3,
    },
  ]);
  // The addresses of the prescriptions travel as JSON text inside the body, so they are parsed
  // before they are compared.
  expect(JSON.parse(asked()[0].prescriptions_urls as string)).toEqual([
    { url: expect.stringMatching(/pdf$/), type: 1 },
    { url: expect.stringMatching(/jpg$/), type: 2 },
  ]);
  expect(lastAlert()).toMatch(/^Reembolso solicitado com sucesso/);
});

test('if a file can’t be stored, no request is sent, and the next try uploads only that file', async () => {
  // Only one of the four uploads fails. The first press makes four uploads and the second repeats
  // the failed one, which gives the five counted below.
  services.current.addFault({ service: 'salu', path: '/upload-file', times: 1 });
  const submit = openForm();
  await submit();
  expect(asked()).toEqual([]);
  expect(lastAlert()).toMatch(/^Ocorreu um erro ao enviar seus dados/);

  await submit();
  expect(sent('/upload-file')).toHaveLength(5);
  expect(asked()).toHaveLength(1);
});

test('a request whose response is lost is found, not sent again', async () => {
  // The service records the request, but its response never arrives in time. The hook must then
  // find it in the list of requests and report success.
  services.current.addFault({ service: 'drugstore', path: 'store/refund-request', late: true, times: 1 });
  await openForm()();
  expect(asked()).toHaveLength(1);
  expect(lastAlert()).toMatch(/^Reembolso solicitado com sucesso/);
});

test('after a request without a response, a different one is sent once the user confirms that it is different', async () => {
  services.current.addFault({ service: 'drugstore', path: 'store/refund-request', late: true, times: 1 });
  // The list of requests loads before the new request is sent, and fails to load afterwards.
  services.current.addFault({ service: 'drugstore', path: 'store/refund-requests', delayMs: 1, times: 1 });
  // With this second fault the list can't show whether the request arrived, so its outcome stays
  // unknown.
  services.current.addFault({ service: 'drugstore', path: 'store/refund-requests', times: 1 });
  await openForm()();
  expect(lastAlert()).toMatch(/ainda não sabemos/);
  // Another key makes this a different request from the one in doubt, so the user is asked first
  // and the count of sent requests stays at one.
  await openForm({ userData: { ...request.userData, pix_key: '(11) 97777-0022' } })();
  expect(lastAlert()).toMatch(/com os dados que você informou naquela vez/);
  expect(asked().map(({ pix_key }) => pix_key)).toEqual(['11 989990011']);

  // The first button of the alert sends the new request. Its handler isn't awaited here, hence the
  // wait for the second request.
  const [send] = jest.mocked(showAlert).mock.lastCall?.[2] ?? [];
  await act(async () => send.onPress?.());
  await until(() => asked().length === 2);
  expect(asked()[1].pix_key).toBe('11 977770022');
});

test('the error report of a refusal contains neither the key, nor the bank, nor the files', async () => {
  services.current.addFault({
    service: 'drugstore',
    path: 'store/refund-request',
    body: { success: false, message: { description: 'Nota fiscal repetida.' } },
  });
  await openForm()();
  // The s flag lets the dot match the line breaks that separate the fixed text from the reason
  // given by the service.
  expect(lastAlert()).toMatch(/^Ocorreu um erro ao enviar o pedido de reembolso.*Nota fiscal repetida\.$/s);
  const reports = () => services.current.requests.filter(({ body }) => body?.errorName);
  // The report travels separately from the alert, so it may arrive later.
  await until(() => reports().length);
  expect(JSON.stringify(reports())).not.toMatch(/98999|Banco Azul|upload/);
});

test('an invalid key is never sent', async () => {
  await openForm({ userData: { ...request.userData, pix_key: '(11) 9899' } })();
  expect(lastAlert()).toBe('Chave pix inválida');
  // The key is checked before anything else, so not even a file is uploaded.
  expect(services.current.requests).toEqual([]);
});
