/*
 * Draws the top of a product's page: photos, name with the favourite star, tags, and then either a
 * message for a locked product or its offer. DetailsPage uses the name, tags and star itself and
 * passes the remaining props on as one bundle to Offer, which works out the prices and hands the
 * button's props to ActionButton. Two price paths meet in Offer: subscribers see the price from
 * useItemPrice, others the best known one from pagePrices.
 */
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Icon } from '../../../components/Icon';
import { ActiveIngredientIcon } from '../../../components/illustrations/ActiveIngredientIcon';
import { ManufacturerIcon } from '../../../components/illustrations/ManufacturerIcon';
import { StatusTag } from '../../../components/texts/StatusTag';
import { useLongestWord } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { offeredTiers } from '../../../store/cartRules/labTiers';
import type { ProductDetail, ProductTag } from '../../../types/catalogue';
import { isOn } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { ExpressImage } from '../../cart/shared/ExpressImage';
import { AnvisaCardMessage } from '../shared/AnvisaCardMessage';
import { BuyButton } from '../shared/BuyButton';
import { DiscountTag } from '../shared/DiscountTag';
import { cardButton } from '../shared/drugItemRules';
import { InstallmentsValue } from '../shared/InstallmentsValue';
import { LabTag } from '../shared/LabTag';
import { ProductStatusTag } from '../shared/ProductStatusTag';
import { useItemPrice } from '../shared/useItemPrice';
import { PriceLine, SubscriberPrice } from './PriceLine';
import { ProductPhotos } from './ProductPhotos';
import { informedPrice, statePrice, strickenPrice } from './pagePrices';

type Props = {
  medicine: ProductDetail;
  tags?: ProductTag[];
  /** The user can buy here: the page shows the cart's price and the buy button. */
  isSubscriber: boolean;
  /** The lowest known price near the user; 0 if there is none. */
  bestPrice: number;
  favorite: boolean;
  setFavorite: () => void;
  /** Undefined if the pharmacy doesn't serve the delivery place. */
  onBuy?: () => void;
  /**
   * Called by "Ver alternativas", the button for the 'alternatives' case of ActionButton.
   */
  onPressSeeMore: () => void;
  /**
   * Called by "Avise-me", the button for the 'remind' case; loadingRemember puts that same button
   * in its loading state.
   */
  onPressRememberMe: () => void;
  loadingRemember: boolean;
};

/** Largest text size of the name; a long word such as "Hidroclorotiazida" is drawn smaller, so that it isn't broken. */
const NAME_SIZE = 28;

/** The top of the product page. */
export function DetailsPage({ medicine, tags = [], favorite, setFavorite, ...offer }: Props) {
  const { foto_url, nm = '', ap, pa, fab } = medicine;
  // Only the first entry is tested: without a url there, the list counts as empty and no photo
  // area is drawn.
  const photos = foto_url?.[0]?.url ? foto_url.map(({ url }) => url) : [];
  /** Width left for the name beside the star. */
  const room = useWindowDimensions().width - 85;
  // Measured at full size, then used to scale the name down. In a window 360 wide, room is 275; a
  // longest word of 320 gives 28 × 275 / 320, about 24. Math.min keeps the size at 28 when the
  // word fits, and also when the measured width is 0, where the division gives Infinity.
  const nameWidth = useLongestWord(nm, NAME_SIZE);
  return (
    <View style={styles.block}>
      {photos.length > 0 && <ProductPhotos photos={photos} />}
      <View px="20px" pb="10px">
        <View row justifyContent="space-between" gap={10}>
          <Text
            flex={1}
            size={NAME_SIZE * Math.min(1, room / nameWidth)}
            mt="5px"
            fontFamily={appTheme.MontserratExtraBold}
            accessibilityRole="header"
            style={{ minWidth: 0 }}
          >
            {nm}
          </Text>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel="Favorito"
            aria-checked={favorite}
            onPress={setFavorite}
          >
            <Icon family="MaterialIcons" name={favorite ? 'star' : 'star-border'} size={35} color="#088abe" />
          </TouchableOpacity>
        </View>
        <Text middle>{ap}</Text>
        <View my="7px">
          <View row alignItems="center" justifyContent="space-between">
            <View row flex={1} flexWrap="wrap" gap={5} mb="5px">
              {tags.map(({ tag_nm, tag_color, tag_font_color }) => (
                <StatusTag key={tag_nm} status={tag_nm} color={tag_color} textColor={tag_font_color} />
              ))}
            </View>
            {isOn(medicine.st_delivery_express) && <ExpressImage />}
          </View>
          {!!pa && <SmallInfo Svg={ActiveIngredientIcon} name={pa} />}
          {!!fab && <SmallInfo Svg={ManufacturerIcon} name={fab} />}
        </View>
        {isOn(medicine.st_lock_buy) ? (
          <AnvisaCardMessage {...medicine} numberOfLines={10} />
        ) : (
          <Offer medicine={medicine} {...offer} />
        )}
        <LabDiscount medicine={medicine} />
      </View>
    </View>
  );
}

