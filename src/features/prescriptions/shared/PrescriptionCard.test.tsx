/*
 * Runs the prescription card against the real store and local services, from attaching files to
 * what ends up in the cart or on the order. Only the device's parts are replaced: alerts, the file
 * picker, file reading and the header. The tests share one store, so each begins with a fresh
 * cart, and they judge by requests, alerts and stored state. Several inject a fault or a delay
 * into the services to check what survives a failed send or a page closed too early.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { REHYDRATE } from 'redux-persist';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { checkSignature } from '../../../services/prescriptions';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { localServices } from '../../../testing/localServices';
import { PrescriptionCard } from './PrescriptionCard';

jest.mock('../../../platform/alert');
// Keeps the real signature check as the default, so that a single test can override one answer and
// the rest still reach the local services.
jest.mock('../../../services/prescriptions', () => {
  const services = jest.requireActual('../../../services/prescriptions');
  return { ...services, checkSignature: jest.fn(services.checkSignature) };
});
// The header needs a navigator, which these tests don't have.
jest.mock('../../../components/headers/AppHeader', () => ({ AppHeader: () => null }));
/**
 * Jest moves mock factories above the imports and lets them use outer variables only if their
 * names start with `mock`. The inner arrow function reads the variable when a file is picked,
 * after it has been set.
 */
const mockPick = jest.fn();
jest.mock('../../../platform/pickFiles', () => ({ pickPdfs: () => mockPick() }));
// Gives each file the same size and content, so that the tests tell files apart by name alone.
jest.mock('../../../platform/files', () => ({
  fileSize: async () => 2000,
  readBase64: async () => 'cGRm',
}));

const services = localServices();
/**
 * Counts what really went out by method and path; an empty list proves that a step wasn't reached.
 */
const sent = (method: string, path: string) =>
  services.current.requests.filter(request => request.method === method && request.path === path);
/**
 * The message is the second argument of `showAlert`, after the title.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([, message]) => message);

/**
 * Complete data, with the birth date in the services' format, so that a test that spreads it isn't
 * stopped by a missing field.
 */
const buyer = {
  ds_buyer_name: 'Marina Campos Rocha',
  ds_buyer_personal_id: '728.461.935-09',
  ds_buyer_identity: '12.345.678-9',
  ds_buyer_identity_issuer: 'DETRAN',
  ds_buyer_uf_orgao_expedidor: 'RJ',
  ds_buyer_phone: '(21) 98111-2233',
  ds_buyer_address: 'Rua das Laranjeiras, 10',
  ds_buyer_birth_date: '1988-04-12',
};

const show = (props: React.ComponentProps<typeof PrescriptionCard>) =>
  render(<PrescriptionCard {...props} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

/**
 * Queues the result of exactly one pick, then waits until the first file is drawn. With several
 * names, the others aren't waited for.
 */
async function attach(...names: string[]) {
  mockPick.mockResolvedValueOnce(names.map(name => ({ address: `blob:${name}`, name })));
  await act(async () => fireEvent.press(screen.getByText(/Anexar/)));
  await screen.findByText(names[0]);
}
const send = () => fireEvent.press(screen.getByText('Enviar receita(s)'));

// Alerts and the cart would otherwise carry over from the test before. The old cart is erased
// before the new one is set, so that no prescriptions remain.
beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  await setItem('@Saluvia: user_id', '104');
  store.dispatch(CartActions.eraseCard());
  store.dispatch(CartActions.setCart({ cart: [{ id: 1, ia: 1052, nm: 'Azitromicina', qtd: 1, vl: 24.5 }] }));
});

// Goes through three sends: one refused because a rejected file remains, one that fails on the
// way, and one that succeeds. The old files may be deleted only in the last.
test('an order keeps its prescriptions and its status until it has the new ones', async () => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  const goBackToInitialStatus = jest.fn(async () => undefined);
  const refreshing = jest.fn();
  show({
    requestId: 5010,
    order: { id: 5010, ...buyer },
    isPrescriptionProblem: true,
    goBackToInitialStatus,
    refreshing,
  });
  fireEvent.press(await screen.findByLabelText('Receitas: 2 arquivos'));
  await screen.findByText('A receita está vencida.');
  // Replaces just one of the two rejected files, which is why the first send is refused.
  await attach('nova.pdf');
  send();
  await waitFor(() => expect(alerts()).toContain('Você ainda possui receitas inválidas!'));

  await attach('outra.pdf');
  // Fails a single request, so that the same files can be sent again afterwards.
  services.current.addFault({ service: 'scq', path: 'prescription', times: 1 });
  send();
  await screen.findByText('Salu Informa');
  expect(sent('DELETE', '/prescriptions/exclude-prescription')).toEqual([]);
  expect(goBackToInitialStatus).not.toHaveBeenCalled();
  // The attached file must survive the failure, or the user would have to pick it again.
  expect(screen.getByText('nova.pdf')).toBeTruthy();

  fireEvent.press(screen.getByText('Ok, entendi'));
  send();
  await waitFor(() => expect(refreshing).toHaveBeenCalled());
  expect(goBackToInitialStatus).toHaveBeenCalledTimes(1);
  // A file that was already added in the first try isn't added twice.
  const onOrder = services.current.state.prescriptions.filter(({ request_id }) => request_id === 5010);
  expect(onOrder).toHaveLength(2);
  expect(onOrder.map(({ id }) => id)).not.toContain(601);
  // Two new files and two uploads over both tries: the repeated send uses the addresses it already
  // has.
  expect(sent('POST', '/upload-file')).toHaveLength(2);
});

