/*
 * Runs bookOnce against local test services to check that tries for different patients are kept
 * apart. Ana's first booking fails, Bia's goes through, and Ana's second must still be sent.
 */
import { setItem } from '../../../platform/keyValueStore';
import { cancelAllNotifications } from '../../../platform/localNotifications';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { bookOnce } from './bookOnce';

const services = localServices();
// Their timers would keep the process.
afterAll(cancelAllNotifications);

test('a booking for somebody else doesn’t stand for the one that failed', async () => {
  store.dispatch(UserActions.setUser({ id: 101 }));
  await setItem('@Saluvia: user_id', '101');
  // Only the patient differs between calls, so the tries are kept under "101/vaccine/6/Ana" and
  // "101/vaccine/6/Bia".
  const book = (nm_patient: string) =>
    bookOnce({
      kind: 'vaccine',
      offerId: 6,
      request: {
        dt_time: `${new Date(Date.now() + 2 * 86_400_000).toISOString().slice(0, 10)} 08:00:00`,
        value: 100,
        coupon_id: 0,
        discount_value: 0,
        payment_hash: 'card-101-1',
        total_installment: 0,
        value_installment_fee: null,
        perc_installment_fee: 0,
        nm_patient,
      },
    });
  const path = 'partner-v2/vaccine-schedule-appointment';
  // One fault only: Ana's first request uses it up, and the later ones get through.
  services.current.addFault({ service: 'apiv2', path, method: 'POST', times: 1 });
  await expect(book('Ana')).rejects.toThrow();
  await expect(book('Bia')).resolves.toBe('done');
  await expect(book('Ana')).resolves.toBe('done');
  const patients = services.current.state.healthBookings.map(({ patient }) => patient);
  // Order doesn't matter, and other bookings may be in the list too.
  expect(patients).toEqual(expect.arrayContaining(['Ana', 'Bia']));
});
