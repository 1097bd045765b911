/*
 * Reduces the cart's lines to one set of totals and yes-or-no answers. Each line is first joined
 * with its delivery options, its price and whether it is subsidised, and every result is then
 * derived from those joined records or from the plain lines. The amounts leave here unrounded, and
 * the subsidy is what the lines ask for; `cartTotals` limits it to the balance and rounds.
 */
import type { CartCheck, CartItem } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import { isOn, readAmount } from '../../utils/amounts';
import { priceLine } from './linePrice';
import { askedSubsidy, isSubsidised } from './subsidy';

/** How the line can be delivered. A quantity beyond the stock goes neither by express nor directly from the shelf. */
function delivery(line: CartItem) {
  // An unknown stock, null or undefined, counts as enough, whereas 0 does not. With a stock of 2
  // and a quantity of 3, a shelf product loses both quick ways and comes from the supplier only if
  // its next status is 5.
  const isInStock = (line.qt_real_stock ?? null) === null || Number(line.qt_real_stock) >= line.qtd;
  const isExpress = isOn(line.st_delivery_express);
  const isFromShelf = isExpress || isOn(line.st_delivery_in_stock);
  return {
    isExpress: isExpress && isInStock,
    isFromShelf: isFromShelf && isInStock,
    isFromSupplier:
      line.product_status_id === 5 || (isFromShelf && !isInStock && line.next_product_status_id === 5),
  };
}

/** The totals and needs of the lines. For an empty cart, all fields with "only" in their name are true. */
export function checkOrder(
  lines: CartItem[],
  consent: boolean,
  coupon: Coupon | null = null,
  isDependent = false,
): CartCheck {
  const checked = lines.map(line => ({
    line,
    ...delivery(line),
    ...priceLine(line, consent, coupon),
    hasSubsidy: isSubsidised(line, coupon, isDependent),
  }));
  const sum = (amount: (line: (typeof checked)[number]) => number) =>
    checked.reduce((total, line) => total + amount(line), 0);

  // `refundProductsValidated` is also true for an empty cart; otherwise it needs an `employee_id`
  // on each subsidised line.
  return {
    total: sum(({ line, usedValue }) => line.qtd * usedValue),
    economy: sum(({ line }) => line.qtd * readAmount(line.vl_economy)),
    totalSubsidyValue: sum(({ line, usedValue, hasSubsidy }) =>
      hasSubsidy ? askedSubsidy(line, usedValue) : 0,
    ),
    hasExpress: checked.some(line => line.isExpress),
    expressOnly: checked.every(line => line.isExpress),
    hasInStock: checked.some(line => line.isFromShelf),
    inStockOnly: checked.every(line => line.isFromShelf && line.line.product_status_id !== 5),
    hasVerify5: checked.some(line => line.isFromSupplier),
    hasMedicine: lines.some(line => line.st_medicamento === 'S'),
    hasMedicineOnly: lines.every(line => line.st_medicamento === 'S'),
    refrigerationNeeded: lines.some(line => isOn(line.st_need_refrigeration)),
    hasControlledMedicine: lines.some(line => isOn(line.st_receita_obrigatoria)),
    hasCoverage: lines.some(line => isOn(line.st_coverage)),
    coverageProductsOnly: lines.every(line => isOn(line.st_coverage)),
    hasPbm: checked.some(line => line.pbm),
    refundProductsValidated: checked.every(
      ({ line, hasSubsidy }) => !hasSubsidy || Boolean(line.employee_id),
    ),
  };
}
