/*
 * Draws the bar that names the current delivery place and holds the chooser that changes it. The
 * place is read from the persisted cart, while local state only tells whether the chooser is open.
 * Pressing the place opens the chooser as a modal; the chooser stores the choice itself, so the
 * new place comes back through the store and not through a callback.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderLeft } from '../../../components/headers/HeaderLeft';
import { useStatusBarHeight } from '../../../components/headers/useStatusBarHeight';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';
import { HeaderRight } from '../../account/shared/HeaderRight';
import { ChooseLocation } from './ChooseLocation';

/**
 * The colour selects between two looks: with one, white text and a back arrow; without one, dark
 * text on white and no arrow, so that `onBack` then has no effect.
 */
type Props = {
  color?: string;
  /** What the arrow does instead of opening the home. */
  onBack?: () => void;
};

/** Shows the delivery place; a press opens the chooser. If the header has a `color`, it also has an arrow to the home. */
export function DeliveryAddressHeader({ color, onBack }: Props) {
  const navigation = useNavigation();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const [isChoosing, setChoosing] = useState(false);
  const paddingTop = 10 + useStatusBarHeight();
  // Must stay below the hooks, because React needs the same hooks in each render. Until a place is
  // stored, neither the bar nor its chooser is drawn.
  if (!delivery) return null;

  // A pick-up point keeps its text in `local`, the other kinds of delivery in `address`.
  const isPickUp = delivery.type === 'pickUp';
  const place = isPickUp ? delivery.local : delivery.address;
  const textColor = color ? appTheme.white : appTheme.black;
  return (
    <View row style={[styles.row, { paddingTop, backgroundColor: color ?? appTheme.white }]}>
      {!!color && (
        <HeaderLeft color={color} func={onBack ?? (() => navigation.navigate('Main', { screen: 'Home' }))} />
      )}
      <TouchableOpacity
        style={styles.place}
        accessibilityLabel={`Receber pedido em ${place}`}
        accessibilityHint="Abre a escolha do local de entrega"
        onPress={() => setChoosing(true)}
      >
        <Text mediumTiny bold color={color ? appTheme.white : appTheme.third}>
          Receber pedido em
        </Text>
        <View row alignItems="center">
          <Icon
            family="MaterialCommunityIcons"
            name={isPickUp ? 'office-building' : 'motorbike'}
            color={textColor}
          />
          <Text mediumTiny numberOfLines={2} color={textColor} style={styles.placeText}>
            {place}
          </Text>
          <Icon family="Entypo" name="chevron-small-down" size={25} color={textColor} />
        </View>
      </TouchableOpacity>
      {settings.PRODUCTION !== 'true' && (
        <Text mediumTiny color={textColor} mr={10}>
          Stage!
        </Text>
      )}
      <HeaderRight black={Boolean(color)} />
      <ChooseLocation modal open={isChoosing} back={() => setChoosing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 10,
  },
  place: { flex: 1, marginLeft: 10, marginRight: 10 },
  placeText: { flexShrink: 1, marginLeft: 5 },
});
