import { type StyleProp, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { hasHomeIndicator } from '../../platform/homeIndicator';
import { baseColors, baseFonts, baseStyles } from '../theme';
import { BrandGradient } from './BrandGradient';

type Props = { label?: string; onPress?: () => void; styles?: StyleProp<ViewStyle>; disabled?: boolean };

const disabledFill = [baseColors.DISABLED, baseColors.DISABLED, baseColors.DISABLED] as const;

/** The bar at the foot of a screen with its one action. */
export function ComponentFooter({ label = '', onPress, styles, disabled = false }: Props) {
  return (
    <View style={[baseStyles.bgWhite, { paddingVertical: hasHomeIndicator ? 20 : 10 }, styles]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ disabled }}
        onPress={onPress}
        disabled={disabled}
      >
        <BrandGradient
          colors={disabled ? disabledFill : undefined}
          style={[
            baseStyles.alignCenter,
            { marginHorizontal: 15, marginVertical: 15, paddingVertical: 10, borderRadius: 50 },
          ]}
        >
          <Text style={[baseFonts.FONT_15_BOLD, disabled ? baseStyles.textDark : baseStyles.textWhite]}>
            {label.toUpperCase()}
          </Text>
        </BrandGradient>
      </TouchableOpacity>
    </View>
  );
}