test('an unsigned PDF is refused with a reason, and the cart gets no new files until it is replaced', async () => {
  store.dispatch(
    CartActions.setPrescriptions({ list: [{ id: 'blob:old', urlS3: 'https://s3/old' }], ...buyer }),
  );
  show({});
  fireEvent.press(screen.getByLabelText('Receitas: 1 arquivo'));
  fireEvent.press(screen.getByText('Digital'));
  await attach('sem-assinatura.pdf');
  send();
  await screen.findByText('Assinatura digital inválida.');
  // Still just the old file: a refused PDF stays on the page and doesn't reach the cart.
  expect(store.getState().cart.prescriptions?.list).toHaveLength(1);

  await attach('receita.pdf');
  send();
  // The cart holds two files, not three, because the signed PDF took the place of the refused one.
  await waitFor(() =>
    expect(store.getState().cart.prescriptions).toMatchObject({
      ds_buyer_birth_date: '1988-04-12',
      list: [
        { urlS3: 'https://s3/old' },
        { name: 'receita.pdf', urlS3: expect.stringContaining('.pdf'), st_digital_pdf: 1 },
      ],
    }),
  );
});

test('if the signature check takes too long, the user can go on without it', async () => {
  show({ showPrescriptionBuyerForm: false });
  fireEvent.press(screen.getByLabelText('Anexar receitas'));
  fireEvent.press(screen.getByText('Digital'));
  await attach('lenta.pdf', 'sem-assinatura.pdf');
  // Applies to the first check only. The second file has the name that the test above shows being
  // refused, yet both get into the cart.
  jest.mocked(checkSignature).mockResolvedValueOnce('late');
  send();
  await waitFor(() => expect(store.getState().cart.prescriptions?.list).toHaveLength(2));
});

// Both cases close the page while the upload is still running; the table adds the fault and the
// alerts expected for it.
test.each([
  ['sending succeeds without an alert', {}, []],
  [
    'failed sending shows an alert',
    { status: 500 },
    [expect.stringContaining('Não foi possível enviar a sua receita')],
  ],
])('after the page was closed: %s', async (_, fault, told) => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  // The delay keeps the upload open long enough for the page to close first. Without a `status`
  // the request is merely slow.
  services.current.addFault({ service: 'salu', path: 'upload-file', delayMs: 100, ...fault });
  show({ showPrescriptionBuyerForm: false });
  fireEvent.press(screen.getByLabelText('Anexar receitas'));
  fireEvent.press(screen.getByText('Digital'));
  await attach('receita.pdf');
  send();
  // The event climbs from the text to the modal around it, which handles the close request.
  fireEvent(screen.getByText('receita.pdf'), 'requestClose');
  await waitFor(() => expect(sent('POST', '/upload-file')).toHaveLength(1));
  // One wait serves both cases: after success the cart's list has one file, and after a failure
  // there is no list, so the single alert is counted instead.
  await waitFor(() => expect(store.getState().cart.prescriptions?.list ?? alerts()).toHaveLength(1));
  expect(alerts()).toEqual(told);
  log.mockRestore();
});

test('a file that is being sent while another tab ends the purchase doesn’t get into the next cart by itself', async () => {
  services.current.addFault({ service: 'salu', path: 'upload-file', delayMs: 100 });
  const { unmount } = show({ showPrescriptionBuyerForm: false });
  fireEvent.press(screen.getByLabelText('Anexar receitas'));
  fireEvent.press(screen.getByText('Digital'));
  await attach('receita.pdf');
  send();
  // Merges the other tab's empty cart; the cart's screen then closes.
  await act(async () => {
    // Acts as the merge of a state that another tab has saved, here with an empty cart and no
    // prescriptions.
    store.dispatch({ type: REHYDRATE, key: 'saluvia', payload: { cart: { cart: [], prescriptions: null } } });
  });
  unmount();
  // Gives undefined while there is no draft, so the wait below needs a draft whose files all have
  // a stored address, which means that the upload has ended.
  const isStored = () => store.getState().prescriptionDrafts.cart?.list.every(({ urlS3 }) => urlS3);
  await waitFor(() => expect(isStored()).toBe(true));
  // Without this wait, the check below could pass merely because it ran too early.
  await act(() => services.current.settled());
  expect(store.getState().cart.prescriptions).toBeNull();
});

