/*
 * Draws a pressable white card with rounded corners. The caller's props follow the default
 * elevation, and its styles follow the card's own, so both can override what is set here.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { appTheme } from '../../components/theme';
import { TouchableOpacity, type TouchableProps } from '../../components/uiKit';

type Props = Omit<TouchableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** A card in the club's style that can be pressed. */
export const DefaultContainer = ({ style, ...props }: Props) => (
  <TouchableOpacity elevation={2} {...props} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {
    marginVertical: 30,
    marginHorizontal: 15,
    padding: 20,
    borderRadius: 10,
    backgroundColor: appTheme.white,
  },
});
