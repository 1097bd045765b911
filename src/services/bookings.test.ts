/*
 * Checks which prices keep an exam among the offers, using a faked reply of the service.
 */
import { localServices } from '../testing/localServices';
import { fetchOffers } from './bookings';

const services = localServices();

test('an exam without a readable price isn’t offered as free', async () => {
  // '0.00' stays as 0, while null, '' and 'consulte' become NaN, which fails `>= 0`.
  const prices = ['100.00', '1.180,50', 64.9, '0.00', null, '', 'consulte', undefined];
  const exams = prices.map((vl_exam, id) => ({ exam_configuration_id: id, vl_exam }));
  const path = 'partner/exams-schedule';
  services.current.addFault({ service: 'apiv2', path, body: { success: true, data: { exams } } });
  const { list } = await fetchOffers('exam', 1, {});
  expect(list.map(({ price }) => price)).toEqual([100, 1180.5, 64.9, 0]);
});
