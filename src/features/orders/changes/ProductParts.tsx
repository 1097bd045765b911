/*
 * Holds the pieces from which a product is drawn: its texts, its picture and a thin divider.
 * `lookOf` decides between the normal and the struck-through look, and is exported so that a price
 * next to the texts can match them.
 */
import type { ReactNode } from 'react';
import { appTheme } from '../../../components/theme';
import { Image, Text, type TextProps, View } from '../../../components/uiKit';
import type { NegotiationItemOption, NegotiationLine } from '../../../types/orders';
import { getImageFromProduct } from '../../../utils/productImage';

type Props = {
  product: NegotiationLine | NegotiationItemOption;
  /** Font size of the name. */
  size: number;
  isOut?: boolean;
  /** Shown beside the name. */
  children?: ReactNode;
};

/** A product that isn't bought is struck through. */
export const lookOf = (isOut = false): Pick<TextProps, 'color' | 'style'> =>
  isOut ? { color: '#949494', style: { textDecorationLine: 'line-through' } } : { color: appTheme.black };

/** Name, strength, form and maker. */
export function ProductTexts({ product, size, isOut, children }: Props) {
  // `cc` and `fm` share a row: with one of them empty the bullet disappears, with both empty the
  // row does. The `!!` keeps an empty string from becoming a bare child of a `View`.
  const { nm, cc, fm, fab } = product;
  const look = lookOf(isOut);
  // Passed after the spread `look`, so it replaces that colour while the strike-through stays.
  const nameColor = isOut ? '#8F8F8F' : '#484848';
  return (
    <View gap={4}>
      <View row flexWrap="wrap" gap={6} alignItems="center">
        <Text bold size={size} {...look} color={nameColor}>
          {nm}
        </Text>
        {children}
      </View>
      {!!(cc || fm) && (
        <Text size={13} {...look}>
          {[cc, fm].filter(Boolean).join(' • ')}
        </Text>
      )}
      {!!fab && (
        <Text size={13} {...look}>
          {fab}
        </Text>
      )}
    </View>
  );
}

export const ProductPicture = ({ product }: { product: NegotiationItemOption | NegotiationLine }) => (
  <Image
    source={{ uri: getImageFromProduct(product) }}
    width={80}
    height={80}
    resizeMode="contain"
    style={{ backgroundColor: '#F6F6F6' }}
  />
);

export const Rule = () => <View style={{ height: 1, backgroundColor: '#DDDDDD' }} />;
