import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';

type Props = {
  wppNumber: string;
  /** Number of lines in the cart; if there are any, the button is placed above the cart bar. */
  cartLength?: number;
  /** False where no cart bar is drawn. */
  calculateCart?: boolean;
  color?: string;
  text?: string;
};

/** Opens a chat with the given number in WhatsApp; lies over the bottom right corner of its screen. */
export function WppButton({
  wppNumber,
  cartLength = 0,
  calculateCart = true,
  color = appTheme.caribbeanGreen,
  text = 'Fale conosco!',
}: Props) {
  const isExpress = useAppSelector(
    ({ cart }) => cart.expressOnly && isOn(cart.deliveryType?.st_delivery_express),
  );
  const isRaised = calculateCart && cartLength > 0;
  const look = isRaised
    ? // The bar is higher with its notice about express products.
      { width: 175, bottom: isExpress ? 125 : 60, backgroundColor: appTheme.caribbeanGreen }
    : { bottom: 10, backgroundColor: color };
  return (
    <TouchableOpacity
      row
      style={[styles.button, look]}
      onPress={() => openAddress(`whatsapp://send?phone=${wppNumber}`)}
    >
      <Icon family="FontAwesome" name="whatsapp" size={22} color={appTheme.white} />
      <Text bold color={appTheme.white}>
        {isRaised ? 'Fale conosco!' : text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 10,
    minHeight: 50,
    gap: 10,
    paddingVertical: 3,
    paddingHorizontal: 15,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
