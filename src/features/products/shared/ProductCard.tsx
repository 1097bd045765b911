import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../components/Icon';
import { useCardWidth } from '../../../components/lists/useCardWidth';
import { appTheme } from '../../../components/theme';
import { Image, Text } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import type { Flag } from '../../../types/values';
import { isOn } from '../../../utils/amounts';
import { getImageFromProduct } from '../../../utils/productImage';
import { ExpressImage } from '../../cart/shared/ExpressImage';
import { AnvisaCardMessage } from './AnvisaCardMessage';
import { DiscountTag } from './DiscountTag';
import { ProductStatusTag } from './ProductStatusTag';
import {
  type CardProduct,
  cardOffer,
  plainPrice,
  productForm,
  productName,
  withoutGaps,
} from './productCardRules';
import { useAddToCart } from './useAddToCart';
import { useCardPress } from './useCardPress';
import { useItemPrice } from './useItemPrice';

type Props = {
  item: CardProduct;
  /** Shows the maker instead of the name, which is the same for all products of the list. */
  generics?: boolean;
  /** The look for users of a company. */
  isB2b?: boolean;
  atHome?: boolean;
  /** Whether the product can be bought; replaces its own `st_compra`. */
  stBuy?: Flag;
  /** The partner that sells at the shown price; by default the partner of the first section, as on the home. */
  partnerId?: number;
};

/** A product in a carousel. A press opens its page; its button adds it to the cart. */
export const ProductCard = memo(function ProductCard({ item, generics, isB2b = true, ...props }: Props) {
  const { atHome, stBuy } = props;
  const firstPartner = useAppSelector(({ cart }) => cart.sections[0]?.partner_id);
  const partnerId = props.partnerId ?? firstPartner;
  const { preText, formattedPrice, discount } = useItemPrice({ item });
  const { isLoading, press } = useCardPress(item, partnerId, atHome);
  const add = useAddToCart(partnerId);
  const width = useCardWidth();
  const offer = cardOffer(item, stBuy);
  const product: Partial<ProductSummary> & Partial<ProductDetail> = item;
  const name = generics ? item.fab : productName(item);
  return (
    <View style={[styles.card, { width }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ busy: isLoading }}
        activeOpacity={0.6}
        onPress={press}
        style={[styles.product, isLoading && styles.loading]}
      >
        <Image source={{ uri: getImageFromProduct(item) }} resizeMode="contain" style={styles.picture} />
        {isB2b ? (
          <>
            <View style={styles.offer}>
              {offer.shows === 'lock' && <AnvisaCardMessage {...item} />}
              {offer.shows === 'status' && <ProductStatusTag item={item} />}
              {offer.shows === 'price' && (
                <>
                  {/* Says that a price is only an average or the lowest one. */}
                  {!!preText && <Text mediumTiny>{preText}</Text>}
                  <Text bold color={appTheme.grey80} mb={discount ? '2px' : '10px'}>
                    {formattedPrice}
                  </Text>
                  <DiscountTag item={item} />
                </>
              )}
            </View>
            <Text size={13} numberOfLines={2} color={appTheme.titleGrey}>
              {name}
            </Text>
            <Line text={item.ap} />
            <Line text={productForm(item)} color={appTheme.gray48} />
          </>
        ) : (
          <>
            <Text bold color={appTheme.third}>
              {plainPrice(item)}
            </Text>
            <Text size={13} numberOfLines={2} color={appTheme.grey60}>
              {name}
            </Text>
            <Line text={item.ap} />
            <Line text={withoutGaps(product.cc)} />
            <Line text={withoutGaps(product.fm)} />
          </>
        )}
      </TouchableOpacity>
      {isB2b && offer.canAdd && add && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`Adicionar ${productName(item) ?? 'produto'} ao carrinho`}
          onPress={() => add(item)}
          hitSlop={6}
          style={styles.add}
        >
          <Icon family="MaterialIcons" name="add" size={30} color={appTheme.primary} />
        </TouchableOpacity>
      )}
      {isOn(item.st_delivery_express) && <ExpressImage style={styles.express} />}
    </View>
  );
});

const Line = ({ text, color }: { text?: string; color?: string }) =>
  text ? (
    <Text mediumTiny numberOfLines={2} color={color}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray97,
    backgroundColor: appTheme.white,
  },
  product: { flex: 1, padding: 9 },
  loading: { opacity: 0.5 },
  picture: { width: 90, height: 90, alignSelf: 'center', marginBottom: 10 },
  offer: { minHeight: 46, marginBottom: 4 },
  // In pixels from the top, because a percentage would move the button over the texts if these are large.
  add: {
    position: 'absolute',
    top: 66,
    right: '7%',
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.3)',
  },
  // The padding makes it large enough to press: next to it, a press would open the card.
  express: { position: 'absolute', top: 1, right: '7%', marginRight: -10, padding: 10 },
});
