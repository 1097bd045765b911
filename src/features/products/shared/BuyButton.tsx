/*
 * Draws the button with which product cards offer buying and, with another colour and icon, their
 * other actions. While `loading` is set it can't be pressed and a spinner replaces the text, but
 * the icon stays.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { type Glyph, Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

type Props = {
  onPress: () => void;
  text?: string;
  /** The product's name, which tells the many buttons of a list apart for a screen reader. */
  product?: string;
  /** The look for actions other than buying. */
  others?: boolean;
  icon?: Glyph<'MaterialIcons'>;
  useIcon?: boolean;
  loading?: boolean;
  /**
   * Wins over both the usual blue and the grey of `others`.
   */
  color?: string;
};

export function BuyButton({
  onPress,
  text = 'Adicionar',
  product,
  others,
  icon = 'add-shopping-cart',
  useIcon = true,
  loading,
  color,
}: Props) {
  // The label joins text and product, so "Adicionar" and "Dorfim" are read as "Adicionar Dorfim";
  // without a product the filter leaves the text alone, with no trailing space.
  return (
    <TouchableOpacity
      row
      accessibilityLabel={[text, product].filter(Boolean).join(' ')}
      disabled={loading}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color ?? (others ? appTheme.gray44 : appTheme.blue) }]}
    >
      {useIcon && <Icon family="MaterialIcons" name={icon} size={18} color={appTheme.white} />}
      {loading ? (
        <ActivityIndicator color={appTheme.white} accessibilityLabel="Enviando" />
      ) : (
        <Text size={14} color={appTheme.white} flexShrink={1}>
          {text}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 12,
    gap: 8,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
