/*
 * Draws one entry of a product list: a title, or a card whose tags, price and button depend on the
 * product's state. `cardOffer` decides what stands in the middle of the card and `cardButton`
 * which action is offered below it; both take the treatment mode into account. A tap goes through
 * `useCardTap`, which loads the product before it navigates, while buying goes through
 * `useAddToCart`. Reminders, alternatives and custom actions are handed back to the list by
 * callbacks.
 */
import { memo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { tracker } from '../../../services/tracking';
import { useAppSelector } from '../../../store';
import { offeredTiers } from '../../../store/cartRules/labTiers';
import { showsPrice, withEffectiveStatus } from '../../../store/cartRules/productStatus';
import type { ProductSummary } from '../../../types/catalogue';
import { isOn } from '../../../utils/amounts';
import { getImageFromProduct } from '../../../utils/productImage';
import { useNavigation } from '../../../utils/useNavigation';
import { ExpressImage } from '../../cart/shared/ExpressImage';
import { AnvisaCardMessage } from './AnvisaCardMessage';
import { BuyButton } from './BuyButton';
import { DiscountTag } from './DiscountTag';
import { cardButton, cardOffer, isCheapest, reminderText } from './drugItemRules';
import { InstallmentsValue } from './InstallmentsValue';
import { ItemPrice } from './ItemPrice';
import { LabTag, labTagTexts } from './LabTag';
import { ProductLoadingModal } from './ProductLoadingModal';
import { ProductStatusTag } from './ProductStatusTag';
import { CoverageTag, GenericTag, PromotionTag, SubsidyTag } from './productTags';
import { SeeGenerics } from './SeeGenerics';
import { sectionFor } from './sectionOf';
import { useAddToCart } from './useAddToCart';
import { useOpenProduct } from './useOpenProduct';
import { useTreatmentMode } from './useTreatmentMode';

/** A title between the products of a list. */
export type ListTitle = { header: string };

type Props = {
  drugItem: ProductSummary | ListTitle;
  /** Called with the active ingredient of a discontinued product. */
  seeAlternatives?: (ingredient: string) => void;
  /** Called with the text that asks for a notice when the product is available again. */
  rememberMe?: (text: string) => void;
  /** The text of `rememberMe` is being sent. */
  loading?: boolean;
  /** Client id of the user's company. */
  ic?: number | null;
  /** Lowest price of the list; a product with this price is marked. */
  lowestPrice?: number | false;
  /** Called instead of opening the product. */
  onPress?: () => void;
  textBlack?: boolean;
  /**
   * Limits the lines of `ap` and of `fab`, each on its own; the product's name is not cut.
   */
  descriptionLines?: number;
  /**
   * Left out, it counts as true; an explicit false hides the picture.
   */
  renderImage?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  /** Replaces the product's usual button by one with this action. */
  customOnPress?: (item: ProductSummary) => void;
  /**
   * Has an effect just together with `customOnPress`, as has `customButtonText`. Without a text,
   * the button falls back to "Adicionar".
   */
  customColor?: string;
  customButtonText?: string;
  renderArrow?: boolean;
};

/** A product of a list, or a title between products. */
export const DrugItem = memo(function DrugItem({ drugItem, ...props }: Props) {
  // `in` comes first because a product has no `header` to read. The title's branch needs no
  // further props; a product takes them along to its card.
  if (!('header' in drugItem && drugItem.header))
    return <Card item={drugItem as ProductSummary} {...props} />;
  return (
    <View style={styles.title}>
      <Text bold accessibilityRole="header">
        {drugItem.header}
      </Text>
    </View>
  );
});

function Card({ item, ...props }: Omit<Props, 'drugItem'> & { item: ProductSummary }) {
  // Read once here and handed down, so that tags, offer, button and tap agree on the mode.
  const isTreatment = useTreatmentMode();
  const { isLoading, cancel, press } = useCardTap(item, isTreatment, props.onPress);
  // One value picks one block: 'lock' shows the lock's message, 'none' the way to the generics,
  // 'price' the price. The status tag is left out for a lock and in a treatment.
  const offer = cardOffer(item, { isTreatment });
  // Black if the effective status lets the price show or the list insists on it; otherwise the
  // texts are greyed.
  const color = showsPrice(withEffectiveStatus(item)) || props.textBlack ? appTheme.black : appTheme.gray86;
  return (
    // The whole card opens the product; for keyboards and screen readers only the name does.
    <TouchableOpacity
      row
      accessible={false}
      focusable={false}
      accessibilityRole="none"
      activeOpacity={0.7}
      onPress={press}
      style={styles.card}
    >
      {props.renderImage !== false && (
        <Image
          source={{ uri: getImageFromProduct(item) }}
          resizeMode="contain"
          style={[styles.picture, props.imageStyle]}
        />
      )}
      <View flex={1}>
        <Tags item={item} isTreatment={isTreatment} ic={props.ic} lowestPrice={props.lowestPrice} />
        <View row>
          <View flex={1}>
            <TouchableOpacity
              onPress={press}
              accessibilityLabel={[item.nome_medicamento, item.ap].filter(Boolean).join(', ')}
            >
              <Text bold color={color}>
                {item.nome_medicamento}
              </Text>
              <Text size={13} color={color} numberOfLines={props.descriptionLines}>
                {item.ap}
              </Text>
            </TouchableOpacity>
          </View>
          {hasExpress(item) && <ExpressImage />}
        </View>
        {!!item.fab && (
          <Text mediumTiny color={color} numberOfLines={props.descriptionLines}>
            {item.fab}
          </Text>
        )}
        <View gap={4} mt="6px">
          {offer === 'lock' && <AnvisaCardMessage {...item} numberOfLines={10} />}
          {offer === 'none' && <SeeGenerics item={item} />}
          {offer === 'price' && <Price item={item} />}
          {!isTreatment && offer !== 'lock' && (
            <View alignItems="flex-start">
              <ProductStatusTag item={item} />
            </View>
          )}
          <CardButton item={item} isTreatment={isTreatment} {...props} />
        </View>
      </View>
      {props.renderArrow && (
        <View justifyContent="center" ml="8px">
          <ArrowButton />
        </View>
      )}
      <ProductLoadingModal loading={isLoading} onClose={cancel} />
    </TouchableOpacity>
  );
}

/**
 * Needs the express flag, status 1 and real stock together. A missing stock counts as 0, so such a
 * product gets no express sign.
 */
const hasExpress = (item: ProductSummary) =>
  isOn(item.st_delivery_express) && item.product_status_id === 1 && (item.qt_real_stock ?? 0) > 0;

/** A tap opens the product's page or, for a treatment, the form that adds the product to it. */
function useCardTap(item: ProductSummary, isTreatment: boolean, onPress?: () => void) {
  const navigation = useNavigation();
  // May be undefined when the cart has no fitting section, which is why its fields are read with
  // `?.` below.
  const section = useAppSelector(({ cart }) => sectionFor(cart, item.partner_id));
  const { isLoading, open, cancel } = useOpenProduct();
  const press = () => {
    // The caller's action goes first, so it replaces the treatment form as well as the product's
    // page.
    if (onPress) return onPress();
    // The form gets its fields straight from the list entry, so nothing is loaded and no loading
    // dialog appears.
    if (isTreatment) {
      return navigation.push('NewTreatment', {
        nm: item.nome_medicamento,
        dosage: item.ap,
        treatment: 1,
        forma: item.forma,
        medicine_presentation_id: item.ia,
        medicine_presentation_code: item.ean,
      });
    }
    // A second tap during loading is dropped; otherwise the product could be looked up and opened
    // twice.
    if (isLoading) return;
    // Navigation waits in the callback, because the page needs the loaded `medicine`, which the
    // list entry doesn't contain. Without a section, the request type falls back to 0.
    open(item.ia, section?.partner_id, medicine =>
      navigation.navigate('Description', {
        tags: item.tags,
        medicine,
        fromProm: item.st_compra,
        partner_id: section?.partner_id,
        request_type_id: section?.request_type_id ?? 0,
      }),
    );
  };
  return { isLoading, cancel, press };
}

type PartProps = { item: ProductSummary; isTreatment: boolean };

function Tags({ item, isTreatment, ic, lowestPrice }: PartProps & Pick<Props, 'ic' | 'lowestPrice'>) {
  const isGeneric = item.tp === 'G';
  const isPromotion = isOn(item.st_promocao);
  // With none of the three flags, a gap of height 5 stands in for the row of tags. The row has a
  // negative top margin, so drawing it empty would shift the content below it.
  if (!isGeneric && !isPromotion && !isOn(item.st_refund)) return <View height={5} />;
  return (
    <View row flexWrap="wrap" justifyContent="flex-end" gap={3} style={styles.tags}>
      {isCheapest(item, { isTreatment, lowestPrice }) && <PromotionTag text="Menor preço" />}
      {isGeneric && <GenericTag />}
      {isPromotion && !!ic && !isTreatment && <PromotionTag />}
      <SubsidyTag item={item} />
      <CoverageTag item={item} />
    </View>
  );
}

function Price({ item }: { item: ProductSummary }) {
  // A product with the refund flag gets no tiers and so no laboratory tag. The length test below
  // is also needed because `labTagTexts` reads the last tier and would throw on an empty list.
  const tiers = isOn(item.st_refund) ? [] : offeredTiers(item);
  return (
    <>
      <DiscountTag item={item} />
      <ItemPrice item={item} />
      <InstallmentsValue item={item} />
      {tiers.length > 0 && <LabTag {...labTagTexts(tiers)} dataList={tiers} />}
    </>
  );
}

/**
 * Picks the first action that applies: the list's own, then alternatives, then a reminder, then
 * buying. It draws nothing if none of them does.
 */
function CardButton({ item, isTreatment, ...props }: PartProps & Omit<Props, 'drugItem'>) {
  // Called before the early returns, because React needs the same hooks in the same order at each
  // render, even when a custom button makes the result unnecessary.
  const add = useAddToCart(item.partner_id);
  const product = item.nome_medicamento;
  const { customOnPress, customButtonText, customColor } = props;
  if (customOnPress) {
    return (
      <BuyButton
        product={product}
        useIcon={false}
        text={customButtonText}
        color={customColor}
        onPress={() => customOnPress(item)}
      />
    );
  }
  const button = cardButton(item, { isTreatment });
  if (button === 'alternatives') {
    // The event is tracked before the list reacts. A product without `pa` passes an empty string,
    // since the callback expects text.
    const press = () => {
      tracker('product_discontinued_alternatives', { ean: item.ean });
      props.seeAlternatives?.(item.pa ?? '');
    };
    return <BuyButton others product={product} icon="search" text="Ver alternativas" onPress={press} />;
  }
  if (button === 'remind') {
    // The wording comes from `reminderText`; sending it is the list's job, which reports its
    // progress back through `loading`.
    const press = () => props.rememberMe?.(reminderText(item));
    return (
      <BuyButton
        others
        product={product}
        icon="alarm"
        text="Avise-me"
        loading={props.loading}
        onPress={press}
      />
    );
  }
  // Buying needs both the rule's consent and an `add` function. If `useAddToCart` gives none for
  // this partner, the button is left out instead of being shown without effect.
  return button && add ? <BuyButton product={product} onPress={() => add(item)} /> : null;
}

const styles = StyleSheet.create({
  title: {
    margin: 15,
    paddingTop: 15,
    borderTopWidth: 1,
    borderColor: '#dddddd',
  },
  card: {
    marginHorizontal: 10,
    marginVertical: 5,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray97,
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.1)',
  },
  picture: { width: 90, height: 90, marginRight: 10 },
  /** Places the tags at the card's upper edge. */
  tags: { marginTop: -10, marginBottom: 6 },
});
