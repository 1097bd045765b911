/*
 * Checks the step and colour rules with plain status numbers. Undefined is a result of its own
 * here: it tells the bar to keep its step, as for status 9 on an order without a locker.
 */
import { appTheme } from '../../../components/theme';
import { colorOf, lastStepOf, stepOf } from './stepRules';

test.each([
  [0, 1, 1],
  [28, 1, 1],
  [13, 2, 2],
  [18, 3, 3],
  [9, 4, undefined],
  [7, 5, 4],
  [19, 5, 4],
  [6, undefined, undefined],
])('status %d is step %s of a locker order, %s of a delivery', (status, locker, other) => {
  expect([stepOf(status, true), stepOf(status, false)]).toEqual([locker, other]);
});

test('a bar first shown at a status without a step starts at the furthest earlier step', () => {
  const been = (...ids: number[]) =>
    lastStepOf(
      ids.map(id => ({ id })),
      true,
    );
  // In the first list, 18 gives step 3, and 6 has no step and counts as 1, so the maximum is 3.
  expect([been(1, 2, 18, 6), been(1, 2, 9, 5), been(20)]).toEqual([3, 4, 1]);
});

test('the colour tells what kind of status it is', () => {
  expect([colorOf(13, true), colorOf(13, false)]).toEqual([appTheme.quaternary, appTheme.attention]);
  expect(colorOf(7, false, 'green')).toBe(appTheme.cinnabar);
  expect(colorOf(18, false, 'green')).toBe('green');
});
