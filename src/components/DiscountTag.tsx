/*
 * Sets a percentage tag beside the struck-through earlier price, both from one useItemPrice
 * result.
 */
import { memo } from 'react';
import { type CardProduct, discountColor } from './productCardRules';
import { StatusTag } from './StatusTag';
import { appTheme } from './theme';
import { Text, View } from './uiKit';
import { useItemPrice } from './useItemPrice';

/** How much less a product costs than before, and what that was. */
export const DiscountTag = memo(function DiscountTag({ item }: { item: CardProduct }) {
  // Because of memo, a parent's render with the same item object is skipped, so changed data must
  // come as a new object.
  const price = useItemPrice({ item });
  // A discount of 0 draws nothing, like a missing one; 15 gives "-15%".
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
