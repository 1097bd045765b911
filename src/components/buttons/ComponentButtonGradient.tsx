/*
 * Draws a button with a bold white label on the brand gradient, using the shared theme styles.
 */
import { Text, TouchableOpacity } from 'react-native';
import { baseFonts, baseStyles } from '../theme';
import { BrandGradient } from './BrandGradient';

type Props = { label?: string; onPress?: () => void };

export function ComponentButtonGradient({ label, onPress }: Props) {
  // The radius of 50 gives fully round ends as long as the button is no higher than 100.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <BrandGradient
        style={[
          baseStyles.btn_md,
          baseStyles.alignCenter,
          baseStyles.shadowLg,
          { margin: 2, borderRadius: 50 },
        ]}
      >
        <Text style={[baseFonts.FONT_15_BOLD, baseStyles.textWhite]}>{label}</Text>
      </BrandGradient>
    </TouchableOpacity>
  );
}
