/*
 * Turns a user's orders and refunds into one list of what the benefit paid for, and serves it
 * month by month. The list is built anew from the state for each request and nothing is stored. It
 * is sorted latest first, and the rest relies on that: the first period found is the latest month,
 * which is the one shown when the request names none.
 */
import type { InvoicePeriod, TransactionEntry } from '../src/types/benefits';
import { ordersOf } from './orders';
import { benefitUse } from './purchases';
import { cents, refundsOf, written } from './refunds';
import { type Handler, success } from './routes';
import type { State } from './state';

type Entry = TransactionEntry & { date: Date };

/** What the balances were spent on, the latest first. */
function entriesOf(state: State, userId: unknown): Entry[] {
  const orders = ordersOf(state, userId).flatMap((order): Entry[] => {
    const { payroll, subsidy } = benefitUse(order);
    const value = cents(payroll + subsidy);
    const date = new Date(order.created);
    // Leaves out orders that used no benefit, and those with status 7. Written as a negation, the
    // test also drops a value that is NaN.
    if (!(value > 0) || order.status_id === '7') return [];
    return [
      {
        id: order.id,
        ds_origin: 'Compra no aplicativo',
        value,
        ds_type: payroll ? 'Desconto em folha' : 'Subsídio',
        origin_type: 1,
        date,
      },
    ];
  });
  const refunds = refundsOf(state, userId).flatMap((refund): Entry[] => {
    // A reimbursement counts once it is approved or concluded. A pharmacy purchase counts from
    // status 8 on, while its invoice is still awaited, and stays in with a refused invoice or an
    // invalid subsidy.
    const isPaid =
      refund.type === 1 ? [2, 4].includes(refund.status) : ![5, 6, 7, 10].includes(refund.status);
    if (!refund.value || !isPaid) return [];
    const isPix = refund.type === 2;
    return [
      {
        id: refund.id + 100_000,
        ds_origin: isPix ? 'Pix na farmácia' : 'Reembolso',
        value: refund.value,
        ds_type: refund.isPayroll ? 'Desconto em folha' : 'Subsídio',
        origin_type: isPix ? 3 : 2,
        refund_request_id: refund.id,
        date: refund.created,
      },
    ];
  });
  return [...orders, ...refunds].sort((a, b) => b.date.getTime() - a.date.getTime());
}

/**
 * The Brazilian format starts in lower case, so "março de 2027" becomes "Março de 2027".
 */
const nameOf = (date: Date) => {
  const name = date.toLocaleDateString('pt-BR', { month: 'long', year: 'numeric' });
  return name[0].toUpperCase() + name.slice(1);
};

const periodsOf = (entries: Entry[]): InvoicePeriod[] => {
  const periods = entries.map(({ date }) => ({
    ds_period: nameOf(date),
    nu_month: date.getMonth() + 1,
    nu_year: date.getFullYear(),
  }));
  // Keeps the first entry of each month and with it the order. The name includes the year, so the
  // same month of two years stays apart.
  return periods.filter(
    (each, place) => periods.findIndex(({ ds_period }) => ds_period === each.ds_period) === place,
  );
};

export const listPeriods: Handler = (state, { query }) => success(periodsOf(entriesOf(state, query.user_id)));

/** Lists the entries of a month; without one in the request, of the latest with entries. */
export const readExtract: Handler = (state, { query }) => {
  const entries = entriesOf(state, query.user_id);
  // With no entries at all, both values are undefined and become NaN below. That matches no date,
  // so the answer is an empty list.
  const { nu_month, nu_year } = query.nu_month ? query : (periodsOf(entries)[0] ?? {});
  const isOfMonth = ({ date }: Entry) =>
    date.getMonth() + 1 === Number(nu_month) && date.getFullYear() === Number(nu_year);
  return success({
    data: entries.filter(isOfMonth).map(({ date, ...entry }) => ({ ...entry, created_f: written(date) })),
  });
};
