/*
 * Lays a gradient pill over the bottom of its parent, with the touchable inside the gradient
 * rather than around it. The caller's `style` comes after the pill's own, so it can override the
 * position or the margin.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { appTheme } from '../theme';
import { Text } from '../uiKit';
import { BrandGradient } from './BrandGradient';

type Props = { text?: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** A pill over the bottom of its parent. */
export const FloatingGradientButton = memo(({ text, onPress, style }: Props) => (
  <BrandGradient style={[styles.pill, style]}>
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.touchable}>
      <Text bold center color={appTheme.white}>
        {text}
      </Text>
    </TouchableOpacity>
  </BrandGradient>
));
// `memo` gets an arrow function without a name, so developer tools need this one.
FloatingGradientButton.displayName = 'FloatingGradientButton';

/**
 * `flex: 1` stretches the touchable over the pill's minimum height.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 44,
    margin: 20,
    borderRadius: 30,
    zIndex: 999,
    elevation: 7,
    boxShadow: '0px 1px 7px rgba(0, 0, 0, 0.3)',
  },
  touchable: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 3,
    paddingHorizontal: 10,
  },
});
