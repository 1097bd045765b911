// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ServiceCouponIcon`.
import Svg, { G, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a ticket with a white star on it; the caller's props win over the default size of 512.
 */
export function ServiceCouponIcon(props: SvgProps) {
  // Each notch spans 112 units, from 200 to 312, twice the arc's radius of 56, so it is an exact
  // half circle.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M60 112 H452 Q476 112 476 136 V200 A56 56 0 0 0 476 312 V376 Q476 400 452 400 H60 Q36 400 36 376 V312 A56 56 0 0 0 36 200 V136 Q36 112 60 112 Z"
        fill="#FEBE00"
      />
      <G transform="translate(256 262)">
        <Path
          d="M0 -92 L25.4 -35 L87.5 -28.4 L41.1 13.4 L54.1 74.4 L0 43.2 L-54.1 74.4 L-41.1 13.4 L-87.5 -28.4 L-25.4 -35 Z"
          fill="#ffffff"
          stroke="#ffffff"
          strokeWidth={18.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
