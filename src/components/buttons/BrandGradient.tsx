import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { brandGradient } from '../theme';

/** The fill of the brand's buttons: its three colours from left to right, unless others are given. */
export function BrandGradient({ colors = brandGradient, ...props }: Partial<LinearGradientProps>) {
  return <LinearGradient start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} colors={colors} {...props} />;
}
