/*
 * Checks that `deliveryDTO` takes over the visit fees of a saved address only for the visit whose
 * id is given.
 */
import type { SavedAddress } from '../../../types/addresses';
import { deliveryDTO } from './choiceRules';

test('the delivery choice has the fees of a visit only if that exam or vaccine is being booked', () => {
  const place = { id: 1, taxa_exame: 25, pid_exam: 51, taxa_vacina: 20, pid_vaccine: 52 } as SavedAddress;
  const none = { tx_exam: null, pid_exam: null, tx_vaccine: null, pid_vaccine: null };
  expect(deliveryDTO({ isPickUp: false, place })).toMatchObject(none);
  expect(deliveryDTO({ isPickUp: false, place }, 3)).toMatchObject({ ...none, tx_exam: 25, pid_exam: 51 });
  // An exam id of 0 is falsy and counts as no exam, so only the vaccine's fields are filled.
  expect(deliveryDTO({ isPickUp: false, place }, 0, 4)).toMatchObject({
    ...none,
    tx_vaccine: 20,
    pid_vaccine: 52,
  });
});
