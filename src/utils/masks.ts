import { readAmount } from './amounts';
import { formatMoney } from './formatMoney';

/** The typed digits in the form 999.999.999-99, also while incomplete; false without a text. */
export const maskCpf = (text?: string | null) =>
  text
    ? text
        .replace(/\D/g, '')
        .replace(/(\d{3})(\d)/, '$1.$2')
        .replace(/(\d{3})(\d)/, '$1.$2')
        .replace(/(\d{3})(\d{1,2})$/, '$1-$2')
    : false;

/** Fills up an activation code from the left: users type it without its leading zeros. */
export const codeMask = (code: string, length = 8, fill = '0') =>
  fill.repeat(Math.max(0, length - code.length)) + code;

const mostDigits = 9;

/** The text that a money field shows after typing: the typed digits are cents. */
export function typeMoney(text: string): string {
  const cents = Number(text.replace(/\D/g, '').slice(0, mostDigits));
  return cents ? formatMoney(cents / 100) : '';
}

/** The amount in a money field; 0 when empty. */
export const readMoney = (text: string) => readAmount(text.replace('R$ ', ''));
