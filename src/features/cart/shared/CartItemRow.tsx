/*
 * Draws one row of the cart, for a bought product or for a gift, with its picture, names, price,
 * tags and quantity control. `CartItemRow` separates the two kinds once, and the parts that only a
 * bought product has depend on that result. The row changes no quantity itself but hands the
 * caller's callbacks on to `Qtd`. Prices and subsidy rules come from helpers, which get the coupon
 * and the user from the store. A press on the picture or the texts goes through `useProductPage`,
 * which also dims the row while the page is being opened.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { renderImage } from '../../../components/renderImage';
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import { LoadingAbsolute, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { useAppSelector } from '../../../store';
import { canBeSubsidised, isSubsidised } from '../../../store/cartRules/subsidy';
import type { CartItem } from '../../../types/cart';
import { isOn } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { getImageFromProduct } from '../../../utils/productImage';
import { useNavigation } from '../../../utils/useNavigation';
import { navigateToDescription } from '../../products/shared/openProduct';
import { RefundControl } from '../RefundControl';
import { CardView } from './cartStyles';
import { ExpressImage } from './ExpressImage';
import { Qtd } from './Qtd';
import { isGift, type RowItem, rowPrice } from './rowPrice';
import { SubsidyValueTag } from './SubsidyValueTag';

/**
 * The callbacks for the quantity matter only while `useQtd` is on, because the control that
 * receives them is otherwise not drawn.
 */
type Props = {
  item: RowItem;
  /** Position in the cart. */
  index: number;
  /** What the company pays of the row; see `subsidyShares`. */
  subsidy?: number;
  useQtd?: boolean;
  /** A press opens the product page. */
  useOnPress?: boolean;
  onAdd?: () => void;
  onSubstract?: () => void;
  onRemove?: () => void;
};

/**
 * `steps` gathers the three quantity callbacks, so that they reach `Qtd` together and unchanged.
 */
export function CartItemRow({ item, index, subsidy = 0, useQtd = true, useOnPress = true, ...steps }: Props) {
  const { isOpening, open } = useProductPage(item.ia);
  // Without a handler both touch areas are disabled, so this one value decides whether the row can
  // be pressed.
  const press = useOnPress ? open : undefined;
  // Undefined for a gift. This is what leaves out the express mark, the two small text lines and
  // the refund control, and what shows the tag "Brinde!" instead.
  const line = isGift(item) ? undefined : item;
  // The line's own image comes first. The fallback applies to null and undefined only, so an empty
  // string in `image` is kept.
  const picture = line?.image ?? getImageFromProduct(item as Parameters<typeof getImageFromProduct>[0]);
  return (
    <CardView style={[styles.card, isOpening && { opacity: 0.6 }]}>
      <View row flexWrap="wrap" alignItems="center" style={{ rowGap: 10 }}>
        <TouchableOpacity
          disabled={!press}
          onPress={press}
          accessibilityLabel={`Ver ${item.nm ?? 'produto'}`}
        >
          {renderImage({
            url: picture,
            imageProps: { width: 60, height: 60 },
            svgProps: { width: 60, height: 60 },
          })}
        </TouchableOpacity>
        {/* For touch only: keyboards and screen readers use the picture, which does the same. */}
        <TouchableOpacity
          disabled={!press}
          onPress={press}
          accessible={false}
          focusable={false}
          accessibilityRole="none"
          style={styles.texts}
        >
          <View row alignItems="center" gap={8}>
            <Text fontFamily={appTheme.MontserratExtraBold} flexShrink={1}>
              {item.nm}
            </Text>
            {isOn(line?.st_delivery_express) && <ExpressImage />}
            {!line && <StatusTag color={appTheme.blue} status="Brinde!" />}
          </View>
          {!!line?.ap?.trim() && (
            <Text mediumTiny color={appTheme.gray48} mt="5px">
              {line.ap}
            </Text>
          )}
          {!!line?.fab?.trim() && (
            <Text mediumTiny color={appTheme.gray48} mt="3px">
              {line.fab}
            </Text>
          )}
          <RowPrice item={item} subsidy={subsidy} />
        </TouchableOpacity>
        {useQtd && (
          <View ml="auto">
            <Qtd present={!line} qtd={isGift(item) ? item.quantity : item.qtd} {...steps} />
          </View>
        )}
      </View>
      {line && <LineSubsidy item={line} index={index} />}
      {isOpening && <LoadingAbsolute />}
    </CardView>
  );
}

