import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { DeliveryType } from '../../../types/delivery';
import { isOn } from '../../../utils/amounts';
import { SubsidyValueTag } from '../shared/SubsidyValueTag';
import { canSubsidiseDelivery, feeTexts, isOffered } from './deliveryTypeRules';
import { SubsidyToggle } from './SubsidyToggle';

type Props = {
  item: DeliveryType;
  selected: boolean;
  isCompounded?: boolean;
  onSelect: (item: DeliveryType) => void;
};

/** Of the compounded options, the one whose price comes with the medicine's. */
const UNPRICED = 16;

/** One way of delivery with its time and price; left out where it doesn't suit the cart. */
export function Item({ item, selected, isCompounded = false, onSelect }: Props) {
  const cart = useAppSelector(state => state.cart);
  const user = useAppSelector(state => state.user);
  const persistedCart = useAppSelector(state => state.persistedCart);
  if (!isCompounded && !isOffered(item, cart)) return null;

  // The cart's subsidy pays no compounded medicine.
  const subsidy = selected && !isCompounded ? cart.deliverySubsidyValue : 0;
  const companyPays = isOn(user.st_company_delivery_fee);
  const { isCharged, before, price, free } = feeTexts(item, {
    cartTotal: cart.cartTotal,
    companyPays,
    subsidy,
  });
  const forecast = cart.sections[cart.sectionIndex]?.forecast_info?.at(-1)?.[item.id]?.msg;
  const hasForecast = !isCompounded && !isOn(item.st_delivery_express) && forecast;
  return (
    <View style={[styles.card, selected && styles.selected]}>
      <TouchableOpacity
        row
        gap={10}
        minHeight={44}
        alignItems="center"
        accessibilityRole="radio"
        aria-checked={selected}
        onPress={() => onSelect(item)}
      >
        <View flex={1}>
          {!!item.no_delivery_group_app && <Text bold>{item.no_delivery_group_app}</Text>}
          <Text>{hasForecast || item.ds_delivery_time}</Text>
          <SubsidyValueTag
            style={styles.tag}
            subsidyValue={cart.deliverySubsidyValue}
            usingRefundValue={
              selected &&
              !isCompounded &&
              isCharged &&
              persistedCart.useSubsidyForDelivery &&
              canSubsidiseDelivery(user, persistedCart.my_card)
            }
          />
        </View>
        {selected && <Selected />}
        {!(isCompounded && item.delivery_id === UNPRICED) && (
          <View maxWidth={130}>
            {!!before && (
              <Text mediumTiny right style={{ textDecorationLine: 'line-through' }}>
                {before}
              </Text>
            )}
            <Text bold right color={isCharged && !companyPays ? appTheme.black : appTheme.third}>
              {price}
            </Text>
            {!!free && (
              <Text mediumTiny right>
                {free}
              </Text>
            )}
          </View>
        )}
      </TouchableOpacity>
      {selected && isCharged && !isCompounded && <SubsidyToggle />}
    </View>
  );
}

export const Selected = ({ size = 20 }: { size?: number }) => (
  <Icon family="FontAwesome" name="check-circle" size={size} color={appTheme.third} />
);

const styles = StyleSheet.create({
  card: {
    marginVertical: 5,
    padding: 10,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: appTheme.white,
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.15)',
  },
  tag: { alignSelf: 'flex-start', marginTop: 4 },
  selected: { borderColor: appTheme.third },
});
