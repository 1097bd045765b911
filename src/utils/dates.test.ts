/*
 * Checks the date helpers against a table of results. Each row calls its helper while the table is
 * being built, so a helper that throws stops the whole file instead of failing one row.
 */
import {
  dataExtenso,
  dateInWords,
  formatDate,
  formatDateBarToHyphen,
  formatDateHyphenToBar,
  weekDay,
} from './dates';

test.each([
  [formatDate('2027-05-10'), '10/05/2027'],
  [formatDate('10/05/2027'), '10/05/2027'],
  [formatDateBarToHyphen('10/05/2027'), '2027-05-10'],
  [formatDateBarToHyphen('10052027'), '10052027'],
  [formatDateBarToHyphen(null), null],
  [formatDateHyphenToBar('2027-05-10'), '10/05/2027'],
  [formatDateHyphenToBar(undefined), null],
  [weekDay('2027-05-10T14:00:00'), 'segunda-feira, 10 de maio'],
  // A date without a time is that day in Brazil, not midnight in Greenwich.
  [weekDay('2027-03-01', 'DD [de] MMMM'), '01 de março'],
  [weekDay(''), ''],
  [weekDay(null), ''],
  [dataExtenso('2027-05-10T14:00:00'), '10 de Maio'],
  [dataExtenso('2027-12-01'), '01 de Dezembro'],
  [dataExtenso(''), false],
  [dateInWords('05/03/2023'), '05 de Março de 2023'],
  [dateInWords('2023-03-05'), ''],
])('%p is %p', (shown, expected) => {
  // `toBe` compares strictly, which keeps the results for a missing date apart: null, an empty
  // text or false, depending on the helper.
  expect(shown).toBe(expected);
});
