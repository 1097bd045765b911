/*
 * Checks `isConflict` with a table of current and new places and the answer expected for each
 * pair, without store or services.
 */
import type { DeliveryChoice } from '../../types/delivery';
import { isConflict } from './cartQuestion';

const home: DeliveryChoice = { address_id: 1, pid: 5, uf: 'SP' };
const office: DeliveryChoice = { type: 'pickUp', id: 1, pid: 5, uf: 'SP' };

// Only `pid` and `uf` decide. The ids are not compared, so id 1 in RJ conflicts with `home`
// although its `address_id` is 1. A null `pid` conflicts even with another null one, because two
// missing partners don't count as the same partner.
test.each([
  ['without a current place', null, { id: 2, pid: 7, uf: 'RJ' }, false],
  ['same partner and state', home, { id: 2, pid: 5, uf: 'SP' }, false],
  ['same partner, another state', home, { id: 2, pid: 5, uf: 'RJ' }, true],
  ['another partner, same state', home, { id: 2, pid: 7, uf: 'SP' }, true],
  ['the same address, moved to another state', home, { id: 1, pid: 5, uf: 'RJ' }, true],
  ['the same address, now of another partner', home, { id: 1, pid: 7, uf: 'SP' }, true],
  ['a place without a pharmacy', home, { id: 2, pid: null, uf: 'SP' }, true],
  [
    'from one place without a pharmacy to another',
    { ...home, pid: null },
    { id: 2, pid: null, uf: 'SP' },
    true,
  ],
  ['pick-up points of one partner and state', office, { id: 2, pid: 5, uf: 'SP' }, false],
  ['pick-up points in two states', office, { id: 1, pid: 5, uf: 'RJ' }, true],
])('the new place conflicts with the cart: %s', (_, current, place, expected) => {
  expect(isConflict(current, place)).toBe(expected);
});
