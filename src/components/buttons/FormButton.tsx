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
  /** Draws what lies inside the button around the words, or around the spinner in their place. */
  fill?: (content: ReactNode) => ReactNode;
  children: ReactNode;
};

/** What `BtnDefault` and `BtnGradientDefault` have in common: words that give way to a spinner. */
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
