import { BrandGradient } from '../../../components/buttons/BrandGradient';
import type { GradientProps } from '../../../platform/gradient';
import type { MenuTile } from '../../../types/home';

type Props = Partial<GradientProps> & { item: MenuTile };

/** The tile's background: a gradient of its colours from left to right, or of the brand's colours if it has none. */
export function TileFill({ item: { color1, color2, color3 }, ...props }: Props) {
  const first = color1 || color2 || color3;
  return <BrandGradient colors={first ? [first, color2 || first, color3 || first] : undefined} {...props} />;
}
