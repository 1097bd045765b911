import { Gradient, type GradientProps } from '../../platform/gradient';
import { brandGradient } from '../theme';

/** The fill of the brand's buttons: its three colours from left to right, unless others are given. */
export const BrandGradient = ({ colors = brandGradient, ...props }: Partial<GradientProps>) => (
  <Gradient toRight colors={colors} {...props} />
);
