/*
 * Small tags for a product: generic, promotion, subsidy and payroll deduction. They share the look
 * of `ItemTag`. The last two read the user, cart and app state themselves and exclude each other:
 * both need `st_refund`, but one needs a co-payment percentage above zero and the other none.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import { useAppSelector } from '../../../store';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import { isOn, readAmount } from '../../../utils/amounts';

type TagProps = {
  color: string;
  textColor?: string;
  bold?: boolean;
  lineThrough?: boolean;
  children: string;
};

/**
 * Passes its text on as the child of the status tag and fixes the shape, so the tags differ only
 * in text, colours, weight and strike-through.
 */
export const ItemTag = ({ color, textColor, bold, lineThrough, children }: TagProps): ReactNode => (
  <StatusTag color={color} textColor={textColor} bold={bold} lineThrough={lineThrough} style={styles.tag}>
    {children}
  </StatusTag>
);

export const GenericTag = () => (
  <ItemTag color={appTheme.generic} textColor={appTheme.grey50}>
    Genérico
  </ItemTag>
);

export const PromotionTag = ({ text = 'Promoção' }: { text?: string }) => (
  <ItemTag color={appTheme.promotion}>{text}</ItemTag>
);

type Covered = Pick<ProductSummary | ProductDetail, 'st_refund' | 'perc_co_payment_purchase'>;

/** Says that the company pays a part of the price; struck through once the subsidy is used up. */
export function SubsidyTag({ item }: { item: Covered }) {
  const isDependent = useAppSelector(({ user }) => isOn(user.st_dependent));
  const hasCoupon = useAppSelector(({ cart }) => isStandingCoupon(cart.coupon));
  // A used-up limit keeps the tag but turns it grey and strikes it through, whereas a dependent or
  // a standing coupon hides it.
  const isUsedUp = useAppSelector(({ app }) => Boolean(app.messages.refund_limit_reached));
  const isSubsidised = isOn(item.st_refund) && readAmount(item.perc_co_payment_purchase) > 0;
  if (!isSubsidised || isDependent || hasCoupon) return null;
  return (
    <ItemTag color={isUsedUp ? appTheme.gray44 : appTheme.purple} lineThrough={isUsedUp}>
      Subsidiado
    </ItemTag>
  );
}

/** Says that the product can be paid by payroll deduction. */
export function CoverageTag({ item }: { item: Covered }) {
  const isAllCovered = useAppSelector(({ user }) => isOn(user.st_covered_products_only));
  // A percentage of '50' leads to the subsidy tag, '0' to this one.
  const isCovered = isOn(item.st_refund) && !readAmount(item.perc_co_payment_purchase);
  return isCovered && !isAllCovered ? <ItemTag color={appTheme.purple}>Desconto em Folha</ItemTag> : null;
}

/**
 * The general radius of 0 leaves only the lower left corner rounded.
 */
const styles = StyleSheet.create({
  tag: { marginLeft: 5, borderRadius: 0, borderBottomLeftRadius: 5 },
});
