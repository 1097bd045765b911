import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ProductDetail } from '../../../types/catalogue';
import { useItemPrice } from '../shared/useItemPrice';

type Props = {
  /** The amount as text. */
  value: string;
  label?: string;
  color?: string;
  /** A warning about the price. */
  info?: string;
};

export const PriceLine = ({ value, label, color = appTheme.black, info }: Props) => (
  <View>
    {!!label && (
      <Text roboto size={18} color={color}>
        {label}
      </Text>
    )}
    <Text roboto size={27} color={color}>
      {value}
    </Text>
    {!!info && (
      <Text minimum color={appTheme.redOrange}>
        {info}
      </Text>
    )}
  </View>
);

/** The price that the cart would charge, or another one with a label such as "Preço médio". */
export function SubscriberPrice({ item }: { item: ProductDetail }) {
  const { preText, formattedPrice, postText, priceInfoText } = useItemPrice({ item });
  return <PriceLine label={preText} value={formattedPrice + postText} info={priceInfoText} />;
}
