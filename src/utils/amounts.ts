import type { Flag, Numeric } from '../types/values';

/**
 * An amount as the services write it: a number, plain decimal text, or Brazilian text such as "1.234,56". Gives 0
 * when it is missing, unreadable or "-1", the services' mark of a missing price.
 */
export function readAmount(value: Numeric | null | undefined): number {
  const isBrazilian = typeof value === 'string' && value.includes(',');
  const amount = Number(isBrazilian ? value.replaceAll('.', '').replace(',', '.') : value);
  return Number.isFinite(amount) && amount > 0 ? amount : 0;
}

/** Sums of doubles miss by a hair: compare amounts in cents. */
export const toCents = (amount: number) => Math.round(amount * 100);

export const roundToCents = (amount: number) => toCents(amount) / 100;

/** A yes may arrive as 1, true or "1"; "0" is a no. */
export const isOn = (flag: Flag | Numeric | null | undefined) =>
  flag === true || Boolean(Number.parseInt(String(flag), 10));

/** A plain no: a field that is missing says nothing. */
export const isOff = (flag: Flag | Numeric | null | undefined) =>
  flag !== undefined && flag !== null && flag !== '' && !isOn(flag);
