/*
 * Checks the dosing rules without rendering the form: the times of the doses, when the form can be
 * confirmed, when a time is called invalid, and what is saved for continuous use. The later tests
 * start from one complete form and change a few fields.
 */
import { type DosingForm, doseTimes, emptyForm, isComplete, isInvalidTime, toSchedule } from './dosingRules';

// In the third case 21 % 12 = 9, so the day begins at 09:05 and 21:05 follows. The empty results
// come from an hour above 23, a minute above 59, a time of four characters and an interval not
// chosen.
test.each([
  ['08:30', 8, ['00:30:00', '08:30:00', '16:30:00']],
  ['00:00', 24, ['00:00:00']],
  ['21:05', 12, ['09:05:00', '21:05:00']],
  ['07:00', 6, ['01:00:00', '07:00:00', '13:00:00', '19:00:00']],
  ['24:00', 8, []],
  ['12:60', 8, []],
  ['08:3', 8, []],
  ['08:30', undefined, []],
])('the times of a day’s doses, with one at %s and every %s hours', (firstHour, interval, expected) => {
  expect(doseTimes({ firstHour, interval })).toEqual(expected);
});

/**
 * Complete as it stands, so a refusal below is due to the changed fields. 23:59 is the last time
 * of day that is accepted.
 */
const form: DosingForm = {
  ...emptyForm,
  hasTreatment: false,
  isContinuous: false,
  numberDays: '3',
  interval: 2,
  firstHour: '23:59',
};

// "0" is accepted because the rule only asks that the number of days isn't empty.
test.each<[string, Partial<DosingForm>, boolean]>([
  ['all given', {}, true],
  ['zero days', { numberDays: '0' }, true],
  ['no answer about a treatment', { hasTreatment: undefined }, false],
  ['a treatment without a name', { hasTreatment: true }, false],
  ['no answer about continuous use', { isContinuous: undefined }, false],
  ['no number of days', { numberDays: '' }, false],
  ['continuous use', { isContinuous: true, numberDays: '' }, true],
  ['no weekday', { days: [0, 0, 0, 0, 0, 0, 0] }, false],
  ['no such time', { firstHour: '24:00' }, false],
])('can be confirmed with %s: %s', (_, change, expected) => {
  // The change is spread last, so an explicit undefined takes back an answer of the base form.
  expect(isComplete({ ...form, ...change })).toBe(expected);
});

test('an invalid time is reported only once it is complete and an interval is chosen', () => {
  expect(isInvalidTime({ ...form, firstHour: '24:00' })).toBe(true);
  expect(isInvalidTime({ ...form, firstHour: '24:00', interval: undefined })).toBe(false);
  // Two characters count as still being typed.
  expect(isInvalidTime({ ...form, firstHour: '24' })).toBe(false);
});

test('continuous use has no number of days, even if one was typed', () => {
  expect(toSchedule({ nm: 'AAS' }, { ...form, isContinuous: true })).toMatchObject({
    continuous_use: 1,
    number_days: null,
    first_dosing_schedule: '23:59:00',
    use_sunday: 1,
  });
});
