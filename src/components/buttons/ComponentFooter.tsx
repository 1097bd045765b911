/*
 * Draws a white band with one rounded button, and a twin that shows a spinner in place of the
 * label. Both are put together from `band`, `around` and `Bar`, so a screen can swap one for the
 * other without a change of margins or corners. Neither holds state: the screen decides which of
 * the two to render.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { hasHomeIndicator } from '../../platform/homeIndicator';
import { appTheme, baseColors, baseFonts, baseStyles } from '../theme';
import { TouchableOpacity } from '../uiKit';
import { BrandGradient } from './BrandGradient';

type Props = { label?: string; onPress?: () => void; styles?: StyleProp<ViewStyle>; disabled?: boolean };

/**
 * Three equal stops turn the gradient into a flat fill.
 */
const disabledFill = [baseColors.DISABLED, baseColors.DISABLED, baseColors.DISABLED] as const;

/** The bar at the foot of a screen with its one action. */
export function ComponentFooter({ label = '', onPress, styles, disabled = false }: Props) {
  // The empty default of `label` keeps `toUpperCase` from failing when no label is given. Screen
  // readers get the label in its original case.
  return (
    <View style={[band, styles]}>
      <TouchableOpacity
        accessibilityLabel={label}
        accessibilityState={{ disabled }}
        onPress={onPress}
        disabled={disabled}
        style={around}
      >
        <Bar disabled={disabled}>
          <Text style={[baseFonts.FONT_15_BOLD, disabled ? baseStyles.textDark : baseStyles.textWhite]}>
            {label.toUpperCase()}
          </Text>
        </Bar>
      </TouchableOpacity>
    </View>
  );
}

/** Replaces `ComponentFooter` while its action runs. */
export const ComponentFooterLoading = () => (
  <View style={band}>
    <View style={around}>
      <Bar>
        <ActivityIndicator size="small" color={appTheme.dark} accessibilityLabel="Carregando" />
      </Bar>
    </View>
  </View>
);

/**
 * Worked out once, when the module loads.
 */
const band: StyleProp<ViewStyle> = [baseStyles.bgWhite, { paddingVertical: hasHomeIndicator ? 20 : 10 }];

const around: ViewStyle = { margin: 15, borderRadius: 50 };

/**
 * The loading bar passes no `disabled`, so it keeps the active fill.
 */
const Bar = ({ disabled = false, children }: { disabled?: boolean; children: ReactNode }) => (
  <BrandGradient
    colors={disabled ? disabledFill : undefined}
    style={[baseStyles.alignCenter, { paddingVertical: 10, borderRadius: 50 }]}
  >
    {children}
  </BrandGradient>
);
