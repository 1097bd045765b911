// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ScheduledPurchasePicture`.
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a calendar page with a shopping bag over its lower right corner. Since `props` are spread
 * after the fixed values, a caller's `width` or `height` replaces 51 while the view box stays 51
 * units, so the picture scales instead of being cropped.
 */
export function ScheduledPurchasePicture(props: SvgProps) {
  // Later shapes cover earlier ones, so the bag group has to follow the calendar. With scale 0.25
  // around (38, 37), the bag's lower edge at 50 lands on 37 + 12.5 = 49.5, just inside the view
  // box. The handle precedes the bag's body, which hides its ends: they reach -18, below the
  // body's top at -24.
  return (
    <Svg width={51} height={51} viewBox="0 0 51 51" {...props}>
      <G transform="translate(22 24) scale(0.42 0.42)">
        <Rect
          x={-48}
          y={-42}
          width={96}
          height={92}
          rx={10}
          fill="#ffffff"
          stroke="#78c4f5"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M-48 -18 V-32 Q-48 -42 -38 -42 H38 Q48 -42 48 -32 V-18 Z" fill="#148AC3" />
        <Path
          d="M-24 -50 V-34 M24 -50 V-34"
          fill="none"
          stroke="#035a82"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect x={-35} y={-7} width={18} height={18} rx={4} fill="#e3f2fd" />
        <Rect x={-35} y={17} width={18} height={18} rx={4} fill="#e3f2fd" />
        <Rect x={-9} y={-7} width={18} height={18} rx={4} fill="#12CAAE" />
        <Rect x={-9} y={17} width={18} height={18} rx={4} fill="#e3f2fd" />
        <Rect x={17} y={-7} width={18} height={18} rx={4} fill="#e3f2fd" />
        <Rect x={17} y={17} width={18} height={18} rx={4} fill="#e3f2fd" />
      </G>
      <G transform="translate(38 37) scale(0.25 0.25)">
        <Path
          d="M-17 -18 V-28 A17 17 0 0 1 17 -28 V-18"
          fill="none"
          stroke="#035a82"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M-34 -24 H34 L41 42 Q42 50 34 50 H-34 Q-42 50 -41 42 Z" fill="#12CAAE" />
        <Path d="M20 -24 H34 L41 42 Q42 50 34 50 H20 Z" fill="#02c0a6" />
        <G transform="translate(0 14)">
          <Rect x={-5} y={-15} width={10} height={30} rx={2.5} fill="#ffffff" />
          <Rect x={-15} y={-5} width={30} height={10} rx={2.5} fill="#ffffff" />
        </G>
      </G>
    </Svg>
  );
}
