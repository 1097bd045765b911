/*
 * Turns a store's limits and a user's rights into the list of balances to show, each with its
 * amounts, color and permitted actions. The subsidy comes before the payroll discount, and an
 * account is left out if its limit reads as nothing, so the list can be empty. Nothing is loaded
 * or remembered here: the result depends on the two records passed in and the theme.
 */
import { appTheme } from '../../../components/theme';
import type { StoreInfo } from '../../../types/store';
import type { UserRecord } from '../../../types/user';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount, roundToCents } from '../../../utils/amounts';

type Account = 'subsidy' | 'payroll';
export type ActionName = 'buyInApp' | 'payWithPix' | 'askRefund' | 'explain';

export type SubsidyBalance = {
  account: Account;
  name: string;
  /** What is left of the month's limit; below zero when more was spent. */
  value: number;
  /**
   * Kept as the store delivers it, while `value` has already been turned into a number.
   */
  limit: Numeric;
  color: string;
  options: ActionName[];
};

type Settings = Pick<
  StoreInfo,
  'vl_refund_limit' | 'vl_refund_free' | 'limit_discount' | 'value_used' | 'st_single_limit'
>;
type Rights = Pick<UserRecord, 'st_buy_in_store' | 'st_refund_service'>;

/** The balances of an employee, with the options for spending each. */
export function subsidyBalances(store: Settings, user: Rights): SubsidyBalance[] {
  const { vl_refund_limit = 0, limit_discount = 0 } = store;
  const balances: SubsidyBalance[] = [];
  // A right that is missing gives an empty list, so spreading it below adds nothing and the order
  // of the other options holds.
  const payWithPix: ActionName[] = isOn(user.st_buy_in_store) ? ['payWithPix'] : [];
  const askRefund: ActionName[] = isOn(user.st_refund_service) ? ['askRefund'] : [];
  // The subsidy's remaining amount comes ready from the store; if it is missing or not numeric,
  // `Number` gives NaN and 0 is shown.
  if (readAmount(vl_refund_limit)) {
    balances.push({
      account: 'subsidy',
      name: 'Subsídio',
      value: Number(store.vl_refund_free) || 0,
      limit: vl_refund_limit,
      color: appTheme.purple,
      options: ['buyInApp', ...payWithPix, ...askRefund, 'explain'],
    });
  }
  // This remainder is calculated: a limit of 300 with 120.50 used leaves 179.50, and with 350 used
  // it leaves -50.
  if (readAmount(limit_discount) && !isOn(store.st_single_limit)) {
    balances.push({
      account: 'payroll',
      name: 'Desconto em folha',
      value: roundToCents(readAmount(limit_discount) - readAmount(store.value_used)),
      limit: limit_discount,
      color: appTheme.green,
      options: ['buyInApp', ...payWithPix, 'explain'],
    });
  }
  return balances;
}
