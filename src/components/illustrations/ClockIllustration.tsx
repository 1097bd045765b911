// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ClockIllustration`.
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a clock face showing three o'clock inside a ring that ends in a clockwise arrowhead.
 * Everything is built around the centre (115, 115), so moving the clock means shifting each path.
 */
export function ClockIllustration(props: SvgProps) {
  // The ring lies between radii 108 and 92, open at the lower right. The face halves of radius 62
  // cover those of radius 76, which leaves a rim 14 units wide.
  return (
    <Svg width={230} height={230} viewBox="0 0 230 230" {...props}>
      <Path d="M115 223 A108 108 0 0 1 114.8 7 L114.8 23 A92 92 0 0 0 115 207 Z" fill="#FF9100" />
      <Path
        d="M187.3 195.3 A108 108 0 0 1 115 223 L115 207 A92 92 0 0 0 176.6 183.4 Z M115 7 A108 108 0 0 1 212.1 67.7 L197.7 74.7 A92 92 0 0 0 115 23 Z"
        fill="#FF641A"
      />
      <Path
        d="M222.7 57.7 L183.9 78.4 L214.8 108 Z"
        fill="#FF641A"
        stroke="#FF641A"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M115 39 A76 76 0 0 0 115 191 Z" fill="#7ED8F6" />
      <Path d="M115 39 A76 76 0 0 1 115 191 Z" fill="#6AA9FF" />
      <Path d="M115 53 A62 62 0 0 0 115 177 Z" fill="#F2F6FC" />
      <Path d="M115 53 A62 62 0 0 1 115 177 Z" fill="#DCE1EB" />
      <Path d="M110 72 A5 5 0 0 1 120 72 V115 H110 Z" fill="#575F64" />
      <Path d="M110 110 H148 A5 5 0 0 1 148 120 H115 A5 5 0 0 1 110 115 Z" fill="#32393F" />
      <Path d="M115 106 A9 9 0 0 1 115 124 A9 9 0 0 1 115 106 Z" fill="#717171" opacity={0.31} />
    </Svg>
  );
}
