/*
 * Draws one coupon as a card that can be pressed, with title, minimum purchase and date. Whether
 * it is `active` drives the rest: an inactive coupon turns grey, loses its arrow and gets a band
 * at the bottom saying why it can't be used.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../components/Icon';
import { CouponIcon } from '../../../components/illustrations/CouponIcon';
import { InactiveCouponIcon } from '../../../components/illustrations/InactiveCouponIcon';
import { ServiceCouponIcon } from '../../../components/illustrations/ServiceCouponIcon';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity } from '../../../components/uiKit';
import type { Coupon } from '../../../types/coupons';
import { formatMoney } from '../../../utils/formatMoney';
import { cardTitle, destinationText } from './couponWording';

/**
 * `active` may be a number, so 0 counts as inactive. The card writes `!!active` before the arrow
 * because React Native would otherwise try to render the 0 itself, outside a text.
 */
type Props = { item: Coupon; active?: boolean | number; onPress?: () => void };

const GREY = appTheme.dimGray;

export function CouponCard({ item, active, onPress }: Props) {
  // Inactivity is checked first, so an inactive coupon for a service gets the inactive picture,
  // not the service one.
  const Picture = !active ? InactiveCouponIcon : destinationText(item) ? ServiceCouponIcon : CouponIcon;
  const color = active ? undefined : GREY;
  // `Number` turns a minimum of null or "0" into 0 and a missing one into NaN. Both are falsy and
  // read as valid for all purchases, while "50.00" becomes 50 and shows the amount.
  return (
    <TouchableOpacity onPress={onPress} style={couponCard.card}>
      <View style={couponCard.row}>
        <View style={styles.words}>
          <View style={styles.title}>
            <Picture width={25} height={25} />
            <Text bold color={color} flex={1}>
              {cardTitle(item)}
            </Text>
          </View>
          <Text color={color}>
            {Number(item.min_price)
              ? `Para compras a partir de ${formatMoney(item.min_price)}`
              : 'Para todas as compras'}
          </Text>
          <Text color={GREY}>{dateText(item, active)}</Text>
        </View>
        {!!active && <ArrowButton />}
      </View>
      {!active && (
        <View style={styles.band}>
          <Icon family="FontAwesome" name="clock-o" size={15} style={{ marginRight: 8 }} />
          <Text mediumTiny flex={1}>
            {item.usage_coupon ? 'Cupom utilizado' : 'O prazo de validade terminou'}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

function dateText({ valid_until, usage_coupon }: Coupon, active: Props['active']) {
  // Use comes before expiry: an inactive coupon with both dates shows when it was used. With only
  // `valid_until` "31/12" it reads "Expirado em 31/12", or "Expira em 31/12" while active.
  if (!active && usage_coupon) return `Utilizado em ${usage_coupon}`;
  return valid_until ? `${active ? 'Expira' : 'Expirado'} em ${valid_until}` : 'Sem data de expiração';
}

export const couponCard = StyleSheet.create({
  card: {
    marginTop: 15,
    marginHorizontal: 20,
    borderRadius: 10,
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.2)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
});

/**
 * The band repeats the card's corner radius of 10, because the card doesn't clip its children and
 * square corners would stick out.
 */
const styles = StyleSheet.create({
  words: { flex: 1, gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: appTheme.gray93,
  },
});
