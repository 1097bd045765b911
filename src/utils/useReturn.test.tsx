/*
 * Covers data that change behind a screen already shown. The first test alters the local services'
 * state while a list is open and expects the new text after the user's return; the second calls
 * `refresh` of `useLoad` directly and lets each retry fail.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import type { State } from '../../sandbox/state';
import { ExamAppointments } from '../features/bookings/booked/ExamAppointments';
import { CompoundedPartners } from '../features/orders/compounded/CompoundedPartners';
import { UserMyPurchases } from '../features/orders/UserMyPurchases';
import { setItem } from '../platform/keyValueStore';
import { comeBack } from '../testing/comeBack';
import { localServices } from '../testing/localServices';
import { openScreen } from '../testing/openScreen';
import { useLoad } from './useLoad';

const services = localServices();

const cancelBookings = (state: State) => {
  state.healthBookings = [];
};
const raisePrices = ({ quotes }: State) => {
  for (const quote of quotes) quote.order_value = 77.7;
};
/**
 * Goes through the services rather than the passed state, and reads `services.current` only when
 * called, when the test is running.
 */
const sendOrder = () => services.current.changeOrder({ id: 5101, status_id: '18' });

test.each<[string, Parameters<typeof openScreen>[0], string, string, (state: State) => void, string]>([
  ['bookings', ExamAppointments, '101', 'Vitamina D', cancelBookings, 'Agendar exame'],
  ['quotes', CompoundedPartners, '108', 'Orçamentos prontos', raisePrices, 'R$ 77,70'],
  ['orders', UserMyPurchases, '108', 'Aguardando confirmação', sendOrder, 'Pedido a caminho'],
])(
  '%s that have changed are shown when the user comes back',
  async (_, list, userId, before, change, after) => {
    await setItem('@Saluvia: user_id', userId);
    openScreen(list, { params: { id: 5140 } });
    await screen.findByText(before);
    change(services.current.state);
    comeBack();
    await act(() => services.current.settled());
    // The text may occur more than once, which a `getByText` query would reject by throwing.
    expect(screen.queryAllByText(after)).not.toEqual([]);
  },
);

test('what is shown stays if it can’t be updated', async () => {
  jest.useFakeTimers();
  // Only the first load succeeds; each later call is rejected.
  const load = jest.fn().mockResolvedValueOnce('shown').mockRejectedValue(new Error());
  const { result } = renderHook(() => useLoad(load));
  await act(async () => undefined);
  result.current.refresh();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  // One call is the first load. The refresh tries at 0, 2000 and 4000 ms, so the 5000 ms above
  // cover its three tries.
  expect(load).toHaveBeenCalledTimes(4);
  expect(result.current).toMatchObject({ value: 'shown', isLoading: false, hasFailed: false });
  jest.useRealTimers();
});
