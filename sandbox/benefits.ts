/*
 * Answers what a company still pays for its employees: whom it refunds, and a store's purchase
 * rules together with the asking user's balances. Both handlers find a balance the same way, from
 * user id to account to employee id to `state.benefits`, so accounts with the same employee id see
 * one balance. The handlers only read it; `seedBenefits` supplies the starting values.
 */
import dayjs from 'dayjs';
import type { StoreInfo } from '../src/types/store';
import { roundToCents } from '../src/utils/amounts';
import { seedOrders } from './data/orders';
import { pickUpPoints, stores } from './data/places';
import { familyOf } from './family';
import { benefitUse } from './purchases';
import { purchaseInProgress } from './refunds';
import { done, type Handler, success } from './routes';
import { findAccount, type State } from './state';

/** What a company pays or deducts each month for an employee and their family, in reais. */
export type Benefit = {
  /**
   * What is left is not stored: readers subtract the used amount from the limit, so the two must
   * stay in the same unit.
   */
  subsidyLimit: number;
  subsidyUsed: number;
  payrollLimit: number;
  payrollUsed: number;
};

/**
 * One object shared by all users without a benefit, so it must not be written to: a change would
 * show for each of them.
 */
const noBenefit: Benefit = { subsidyLimit: 0, subsidyUsed: 0, payrollLimit: 0, payrollUsed: 0 };

/** What a user's ready-made orders have taken from the balances, which are renewed each month. */
function usedThisMonth(userId: number) {
  // The calendar month and year must both match, so an order from the last day of a month stops
  // counting the day after.
  const uses = seedOrders()
    .filter(({ user_id, created }) => user_id === userId && dayjs(created).isSame(dayjs(), 'month'))
    .map(benefitUse);
  // Sums of decimals pick up binary fractions, as 0.1 + 0.2 does, hence the rounding.
  const sum = (balance: 'subsidy' | 'payroll') =>
    roundToCents(uses.reduce((total, use) => total + use[balance], 0));
  return { subsidyUsed: sum('subsidy'), payrollUsed: sum('payroll') };
}

/**
 * Keys are employee ids, whereas `usedThisMonth` takes a user id. Each call builds new objects, so
 * states do not share balances, and takes the month from the moment of the call.
 */
export const seedBenefits = (): Record<number, Benefit> => ({
  7001: { subsidyLimit: 300, subsidyUsed: 120, payrollLimit: 500, payrollUsed: 85.5 },
  7002: { subsidyLimit: 300, subsidyUsed: 0, payrollLimit: 500, payrollUsed: 0 },
  7008: { subsidyLimit: 0, subsidyUsed: 0, payrollLimit: 500, payrollUsed: 0 },
  7009: { subsidyLimit: 300, subsidyUsed: 0, payrollLimit: 500, payrollUsed: 0 },
  7010: { subsidyLimit: 300, subsidyUsed: 0, payrollLimit: 500, payrollUsed: 0 },
  7012: { subsidyLimit: 600, subsidyUsed: 87.8, payrollLimit: 800, payrollUsed: 43.2 },
  7015: { subsidyLimit: 300, payrollLimit: 900, ...usedThisMonth(115) },
  7014: { subsidyLimit: 300, subsidyUsed: 96.4, payrollLimit: 0, payrollUsed: 0 },
});

/** A family shares the benefit of its employee. */
export function benefitOf(state: State, userId: unknown): Benefit {
  // An unknown user gives NaN, which has no entry, so the result is zero limits instead of an
  // error.
  const employeeId = Number(findAccount(state, userId)?.record.employee_id);
  return state.benefits[employeeId] ?? noBenefit;
}

/** Lists the people whose purchases the company subsidises: the user first, then their family. */
export const listRefundPeople: Handler = (state, { query }) => {
  const user = findAccount(state, query.user_id)?.record;
  // The employee is the one with this employee id who is not a dependent, possibly the user
  // themselves. Without the check for an id, users who have none would count as one family.
  const employee = state.accounts.find(
    ({ record }) => user?.employee_id && record.employee_id === user.employee_id && !record.st_dependent,
  )?.record;
  const { subsidyLimit, subsidyUsed } = benefitOf(state, query.user_id);
  // The comparison puts the entry with the user's own CPF first. Sorting is stable, so the others
  // keep their order: the employee, then the family.
  const people = [
    ...(employee ? [{ employee_id: employee.employee_id, cpf: employee.cp, email: employee.em }] : []),
    // A dependent has a number of their own in the company's list.
    ...familyOf(state, query.user_id).map(({ id, cpf, email }) => ({ employee_id: id, cpf, email })),
  ].sort((a, b) => Number(b.cpf === user?.cp) - Number(a.cpf === user?.cp));
  return success(
    people.map(({ employee_id, cpf, email }) => {
      // A person may be listed without an account. Their `user_id` is then null and the e-mail
      // stands in for the name.
      const account = state.accounts.find(({ record }) => record.cp === cpf)?.record;
      return {
        employee_id,
        user_id: account?.id ?? null,
        user_name: account?.nm ?? email,
        user_personal_id: cpf,
        vl_refund_limit: subsidyLimit,
        vl_refund_free: subsidyLimit - subsidyUsed,
        vl_refund_total_used: subsidyUsed,
        st_limit_refund_family_group: 1,
      };
    }),
  );
};

/**
 * In December the month becomes 12, which `Date` carries over into January: any day of December
 * 2030 gives 01/01/2031.
 */
const firstOfNextMonth = () => {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth() + 1, 1).toLocaleDateString('pt-BR');
};

/**
 * `is` selects the store and `iu` the user whose balances are shown. The answer is a list of one
 * store, or an empty list if the id is neither a store's nor a pick-up point's.
 */
export const storeInfo: Handler = (state, { query }) => {
  const store = [...stores, ...pickUpPoints].find(({ id }) => id === Number(query.is));
  if (!store) return done([]);
  const benefit = benefitOf(state, query.iu);
  const info: StoreInfo = {
    id: store.id,
    nm: store.nm,
    vl_refund_limit: benefit.subsidyLimit,
    vl_refund_total_used: benefit.subsidyUsed,
    vl_refund_free: benefit.subsidyLimit - benefit.subsidyUsed,
    dt_refund_renew: firstOfNextMonth(),
    st_limit_refund_family_group: 1,
    st_single_limit: 0,
    limit_discount: benefit.payrollLimit,
    value_used: benefit.payrollUsed,
    st_payroll_discount_medicine_only: 0,
    ...purchaseInProgress(state, query.iu),
    refund_request_invalidate_id: Number(findAccount(state, query.iu)?.record.refund_request_invalidate_id),
    vl_min_purchase: 10,
    vl_min_entrega: '10.00',
    vl_min_parcela: 20,
    tx_juros: [1, 2, 3, 4, 5, 6].map(count => ({ qtd_parc: count, fee_perc: count < 4 ? 0 : 1.99 })),
    dt_day_invoice: firstOfNextMonth(),
    tx_service: [
      { total_value: 50, fee_perc: 3, fee_fixed: 0.5 },
      { total_value: 100_000, fee_perc: 2, fee_fixed: 0 },
    ],
    tx_service_description: 'A taxa de serviço ajuda a manter o aplicativo e o atendimento.',
    tx_min_value: 1.5,
    tx_max_value: '6.00',
    st_pay_app: 1,
    st_pay_delivery: 1,
    st_pay_pix: 1,
    tx_alert_locker: '',
    // Only this account may share its cart.
    st_user_admin: Number(query.iu) === 101 ? 1 : 0,
    st_accept_laboratory_change: 0,
  };
  return done([info]);
};
