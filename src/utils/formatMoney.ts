import type { Numeric } from '../types/values';
import { readAmount } from './amounts';

/**
 * The text of an amount in the Brazilian form: 1234.5 gives "R$ 1.234,50". The minus sign stands between the
 * prefix and the digits. An amount that is missing or no number prints as zero.
 */
export function formatMoney(
  value: number | string | null | undefined,
  decimals?: number,
  prefix = 'R$ ',
  thousandsSeparator?: string,
  decimalSeparator?: string,
): string {
  const amount = Number(value);
  const magnitude = Number.isFinite(amount) ? Math.abs(amount) : 0;
  const places = Number.isFinite(decimals) ? Math.abs(Number(decimals)) : 2;
  // toFixed rounds the exact stored double, so 1.005, stored a little below, gives 1.00.
  const [whole, fraction] = magnitude.toFixed(places).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => thousandsSeparator || '.');
  return `${prefix}${amount < 0 ? '-' : ''}${grouped}${fraction ? (decimalSeparator || ',') + fraction : ''}`;
}

/** An amount to be paid. A missing one must not look like a payment of nothing. */
export const amountToPay = (value: Numeric | null | undefined) =>
  readAmount(value) ? formatMoney(readAmount(value)) : 'R$ -';

declare global {
  interface Number {
    formatMoney(decimals?: number, prefix?: string, thousands?: string, decimal?: string): string;
  }
}

/** Adds `formatMoney` as a method to every number. */
export function installFormatMoney() {
  Object.defineProperty(Number.prototype, 'formatMoney', {
    configurable: true,
    value(this: number, ...format: [number?, string?, string?, string?]) {
      return formatMoney(Number(this), ...format);
    },
  });
}
