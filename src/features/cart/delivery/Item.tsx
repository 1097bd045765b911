/*
 * Draws one selectable row for a delivery type. Its fee texts, delivery time, subsidy and
 * visibility are derived in describe from the item, the parent's choice and the Redux state, and
 * Item reads them through a single selector. The row keeps no state of its own: a press only calls
 * onSelect, and the tick and border change once the parent passes a new selected value.
 */
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { RootState } from '../../../store/rootReducer';
import type { DeliveryType } from '../../../types/delivery';
import { isOn } from '../../../utils/amounts';
import { SubsidyValueTag } from '../shared/SubsidyValueTag';
import { canSubsidiseDelivery, feeTexts, isOffered } from './deliveryTypeRules';
import { SubsidyToggle } from './SubsidyToggle';

/**
 * With isCompounded set, the row skips the check whether the type is offered, the forecast, the
 * subsidy and its toggle.
 */
type Props = {
  item: DeliveryType;
  selected: boolean;
  isCompounded?: boolean;
  onSelect: (item: DeliveryType) => void;
};

/** The `delivery_id` of the delivery of compounded medicines for which no price is shown. */
const UNPRICED = 16;

type Choice = Pick<Props, 'selected' | 'isCompounded'>;

/** The row's texts, and what else it shows for the current cart. */
function describe(item: DeliveryType, { selected, isCompounded }: Choice, state: RootState) {
  const { cart, user, persistedCart } = state;
  // The subsidy is for the cart's products, not for compounded medicines.
  const takesSubsidy = selected && !isCompounded;
  // Returned as well as passed to feeTexts, because isCharged stays true when the company pays,
  // and the price must then still get the colour of a free delivery.
  const companyPays = isOn(user.st_company_delivery_fee);
  // Only the chosen row takes the subsidy off its fee. With a fee of 7 and a subsidy of 2, that
  // row shows 5 beside the struck-through 7, while the others still show 7.
  const fee = feeTexts(item, {
    cartTotal: cart.cartTotal,
    companyPays,
    subsidy: takesSubsidy ? cart.deliverySubsidyValue : 0,
  });
  // The latest forecast of the current section, looked up by the type's id. A missing section, an
  // empty list or an absent entry gives undefined, and the time then falls back to
  // ds_delivery_time, as it does for express types.
  const forecast = cart.sections[cart.sectionIndex]?.forecast_info?.at(-1)?.[item.id]?.msg;
  return {
    ...fee,
    companyPays,
    isHidden: !isCompounded && !isOffered(item, cart),
    time: (!isCompounded && !isOn(item.st_delivery_express) && forecast) || item.ds_delivery_time,
    subsidy: cart.deliverySubsidyValue,
    usesSubsidy:
      takesSubsidy && fee.isCharged && persistedCart.useSubsidyForDelivery && canSubsidiseDelivery(state),
  };
}

/** A delivery type with its time and price; hidden if it isn't offered for this cart. */
export function Item({ item, selected, isCompounded = false, onSelect }: Props) {
  // describe builds a new object on each call, so without shallowEqual the row would render again
  // after every dispatched action.
  const { isHidden, isCharged, companyPays, before, price, free, ...row } = useAppSelector(
    state => describe(item, { selected, isCompounded }, state),
    shallowEqual,
  );
  // This has to stay below the selector, since hooks must run on every render.
  if (isHidden) return null;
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
          <Text>{row.time}</Text>
          <SubsidyValueTag style={styles.tag} subsidyValue={row.subsidy} usingRefundValue={row.usesSubsidy} />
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

/**
 * The unselected card has a white border of the same width, so selecting it changes only the
 * colour and nothing moves.
 */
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
