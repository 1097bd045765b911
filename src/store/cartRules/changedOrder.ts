import type { Coupon } from '../../types/coupons';
import type { NegotiationItemOption, NegotiationLine } from '../../types/orders';
import { isOn, readAmount, roundToCents } from '../../utils/amounts';
import type { NegotiationTotals } from '../negotiation';
import { getPercentage, getValue, isStandingCoupon } from './linePrice';

/** What the line stands for: the option that was chosen of it, or the line itself. */
export const offerOf = (line: NegotiationLine): NegotiationItemOption | NegotiationLine =>
  line.item_options?.[line.selectedOption ?? 0] ?? line;

/** Neither taken out by the pharmacy nor refused by the user: only these lines are paid. */
export const isKept = ({ tp_change, action }: NegotiationLine) => tp_change !== 'R' && action !== 'R';

/** Whether the pharmacy gave the option another price than its laboratory's tiers do. */
function isPriceSet({ json_pbm, qtd, vl, vl_origin }: NegotiationItemOption) {
  const tiers = Array.isArray(json_pbm) ? json_pbm : [];
  return tiers.some((tier, place) => {
    if (qtd === tier?.q) return vl !== tier.v;
    if (qtd > tier?.q) return place === tiers.length - 1 && vl !== tier.v;
    return place === 0 && vl !== vl_origin;
  });
}

/** Marks those prices, which then stand at every quantity. Only the order as it came can tell them. */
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

/** The lines with their prices written into them, and what those that are kept add up to. */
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
