import { BrandGradient } from '../../../components/buttons/BrandGradient';
import type { GradientProps } from '../../../platform/gradient';
import type { MenuTile } from '../../../types/home';

type Props = Partial<GradientProps> & { item: MenuTile };

/** The tile's three colours from left to right; the brand's without any. */
export function TileFill({ item: { color1, color2, color3 }, ...props }: Props) {
  const first = color1 || color2 || color3;
  return <BrandGradient colors={first ? [first, color2 || first, color3 || first] : undefined} {...props} />;
}
