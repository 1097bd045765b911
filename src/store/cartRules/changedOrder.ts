import type { Coupon } from '../../types/coupons';
import type { NegotiationItemOption, NegotiationLine } from '../../types/orders';
import { isOn, readAmount, roundToCents } from '../../utils/amounts';
import type { NegotiationTotals } from '../negotiation';
import { getPercentage, getValue, isStandingCoupon } from './linePrice';

/** The line's chosen option, or the line itself if it has no options. */
export const offerOf = (line: NegotiationLine): NegotiationItemOption | NegotiationLine =>
  line.item_options?.[line.selectedOption ?? 0] ?? line;

/** Whether the line was neither removed by the pharmacy nor refused by the user; only such lines are paid. */
export const isKept = ({ tp_change, action }: NegotiationLine) => tp_change !== 'R' && action !== 'R';

/** Whether the pharmacy's price of the option differs from the laboratory's tiers. */
function isPriceSet({ json_pbm, qtd, vl, vl_origin }: NegotiationItemOption) {
  const tiers = Array.isArray(json_pbm) ? json_pbm : [];
  return tiers.some((tier, place) => {
    if (qtd === tier?.q) return vl !== tier.v;
    if (qtd > tier?.q) return place === tiers.length - 1 && vl !== tier.v;
    return place === 0 && vl !== vl_origin;
  });
}

/** Marks prices set by the pharmacy, which apply to every quantity. Call it only before the user changes quantities. */
export const markSetPrices = (lines: NegotiationLine[]): NegotiationLine[] =>
  lines.map(line =>
    isKept(line) && line.item_options
      ? {
          ...line,
          item_options: line.item_options.map(option =>
            isPriceSet(option) ? { ...option, changedValue: true } : option,
          ),
        }
      : line,
  );

/** Sets the prices of all lines, and adds up those that are kept. */
export function addUp(
  lines: NegotiationLine[],
  coupon: Coupon | null | undefined,
  consent: boolean,
): NegotiationTotals & { list: NegotiationLine[] } {
  const hasStandingCoupon = isStandingCoupon(coupon);
  const priced = (realValue: number) => ({
    realValue,
    usedValue: hasStandingCoupon ? getPercentage(realValue, coupon?.coupon_value ?? 0) : realValue,
  });
  const list = lines.map(line => ({
    ...line,
    ...priced(line.vl ?? 0),
    item_options: line.item_options?.map(option => ({
      ...option,
      ...priced(option.changedValue ? option.vl : getValue(option, consent).value),
    })),
  }));

  const kept = list.filter(isKept).map(offerOf);
  const sum = (amountOf: (offer: (typeof kept)[number]) => number) =>
    roundToCents(kept.reduce((total, offer) => total + amountOf(offer) * (offer.qtd ?? 0), 0));
  return {
    list,
    totalValidProducts: kept.length,
    hasCoverage: kept.some(({ st_refund }) => isOn(st_refund)),
    cartTotal: sum(({ usedValue = 0 }) => usedValue),
    totalSubsidyValue: sum(({ st_refund, preco_discount, usedValue = 0 }) => {
      const own = readAmount(preco_discount);
      // A product that costs less than the employee's share needs no subsidy.
      return isOn(st_refund) && own && !hasStandingCoupon ? Math.max(0, usedValue - own) : 0;
    }),
  };
}
