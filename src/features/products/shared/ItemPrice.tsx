import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ProductSummary } from '../../../types/catalogue';
import { SeeGenerics } from './SeeGenerics';
import { useItemPrice } from './useItemPrice';

/** A product's price, and the button that lists its generics. */
export function ItemPrice({ item }: { item: ProductSummary }) {
  const { price, preText, formattedPrice, postText, priceInfoText } = useItemPrice({ item });
  return (
    <>
      <View row flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={8}>
        <Text>
          {preText}
          {!price && preText ? '\n' : ''}
          {/* A non-breaking space keeps "R$" and the amount on one line. */}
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
