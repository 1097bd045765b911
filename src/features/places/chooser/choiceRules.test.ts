import type { SavedAddress } from '../../../types/addresses';
import type { DeliveryChoice } from '../../../types/delivery';
import { deliveryDTO, isConflict } from './choiceRules';

const home: DeliveryChoice = { address_id: 1, pid: 5, uf: 'SP' };
const office: DeliveryChoice = { type: 'pickUp', id: 1, pid: 5, uf: 'SP' };

test.each([
  ['without a current place', null, { id: 2, pid: 7, uf: 'RJ' }, false],
  ['same partner and state', home, { id: 2, pid: 5, uf: 'SP' }, false],
  ['same partner, another state', home, { id: 2, pid: 5, uf: 'RJ' }, true],
  ['another partner, same state', home, { id: 2, pid: 7, uf: 'SP' }, true],
  ['the same address, moved to another state', home, { id: 1, pid: 5, uf: 'RJ' }, false],
  ['the same address, now of another partner', home, { id: 1, pid: 7, uf: 'SP' }, true],
  ['a place that nobody serves', home, { id: 2, pid: null, uf: 'SP' }, true],
  ['from one unserved place to another', { ...home, pid: null }, { id: 2, pid: null, uf: 'SP' }, true],
  ['pick-up points of one partner and state', office, { id: 2, pid: 5, uf: 'SP' }, false],
  ['pick-up points in two states', office, { id: 1, pid: 5, uf: 'RJ' }, true],
])('conflict with the cart: %s', (_, current, place, expected) => {
  expect(isConflict(current, place)).toBe(expected);
});

test('an address carries the fees of a visit only when one is being booked', () => {
  const place = { id: 1, taxa_exame: 25, pid_exam: 51, taxa_vacina: 20, pid_vaccine: 52 } as SavedAddress;
  const none = { tx_exam: null, pid_exam: null, tx_vaccine: null, pid_vaccine: null };
  expect(deliveryDTO({ isPickUp: false, place })).toMatchObject(none);
  expect(deliveryDTO({ isPickUp: false, place }, 3)).toMatchObject({ ...none, tx_exam: 25, pid_exam: 51 });
  expect(deliveryDTO({ isPickUp: false, place }, 0, 4)).toMatchObject({
    ...none,
    tx_vaccine: 20,
    pid_vaccine: 52,
  });
});
