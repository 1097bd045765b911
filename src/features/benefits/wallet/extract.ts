/*
 * Converts what the service returns about the extract into what the wallet shows: periods into
 * selectable months, and transactions into list rows.
 */
import type { InvoicePeriod, SubsidyActivityRow, TransactionEntry } from '../../../types/benefits';
import type { SelectOption } from '../../../types/forms';
import type { Numeric } from '../../../types/values';
import { formatMoney } from '../../../utils/formatMoney';

/** A month of the extract. */
export type Filter = SelectOption<{ month: Numeric; year: Numeric }> & { name: string };

/**
 * Used as long as neither a chosen month nor a list of months is there.
 */
export const defaultFilter: Filter = { name: 'Filtrar Extrato', value: { month: '', year: '' } };

/**
 * A period without a description is named by its numbers, such as "3/2025". Undefined gives an
 * empty list.
 */
export const intervalsToFilter = (periods: InvoicePeriod[] = []): Filter[] =>
  periods.map(({ ds_period, nu_month, nu_year }) => ({
    name: ds_period ?? `${nu_month}/${nu_year}`,
    value: { month: nu_month, year: nu_year },
  }));

/**
 * Keyed by `origin_type`, which is converted first, so "2" and 2 both find `replay`. Other types
 * get no icon.
 */
const icons: Record<number, SubsidyActivityRow['icon']> = { 1: 'phone-iphone', 2: 'replay', 3: 'pix' };

export const transactionToExtractDTO = (entry: TransactionEntry): SubsidyActivityRow => ({
  id: entry.id,
  name: entry.ds_origin,
  description: entry.created_f,
  status: formatMoney(entry.value),
  substatus: entry.ds_type,
  icon: icons[Number(entry.origin_type)],
});
