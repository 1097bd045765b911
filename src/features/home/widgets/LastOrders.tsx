/*
 * Shows an order as a card with its date, its number of products and the first few of them. The
 * header's button and the dots below the list do the same: they hand the whole order to `onPress`,
 * including the products that aren't listed. What buying again means is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { LatestOrder } from '../../../types/home';
import { weekDay } from '../../../utils/dates';

type Props = { item: LatestOrder; onPress: (order: LatestOrder) => void };
/**
 * With 5 products the card lists 3, and the dots appear with a label that names all 5. With
 * exactly 3 there are no dots, since nothing is hidden.
 */
const SHOWN = 3;

/** A recent order, with the button that buys it again. */
export function LastOrders({ item, onPress }: Props) {
  // `items` must be an array, though it may be empty: its length is read without a check.
  const { dt_request, items } = item;
  const date = weekDay(dt_request, 'DD [de] MMMM');
  // Passes the order itself and not the shortened list, so a change of `SHOWN` affects only what
  // is displayed.
  const buyAgain = () => onPress(item);
  return (
    <View style={styles.card}>
      <View row alignItems="center" justifyContent="space-between" gap={8} mb="12px">
        <View flexShrink={1}>
          <Text bold>{date}</Text>
          <Text mediumTiny color={appTheme.gray48}>{`${items.length} produtos`}</Text>
        </View>
        <TouchableOpacity
          accessibilityLabel={`Pedir de novo: ${date}`}
          onPress={buyAgain}
          style={styles.button}
        >
          <Text bold size={13} color={appTheme.blue}>
            Pedir de novo
          </Text>
        </TouchableOpacity>
      </View>
      <View gap={8}>
        {items.slice(0, SHOWN).map(({ nm, img }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an order may hold the same product twice
          <View key={place} row alignItems="center" gap={8}>
            <View style={styles.badge}>
              <Image source={{ uri: img }} size={20} resizeMode="contain" />
            </View>
            <Text flex={1} size={13} numberOfLines={2}>
              {nm}
            </Text>
          </View>
        ))}
      </View>
      {items.length > SHOWN && (
        <TouchableOpacity
          accessibilityLabel={`Pedir de novo todos os ${items.length} produtos`}
          onPress={buyAgain}
          style={styles.more}
        >
          <View row gap={3} style={styles.dots}>
            {[0, 1, 2].map(place => (
              <View key={place} size={4} borderRadius={2} bg={appTheme.gray48} />
            ))}
          </View>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The sizes of `more` and `dots` depend on each other. The dots' pill is 4 + 2 × 6 = 16 high, so
 * centring it in 44 leaves 14 above and below. The margin of -14 takes back the space below, and
 * -4 reduces the space above to 10. Whoever changes the pill's height or `minHeight` has to adapt
 * these margins. Likewise the radius of `button` is half its minimum height, and that of `badge`
 * half its width, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  button: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: appTheme.blue,
  },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.gray97,
  },
  // High enough for a finger, without moving the dots.
  more: {
    alignSelf: 'flex-start',
    minHeight: 44,
    marginTop: -4,
    marginBottom: -14,
    justifyContent: 'center',
  },
  dots: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: appTheme.gray89,
  },
});
