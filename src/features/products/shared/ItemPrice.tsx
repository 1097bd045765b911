import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ProductSummary } from '../../../types/catalogue';
import { SeeGenerics } from './SeeGenerics';
import { useItemPrice } from './useItemPrice';

/** What a product costs, with the way to its generics. */
export function ItemPrice({ item }: { item: ProductSummary }) {
  const { price, preText, formattedPrice, postText, priceInfoText } = useItemPrice({ item });
  return (
    <>
      <View row flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={8}>
        <Text>
          {preText}
          {!price && preText ? '\n' : ''}
          {/* The sign and its amount stay on one line. */}
          <Text bold>{formattedPrice.replace(' ', '\u00a0')}</Text>
          {postText}
        </Text>
        <SeeGenerics item={item} />
      </View>
      {!!priceInfoText && (
        <Text mediumTiny color={appTheme.redOrange}>
          {priceInfoText}
        </Text>
      )}
    </>
  );
}
