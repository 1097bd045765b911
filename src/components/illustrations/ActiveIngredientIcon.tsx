// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ActiveIngredientIcon`.
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a molecule-like icon in black line on a light square: one large circle joined by two
 * strokes to two smaller ones. Spreading the props after the defaults lets a caller replace the
 * 360 by 360 size, while the viewBox keeps the drawing in proportion.
 */
export function ActiveIngredientIcon(props: SvgProps) {
  // The joining strokes come before the circles because later shapes paint over earlier ones. The
  // upper stroke starts at (172, 142), about 66 units from the large centre with radius 82, so the
  // circle's fill hides that end.
  return (
    <Svg width={360} height={360} viewBox="0 0 360 360" {...props}>
      <Rect x={0} y={0} width={360} height={360} fill="#fafafa" />
      <Path
        d="M172 142 L250 92 M172 218 L250 268"
        fill="none"
        stroke="#000000"
        strokeWidth={22}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={118}
        cy={180}
        r={82}
        fill="#fafafa"
        stroke="#000000"
        strokeWidth={20}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M72 168 A48 48 0 0 1 106 134"
        fill="none"
        stroke="#000000"
        strokeWidth={15}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={284}
        cy={74}
        r={46}
        fill="#fafafa"
        stroke="#000000"
        strokeWidth={20}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={284}
        cy={286}
        r={46}
        fill="#fafafa"
        stroke="#000000"
        strokeWidth={20}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M268 74 H300 M268 286 H300"
        fill="none"
        stroke="#000000"
        strokeWidth={16}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
