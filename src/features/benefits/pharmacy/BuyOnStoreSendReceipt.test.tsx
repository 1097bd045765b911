/*
 * Checks when a second invoice may replace the first, if the first try got an error response but
 * was stored nevertheless. The mocked `ReadRecept` only captures its props, through which the test
 * picks an invoice and sends it as a user would.
 */
import { act } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { ReadRecept } from '../receipt/ReadRecept';
import { BuyOnStoreSendReceipt } from './BuyOnStoreSendReceipt';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/files', () => ({ readBase64: async (address: string) => btoa(address) }));
let reader: ComponentProps<typeof ReadRecept>;
jest.mock('../receipt/ReadRecept', () => ({
  ReadRecept: (props: typeof reader) => {
    reader = props;
    return null;
  },
}));

const services = localServices();
/**
 * The steps need an `act` each: `onGetReceipt` does nothing until a render has given it the chosen
 * invoice.
 */
const sendInvoice = async (id: string) => {
  openScreen(BuyOnStoreSendReceipt, { others: ['SubsidyMain'], params: { id: 6108 } });
  await act(async () => reader.onChange({ id }));
  await act(async () => reader.onGetReceipt());
  await act(() => services.current.settled());
};

test.each([
  ['isn’t replaced by the next try', undefined, 1],
  ['is replaced by the next try if it was refused', 9, 2],
])('an invoice that is stored just after an error response %s', async (_, status, sent) => {
  await setItem('@Saluvia: user_id', '112');
  const path = 'store/refund-request';
  services.current.addFault({ service: 'drugstore', path, method: 'PUT', afterMs: 30, times: 1 });
  await sendInvoice('nota');
  expect(showAlert).toHaveBeenLastCalledWith('Erro ao enviar nota fiscal', 'Erro ao enviar nota fiscal');

  const request = services.current.state.refunds.find(({ id }) => id === 6108);
  // The fault answers with an error first and stores the invoice 30 ms later, so the second try
  // must wait for that.
  await until(() => request?.status === 1);
  // With status 1 the stored invoice blocks another PUT; status 9 allows one, which makes two in
  // all.
  if (request && status) request.status = status;
  await sendInvoice('outra nota');
  expect(services.current.requests.filter(({ method }) => method === 'PUT')).toHaveLength(sent);
  expect(request?.status).toBe(1);
});