const SmallInfo = ({ Svg, name }: { Svg: ComponentType<SvgProps>; name: string }) => (
  <View row alignItems="center" mb="4px">
    <Svg width={15} height={15} />
    <Text roboto flex={1} mediumTiny ml="5px" color="#575757">
      {name}
    </Text>
  </View>
);

/**
 * Derived from Props, so that a handler added there reaches Offer, and through ActionProps the
 * button, without being listed again.
 */
type OfferProps = Omit<Props, 'tags' | 'favorite' | 'setFavorite'>;

/**
 * Mounted only while st_lock_buy is off, so a locked product shows the Anvisa message in place of
 * these prices and the button. The laboratory discount is outside this choice and can appear in
 * both cases.
 */
function Offer({ medicine, isSubscriber, bestPrice, ...actions }: OfferProps) {
  const uf = useAppSelector(state => state.persistedCart.delivery?.uf);
  // Runs for non-subscribers too, because a hook must not be called conditionally; its price is
  // then left unused.
  const { price } = useItemPrice({ item: medicine });
  const informed = informedPrice(medicine, bestPrice);
  // This is also the threshold for the struck price. With a shown price of 12, a custo of 12,00, a
  // known justo and a pc of 15,90, strickenPrice gives "R$ 15,90"; a pc of 11,00 is not above 12
  // and is passed over.
  const shownPrice = isSubscriber ? price : informed.price;
  const stricken = strickenPrice(medicine, { bestPrice, shownPrice });
  // Subscribers never get this line. For others it is left out when vl_min is unknown or equals
  // bestPrice, as with 10 and 10, since the same amount would appear twice.
  const inState = isSubscriber ? undefined : statePrice(medicine, bestPrice);
  // Statuses 3 and 4 hide only the discount tag; the price, the instalments and the status tag are
  // still drawn.
  const isAvailable = medicine.product_status_id !== 3 && medicine.product_status_id !== 4;
  return (
    <>
      {stricken && (
        <Text roboto subtitle color={appTheme.cinnabar} style={styles.stricken}>
          {stricken}
        </Text>
      )}
      {inState && <PriceLine label={`Melhor preço em ${uf ?? ''}: `} value={inState} />}
      <View row flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={10} mb="10px">
        <View flexShrink={1}>
          {isAvailable && <DiscountTag item={medicine} />}
          {isSubscriber ? (
            <SubscriberPrice item={medicine} />
          ) : (
            <PriceLine {...informed} value={informed.price ? formatMoney(informed.price) : 'R$ -'} />
          )}
          <InstallmentsValue item={medicine} />
        </View>
        {isSubscriber && <ActionButton medicine={medicine} {...actions} />}
      </View>
      <View row>
        <ProductStatusTag item={medicine} />
      </View>
    </>
  );
}

type ActionProps = Omit<OfferProps, 'isSubscriber' | 'bestPrice'>;

/**
 * Rendered for subscribers only. It picks one button from what cardButton decides, or none.
 */
function ActionButton({ medicine, onBuy, ...others }: ActionProps) {
  // A custo of exactly the string '-1' skips cardButton and falls to the default case, so no
  // button is shown.
  switch (medicine.custo === '-1' ? undefined : cardButton(medicine, {})) {
    case 'alternatives':
      return <BuyButton others icon="search" text="Ver alternativas" onPress={others.onPressSeeMore} />;
    case 'remind':
      return (
        <BuyButton
          others
          icon="alarm"
          text="Avise-me"
          loading={others.loadingRemember}
          onPress={others.onPressRememberMe}
        />
      );
    // onBuy is undefined when the pharmacy doesn't serve the delivery place, and then even an
    // addable product has no button.
    case 'add':
      return onBuy ? <BuyButton onPress={onBuy} /> : null;
    default:
      return null;
  }
}

/**
 * Shows the laboratory's tiers under the offer, or nothing if offeredTiers returns an empty list.
 */
function LabDiscount({ medicine }: { medicine: ProductDetail }) {
  const tiers = offeredTiers(medicine);
  // The label quotes the last tier in the order offeredTiers gives, while dataList receives all of
  // them. With v 8.5 and q 3 it says that each unit costs 8,50 from 3 units on. On an empty list,
  // at(-1) is undefined, which leads to null below.
  const last = tiers.at(-1);
  return last ? (
    <LabTag
      firstLabel="Desconto de laboratório"
      secondLabel={`[b]${formatMoney(last.v)}[b] cada a partir de ${last.q}`}
      thirdyLabel="Sujeito a aprovação"
      dataList={tiers}
    />
  ) : null;
}

const styles = StyleSheet.create({
  block: { paddingTop: 20, backgroundColor: appTheme.white },
  stricken: { textDecorationLine: 'line-through' },
});
