import { readAmount } from './amounts';
import { formatMoney } from './formatMoney';

/** The digits in the form 999.999.999-99, as far as they go; false when there is no text. */
export const maskCpf = (text?: string | null) =>
  text
    ? text
        .replace(/\D/g, '')
        .replace(/(\d{3})(\d)/, '$1.$2')
        .replace(/(\d{3})(\d)/, '$1.$2')
        .replace(/(\d{3})(\d{1,2})$/, '$1-$2')
    : false;

/** Activation codes are typed without their leading zeros. */
export const codeMask = (code: string, length = 8, fill = '0') =>
  fill.repeat(Math.max(0, length - code.length)) + code;

const mostDigits = 9;

/** What a money field shows after a change: its digits are cents. */
export function typeMoney(text: string): string {
  const cents = Number(text.replace(/\D/g, '').slice(0, mostDigits));
  return cents ? formatMoney(cents / 100) : '';
}

/** The amount of a money field; nothing typed is 0. */
export const readMoney = (text: string) => readAmount(text.replace('R$ ', ''));
