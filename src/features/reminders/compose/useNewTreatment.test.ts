/*
 * Plays through a correction: confirm a medicine, store the reviewed treatment, come back to the
 * form, and confirm with another hour. The storage key is the one the hook reads, so the test can
 * stand in for the review screen.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { getItem, setItem } from '../../../platform/keyValueStore';
import type { MedicineSchedule } from '../../../types/treatments';
import { useNewTreatment } from './useNewTreatment';

/**
 * Keeps the hook's focus effect, so that the test can trigger a return to the screen. Jest lets a
 * mock factory use outer variables only if their names begin with "mock".
 */
let mockFocus: () => void;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => {
    mockFocus = effect;
    // The hook passes a memoised callback, so this runs on mount and not after each render.
    mockEffect(effect, [effect]);
  },
}));

const store = (treatment: object) => setItem('@Saluvia: current_treatment', JSON.stringify(treatment));

test('a medicine corrected after the review is in its treatment once, with the new hour', async () => {
  const first = { medicine_name: 'Losartana' } as MedicineSchedule;
  const composed = { treatment_name: 'Pressão', medicines: [first] };
  await store(composed);
  const push = jest.fn();
  const navigation = { push, isFocused: () => true } as never;
  const { result } = renderHook(() => useNewTreatment({ nm: 'Atenolol' }, navigation));
  // Confirming before the stored treatment is read would start a new one without Losartana.
  await waitFor(() => expect(result.current.treatment).toBeDefined());

  const reviewAt = async (firstHour: string) => {
    await act(async () => result.current.change({ interval: 24, firstHour }));
    // `confirm` is read after the change has rendered, because an earlier one would still hold the
    // old form.
    await act(result.current.confirm);
    return push.mock.lastCall[1].treatment;
  };
  // "Adicionar medicamento" stores the reviewed treatment. Then the user goes back to this form.
  await store(await reviewAt('08:00'));
  // The stored treatment now includes Atenolol at 08:00; focus must put back the one without it.
  await act(async () => mockFocus());
  // A form for another medicine, chosen in place of this one, begins with this.
  expect(JSON.parse((await getItem('@Saluvia: current_treatment')) ?? '')).toEqual(composed);
  expect((await reviewAt('09:30')).medicines).toEqual([
    first,
    expect.objectContaining({ medicine_name: 'Atenolol', arr_hours_range: ['09:30:00'] }),
  ]);
});
