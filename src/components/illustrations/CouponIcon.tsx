// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art CouponIcon`.
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a tag with a pointed left side, split into a blue and a teal part, and a percent sign
 * across the seam at x 300.
 */
export function CouponIcon(props: SvgProps) {
  // The outline is drawn as a separate path after both fills. If the first path carried the
  // stroke, the teal part would cover the inner 13 of its 26 units on the right. The first and
  // third paths must therefore keep the same data, and the teal one must follow their right-hand
  // edge.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M196 76 H452 Q472 76 472 96 V416 Q472 436 452 436 H196 Q184 436 176 427 L46 276 Q30 256 46 236 L176 85 Q184 76 196 76 Z"
        fill="#148AC3"
      />
      <Path d="M300 76 H452 Q472 76 472 96 V416 Q472 436 452 436 H300 Z" fill="#12CAAE" />
      <Path
        d="M196 76 H452 Q472 76 472 96 V416 Q472 436 452 436 H196 Q184 436 176 427 L46 276 Q30 256 46 236 L176 85 Q184 76 196 76 Z"
        fill="none"
        stroke="#035a82"
        strokeWidth={26}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M340 178 L208 334"
        fill="none"
        stroke="#035a82"
        strokeWidth={26}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={204}
        cy={200}
        r={28}
        fill="#ffffff"
        stroke="#035a82"
        strokeWidth={22}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={344}
        cy={312}
        r={28}
        fill="#ffffff"
        stroke="#035a82"
        strokeWidth={22}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
