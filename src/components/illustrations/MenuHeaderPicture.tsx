// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art MenuHeaderPicture`.
import Svg, { Circle, ClipPath, Defs, Ellipse, G, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a ring, blue on the left and teal on the right, around a large white ellipse.
 */
export function MenuHeaderPicture(props: SvgProps) {
  // The teal circle equals the blue one but is clipped to x 242.84 and beyond, the centre line.
  // The ellipse sits lower than the circles, so the ring thins from about 29 units at the top to
  // 12 at the bottom.
  return (
    <Svg width={500} height={500} viewBox="0 0 500 500" {...props}>
      <Defs>
        <ClipPath id="MenuHeaderPicture0">
          <Rect x={242.84} y={0} width={260} height={483.2} fill="#000" />
        </ClipPath>
      </Defs>
      <Circle cx={242.84} cy={241.6} r={241.6} fill="#78c4f5" />
      <G clipPath="url(#MenuHeaderPicture0)">
        <Circle cx={242.84} cy={241.6} r={241.6} fill="#12CAAE" />
      </G>
      <Ellipse cx={242.84} cy={250.22} rx={214.29} ry={220.78} fill="#ffffff" />
    </Svg>
  );
}
