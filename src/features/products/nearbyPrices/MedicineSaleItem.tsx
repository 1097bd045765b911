/*
 * Draws a pharmacy's offer in one of two layouts. With `isSubscriber` it starts with `fab` and
 * shows `custo`, with `pc` struck through if that is higher; otherwise it starts with the pharmacy
 * and shows `pcf`. Both layouts share the line with strength and form and the button that calls
 * `addCart`, which appears under the same conditions in each.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Dot, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { NearbyPrice } from '../../../types/nearbyPrice';
import { isOn, readAmount } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { withoutGaps } from '../shared/productCardRules';
import { BestPriceFlag, type PriceKind } from './BestPriceFlag';

type Props = {
  medicine: NearbyPrice;
  /**
   * Called without arguments, so the caller has to bind it to this offer.
   */
  addCart: () => void;
  /** The layout for a company's employee. */
  isSubscriber?: boolean;
  index?: number;
  /**
   * The best price flag needs "drugstore" here, `index` 0 and the layout without `isSubscriber`.
   */
  bestPriceFlag?: PriceKind;
};

/**
 * Shows the price text as it came and reads the amount just to detect a missing one: undefined or
 * 0 gives the dash.
 */
const priceText = (price: string | undefined) => (readAmount(price) ? `R$ ${price}` : 'R$ -');

/** A pharmacy's offer, with the button that adds it to the cart. No screen shows it now. */
export function MedicineSaleItem({ medicine, addCart, isSubscriber, index, bestPriceFlag }: Props) {
  // `custo` decides about the button in both layouts, also where `pcf` is the price shown: it must
  // be above 0, and `st_compra` must be on.
  const { fab, nmf, pc, custo, pcf } = medicine;
  // Compares whole reais: 20.90 against 20.10 becomes 20 > 20, so no struck-through price appears,
  // while 25.00 against 20.10 does show one.
  const isReduced = Math.floor(readAmount(pc)) > Math.floor(readAmount(custo));
  return (
    <View bg={appTheme.white} p="15px" gap={5}>
      {isSubscriber ? (
        <Text bold>{fab}</Text>
      ) : (
        <>
          {index === 0 && bestPriceFlag === 'drugstore' && <BestPriceFlag />}
          <PharmacyHeading item={medicine} />
          <Text bold>{nmf}</Text>
        </>
      )}
      <Presentation medicine={medicine} />
      {isSubscriber && isReduced && (
        <Text color={appTheme.gray48} style={{ textDecorationLine: 'line-through' }}>
          {priceText(pc)}
        </Text>
      )}
      <View row flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={10}>
        <Text bold subtitle>
          {priceText(isSubscriber ? custo : pcf)}
        </Text>
        {readAmount(custo) > 0 && isOn(medicine.st_compra) && (
          <TouchableOpacity row onPress={addCart} style={styles.add}>
            <Icon family="MaterialIcons" name="add-shopping-cart" size={18} color={appTheme.blue} />
            <Text color={appTheme.blue}>Adicionar</Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

/** The pharmacy button does nothing, because no screen shows the pharmacy's location. */
function PharmacyHeading({ item }: { item: NearbyPrice }) {
  const navigation = useNavigation();
  return (
    <View row alignItems="center" justifyContent="space-between">
      <Text mediumTiny>Comprar pela farmácia</Text>
      <TouchableOpacity
        accessibilityLabel={`Onde fica: ${item.nmf}`}
        onPress={() => navigation.navigate('MainGoToPharmacy' as string, { item })}
      >
        <Icon family="FontAwesome" name="map-marker" size={24} color={appTheme.blue} />
      </TouchableOpacity>
    </View>
  );
}

function Presentation({ medicine }: { medicine: NearbyPrice }) {
  // Both are cleaned first, so that the checks below see the text that would be drawn. The dot
  // needs both parts: a strength without a form stands alone, with no dot after it.
  const [strength, form] = [withoutGaps(medicine.cc), withoutGaps(medicine.fm)];
  return (
    <View row flexWrap="wrap" alignItems="center">
      {!!strength && <Text mediumTiny>{strength}</Text>}
      {!!strength && !!form && <Dot />}
      {!!form && <Text mediumTiny>{form}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: appTheme.blue,
  },
});
