import type { Flag, Numeric } from '../types/values';

/**
 * Reads an amount of the services: a number, plain decimal text, or Brazilian text such as "1.234,56". Returns 0 if it is
 * missing, unreadable or negative: the services send "-1" for a missing price.
 */
export function readAmount(value: Numeric | null | undefined): number {
  const isBrazilian = typeof value === 'string' && value.includes(',');
  const amount = Number(isBrazilian ? value.replaceAll('.', '').replace(',', '.') : value);
  return Number.isFinite(amount) && amount > 0 ? amount : 0;
}

/** Compare amounts in cents: sums of decimal numbers have tiny rounding errors. */
export const toCents = (amount: number) => Math.round(amount * 100);

export const roundToCents = (amount: number) => toCents(amount) / 100;

/** Whether a flag of the services is set: 1, true or "1", but not "0". */
export const isOn = (flag: Flag | Numeric | null | undefined) =>
  flag === true || Boolean(Number.parseInt(String(flag), 10));

/** Whether a flag was sent and isn't set; false for a missing flag. */
export const isOff = (flag: Flag | Numeric | null | undefined) =>
  flag !== undefined && flag !== null && flag !== '' && !isOn(flag);
