/*
 * Runs the validators through one table of check, input and expected result, then tests the two
 * masks on their own. The inputs sit close to the limits of each rule, so a row shows what a check
 * tolerates as well as what it refuses.
 */
import { CPFvalidation } from './cpf';
import { codeMask, maskCpf } from './masks';
import {
  validateCPF,
  validateEmail,
  validBirthDate,
  validName,
  validPhone,
  validTel,
  validTypedCpf,
} from './validators';

/**
 * Months count from 0, so this is 10 March 2026 at 9:00. A birth date is read as midnight:
 * 10/03/2026 passes and 11/03/2026 is too late.
 */
const now = new Date(2026, 2, 10, 9);

// 'Ana ' passes because splitting at the space gives two parts, the second empty. 30/02/2000 rolls
// over to 1 March and no longer matches its day; year 0099 becomes 1999 in `Date` and no longer
// matches its year.
test.each([
  [CPFvalidation, '52998224725', true],
  [CPFvalidation, '52998224735', false],
  [CPFvalidation, '52998224724', false],
  // A remainder of 10 counts as 0.
  [CPFvalidation, '12345678909', true],
  [CPFvalidation, '11111111111', false],
  [CPFvalidation, '5299822472', false],
  [CPFvalidation, '52998a24725', false],
  [CPFvalidation, undefined, false],
  [validateCPF, '529.982.247-25', true],
  [validateCPF, '529.982247-25', true],
  [validateCPF, '529.982.247-24', false],
  [validTypedCpf, '529.982.247-25', true],
  [validTypedCpf, '529982247251', false],
  [validateEmail, ' ana.souza@saluvia.com.br ', true],
  [validateEmail, '"ana souza"@saluvia.com', true],
  [validateEmail, 'ana@[10.0.0.1]', true],
  [validateEmail, 'ana@saluvia', false],
  [validateEmail, 'ana..souza@saluvia.com', false],
  [validateEmail, 'ana souza@saluvia.com', false],
  [validTel, '(11) 98888-7777', true],
  [validTel, '(11) 3333-4444', false],
  [validTel, undefined, true],
  [validName, 'Ana', false],
  [validName, 'Ana ', true],
  [validPhone, '(11) 3333-4444', true],
  [validPhone, '(11) 98888-7777', true],
  [validPhone, '(11) 8888-777', false],
  [(date: string) => validBirthDate(date, now), '10/03/2026', true],
  [(date: string) => validBirthDate(date, now), '11/03/2026', false],
  [(date: string) => validBirthDate(date, now), '30/02/2000', false],
  [(date: string) => validBirthDate(date, now), '29/02/2000', true],
  [(date: string) => validBirthDate(date, now), '01/01/0099', false],
  [(date: string) => validBirthDate(date, now), '1/1/2000', false],
] as [(text?: string) => boolean, string | undefined, boolean][])(
  '%p of %p is %p',
  (check, text, expected) => {
    expect(check(text)).toBe(expected);
  },
);

test('the CPF mask grows with the typing', () => {
  // Each entry after the first continues the previous result with further digits, as a field does
  // that shows its masked text.
  const steps = ['123', '1234', '123.4567', '123.456.7890', '123.456.789-01'].map(maskCpf);
  expect(steps).toEqual(['123', '123.4', '123.456.7', '123.456.789-0', '123.456.789-01']);
  expect(maskCpf('')).toBe(false);
});

test('short activation codes are filled up from the left', () => {
  // Nine characters exceed the length of 8, so nothing is added or cut off.
  expect([codeMask('1234'), codeMask('123456789')]).toEqual(['00001234', '123456789']);
});
