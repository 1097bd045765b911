import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

type Props = {
  label?: string;
  onPress?: () => void;
  isDisabled: boolean;
  isLoading: boolean;
  isLoadingColor?: string;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  /** Draws the inside of the button around its label or its spinner. */
  fill?: (content: ReactNode) => ReactNode;
  children: ReactNode;
};

/** The common part of `BtnDefault` and `BtnGradientDefault`: a label that a spinner replaces while loading. */
export function FormButton({
  label,
  isDisabled,
  isLoading,
  isLoadingColor,
  fill,
  children,
  ...press
}: Props) {
  const content = isLoading ? (
    <ActivityIndicator size="small" color={isLoadingColor} accessibilityLabel="Carregando" />
  ) : (
    children
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled: isDisabled, busy: isLoading }}
      disabled={isDisabled}
      {...press}
    >
      {fill ? fill(content) : content}
    </TouchableOpacity>
  );
}
