/*
 * Turns the result of `useItemPrice` into a small row: a tag such as "-20%" and the old price
 * struck through. `memo` skips the redraw when a parent renders again with the same item object.
 */
import { memo } from 'react';
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { type CardProduct, discountColor } from './productCardRules';
import { useItemPrice } from './useItemPrice';

/** A product's discount in percent, and the price before the discount. */
export const DiscountTag = memo(function DiscountTag({ item }: { item: CardProduct }) {
  const price = useItemPrice({ item });
  // A discount of 0 ends here too, so "-0%" is not shown.
  if (!price.discount) return null;
  return (
    <View row alignItems="center" flexWrap="wrap" gap={5}>
      <StatusTag status={`-${price.discount}%`} percentage color={discountColor(item, price)} />
      <Text mediumTiny color={appTheme.gray48} style={{ textDecorationLine: 'line-through' }}>
        {price.formattedMaxPrice}
      </Text>
    </View>
  );
});