test('a file of the cart that was never stored is removed with an alert', async () => {
  store.dispatch(
    CartActions.setPrescriptions({
      list: [{ id: 'blob:dead' }, { id: 'blob:old', urlS3: 'https://s3/old' }],
    }),
  );
  show({});
  // The file without a stored address goes, with one alert, while its stored neighbour stays.
  await waitFor(() => expect(alerts()).toEqual([expect.stringContaining('anexe a receita novamente')]));
  expect(store.getState().cart.prescriptions?.list).toMatchObject([{ urlS3: 'https://s3/old' }]);
});

test('a file that was deleted from the cart isn’t ordered, however the page is left', async () => {
  store.dispatch(
    CartActions.setPrescriptions({ list: [{ id: 'blob:old', urlS3: 'https://s3/old' }], ...buyer }),
  );
  show({});
  fireEvent.press(screen.getByLabelText('Receitas: 1 arquivo'));
  fireEvent.press(await screen.findByLabelText('Apagar arquivo'));
  // The alert is mocked and shows no buttons, so the test takes them from the third argument and
  // presses one itself.
  const answers = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => answers?.find(({ text }) => text === 'Apagar')?.onPress?.());
  // Leaves without sending; the deletion must reach the cart all the same.
  await act(async () => fireEvent(screen.getByText('Enviar receita(s)'), 'requestClose'));
  // The buyer's data stays for the next file.
  expect(store.getState().cart.prescriptions).toEqual({ list: [], ...buyer });
});

test('a buyer corrected after the send is ordered, but not one with a name or half a CPF missing', async () => {
  const sentFile = { id: 'blob:old', urlS3: 'https://s3/old' };
  store.dispatch(CartActions.setPrescriptions({ list: [sentFile], ...buyer }));
  show({});
  // The first round is complete and gets stored. The other two lack the name or part of the CPF,
  // so the cart keeps 'Marina Rocha' in each round. In the last, the valid name 'Marina' isn't
  // taken either: the data is stored as a whole or not at all.
  for (const [name, cpf] of [
    ['Marina Rocha', '728.461.935-09'],
    ['', '728.461.935-09'],
    ['Marina', '728.4'],
  ]) {
    fireEvent.press(screen.getByLabelText('Receitas: 1 arquivo'));
    fireEvent.changeText(screen.getByPlaceholderText('Nome completo'), name);
    fireEvent.changeText(screen.getByPlaceholderText('999.999.999-99'), cpf);
    await act(async () => fireEvent(screen.getByText('Enviar receita(s)'), 'requestClose'));
    expect(store.getState().cart.prescriptions).toEqual({
      list: [sentFile],
      ...buyer,
      ds_buyer_name: 'Marina Rocha',
    });
  }
});

// The draft lives in the store and not in the component, so it outlasts unmounting, but it belongs
// to one cart and must end with it.
test('a file that was attached, but not sent, stays in this cart, but not in the next one', async () => {
  const { unmount } = show({});
  fireEvent.press(screen.getByLabelText('Anexar receitas'));
  fireEvent.press(screen.getByText('Digital'));
  await attach('receita.pdf');
  unmount();

  const second = show({});
  fireEvent.press(screen.getByLabelText('Anexar receitas'));
  expect(screen.getByText('receita.pdf')).toBeTruthy();
  second.unmount();

  // Starts the next cart by erasing this one, with no card mounted.
  store.dispatch(CartActions.eraseCard());
  show({});
  fireEvent.press(screen.getByLabelText('Anexar receitas'));
  // Gives late work the time to bring the file back before its absence is checked.
  await act(() => services.current.settled());
  expect(screen.queryByText('receita.pdf')).toBeNull();
});

test('an old file stays on the order unless the order lists the new one', async () => {
  show({ requestId: 5129, order: { id: 5129, ...buyer }, isPrescriptionProblem: true });
  fireEvent.press(await screen.findByLabelText('Receitas: 1 arquivo'));
  await screen.findByText('A receita está vencida.');
  fireEvent.press(screen.getByText('Digital'));
  await attach('nova.pdf');
  // Answers with a page of HTML where a list of files is expected, and without a limit on how
  // often. The order then can't be shown to list the new file, so the old one must not be deleted.
  services.current.addFault({ service: 'scq', path: 'prescription', body: '<html>Entre na rede</html>' });
  send();
  await screen.findByText('Salu Informa');
  expect(sent('DELETE', '/prescriptions/exclude-prescription')).toEqual([]);
  expect(screen.getByText('nova.pdf')).toBeTruthy();
});
