/*
 * Checks when a pet is reported as having no plan after an exchange was noted. Each list passed in
 * stands for the plans the service currently shows.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { ClubSignature } from '../../types/club';
import { findPetsWithoutPlan, forgetExchange, noteExchange } from './petsWithoutPlan';

const plans = (...pets: [id: number, petName: string][]) =>
  pets.map(([id, petName]) => ({ id, petName }) as ClubSignature);
const mia = [5, 'Mia'] as [number, string];

beforeEach(() => AsyncStorage.clear());

test.each([
  ['the old plan is still listed', plans([1, 'Rex'], mia), [], ['Rex']],
  ['neither is listed', plans(mia), ['Rex'], ['Rex']],
  ['the new one is listed', plans([2, 'rex '], mia), [], []],
])(
  'after an exchange has begun and %s, only a pet without any plan is named',
  async (_, signed, told, toldOnceNoneIsLeft) => {
    await noteExchange(1, 'Rex');
    expect(await findPetsWithoutPlan(signed)).toEqual(told);
    // Shows whether the first lookup ended the notice. Plan 2 differs from the noted plan 1 and
    // ends it, whereas plan 1 itself leaves it in place.
    expect(await findPetsWithoutPlan(plans(mia))).toEqual(toldOnceNoneIsLeft);
    await forgetExchange(1);
    expect(await findPetsWithoutPlan([])).toEqual([]);
  },
);

test('a pet without a plan is named for a week', async () => {
  await noteExchange(1, 'Rex');
  const day = 86_400_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * day);
  expect(await findPetsWithoutPlan([])).toEqual(['Rex']);
  // `Date.now()` is already mocked here, so 2 days are added to the 6: day 8 is past the limit of
  // 7.
  clock.mockReturnValue(Date.now() + 2 * day);
  expect(await findPetsWithoutPlan([])).toEqual([]);
  clock.mockRestore();
});