/**
 * Shows the price that `rowPrice` works out from the item and its subsidy, with the old price
 * struck through above it only when that is more than 0. The subsidy tag gets the same subsidy as
 * the price, so the two have to be passed on together.
 */
function RowPrice({ item, subsidy }: { item: RowItem; subsidy: number }) {
  const coupon = useAppSelector(state => state.cart.coupon);
  const user = useAppSelector(state => state.user);
  const { price, oldPrice } = rowPrice(item, subsidy);
  const line = isGift(item) ? undefined : item;
  // The payroll tag needs a covered product that isn't marked for refund, and a user who isn't
  // limited to covered products. One failing condition is enough to hide it.
  const isOnPayroll =
    isOn(line?.st_coverage) && !isOn(line?.st_refund) && !isOn(user.st_covered_products_only);
  return (
    <>
      {oldPrice > 0 && (
        <Text color={appTheme.gray48} style={{ textDecorationLine: 'line-through' }}>
          {formatMoney(oldPrice)}
        </Text>
      )}
      <View row flexWrap="wrap" alignItems="center" gap={5}>
        <Text fontFamily={appTheme.MontserratExtraBold} mr="5px">
          {formatMoney(price)}
        </Text>
        <SubsidyValueTag
          usingRefundValue={
            !!line && !line.price_refund && isSubsidised(line, coupon, isOn(user.st_dependent))
          }
          subsidyValue={subsidy}
        />
        {isOnPayroll && <StatusTag color={appTheme.purple} status="Desconto em Folha" />}
      </View>
    </>
  );
}

/**
 * Offers the refund control for a line that the rules allow to be subsidised with the present
 * coupon and user. It disappears as soon as the line has a `price_refund`, the same field that
 * turns off the refund wording of the tag in `RowPrice`. `index` tells the control which line of
 * the cart it works on.
 */
function LineSubsidy({ item, index }: { item: CartItem; index: number }) {
  const isPossible = useAppSelector(({ cart, user }) =>
    canBeSubsidised(item, cart.coupon, isOn(user.st_dependent)),
  );
  return isPossible && !item.price_refund ? <RefundControl item={item} index={index} /> : null;
}

/** Opens the product's page, with the price of the cart's pharmacy. */
function useProductPage(id: number) {
  const navigation = useNavigation();
  // The section is looked up by `sectionIndexCart`, the index of the section that the cart belongs
  // to. It can be missing, in which case both ids below are undefined and the page is requested by
  // product id alone.
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndexCart]);
  const [isOpening, setOpening] = useState(false);
  const open = async () => {
    // Once the row is shown as opening, further presses do nothing, so a slow request isn't
    // started a second time.
    if (isOpening) return;
    setOpening(true);
    const { partner_id, request_type_id } = section ?? {};
    const isOpen = await navigateToDescription({ id, partner_id, request_type_id, navigation });
    // The row is released before the result is looked at, so after a failed attempt it can be
    // pressed again behind the alert.
    setOpening(false);
    if (!isOpen) showAlert('Saluvia', 'Erro ao abrir produto');
  };
  return { isOpening, open };
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20 },
  /** The minimum moves the stepper to the next line on a narrow phone, where words would otherwise be broken in two. */
  texts: { flex: 1, minWidth: 120, marginHorizontal: 10 },
});
