/*
 * Maps each ordered item to a cart line with a new id counted from 1, then hands all lines
 * together to withFamily. Prices and flags are worked out afresh from the item, and the first
 * person is filled in where a subsidised item needs one.
 */
import { shouldAddDefaultPerson, withFamily } from '../../store/cartRules/cartLine';
import type { CartItem, OrderedItem } from '../../types/cart';
import type { RefundPerson } from '../../types/user';
import type { Flag } from '../../types/values';
import { isOn, readAmount } from '../../utils/amounts';

/** Turns the items of an order into cart lines, with the subsidy that they would get if they were added now. */
export const orderAgainItems = (
  items: OrderedItem[],
  isDependent: Flag | undefined,
  people: RefundPerson[],
): CartItem[] => {
  const lines = items.map((item, index) => {
    const { vl_price_refund, ...fields } = item;
    const price = readAmount(item.vl);
    // With a price of 40 and a benefit price of 30, the co-payment becomes 75%. A covered line
    // keeps vl at 40, while a dependent's line is sold at 30; origin_vl is 40 in both.
    const benefitPrice = readAmount(vl_price_refund);
    const isRefunded = isOn(item.st_refund);
    const isCovered = isRefunded && !isOn(isDependent);
    const person = isRefunded && shouldAddDefaultPerson(people, item) ? people[0] : undefined;
    return {
      ...fields,
      id: index + 1,
      qtd: Number(item.qtd) || 1,
      st_coverage: isCovered ? 1 : 0,
      st_refund: isCovered && (readAmount(item.perc_co_payment_purchase) || benefitPrice) ? 1 : 0,
      using_st_refund: item.using_st_refund ?? (isRefunded ? 1 : 0),
      vl: isCovered ? price : benefitPrice || price,
      origin_vl: price,
      ...(benefitPrice && {
        perc_co_payment_purchase: price ? (benefitPrice / price) * 100 : item.perc_co_payment_purchase,
        preco_discount: benefitPrice,
      }),
      ...(person && { employee_id: person.employee_id, employee_name: person.user_name, st_personal: true }),
    };
  });
  return withFamily(lines, people);
};
