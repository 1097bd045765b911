// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ManufacturerIcon`.
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a factory outline with a saw-tooth roof, a chimney and three windows, all as black strokes
 * without fills.
 */
export function ManufacturerIcon(props: SvgProps) {
  // The chimney path is left open at its foot. Both ends stop just above the roof line, closer
  // than half the stroke of 34, so the lines join.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M70 452 V236 L176 166 V236 L282 166 V236 L388 166 L442 204 V452 Z"
        fill="none"
        stroke="#000000"
        strokeWidth={34}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M78 222 L90 62 H138 L146 172"
        fill="none"
        stroke="#000000"
        strokeWidth={34}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M156 320 V382 M256 320 V382 M356 320 V382"
        fill="none"
        stroke="#000000"
        strokeWidth={40}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
