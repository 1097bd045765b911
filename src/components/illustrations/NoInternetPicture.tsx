// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art NoInternetPicture`.
import Svg, { Circle, Ellipse, G, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a cloud with a wireless signal and a red cross badge, above a faint shadow. The viewBox is
 * 230 by 168, so a caller who sets a square size gets the picture fitted inside it with empty
 * bands, not stretched.
 */
export function NoInternetPicture(props: SvgProps) {
  // The badge comes after the cloud and covers its lower right corner. Its white disc reaches 22 *
  // 1.15 = 25.3 units and the red one 20.7, which leaves a white rim that parts the red from the
  // cloud's blue outline.
  return (
    <Svg width={230} height={168} viewBox="0 0 230 168" {...props}>
      <Ellipse cx={115} cy={150} rx={92} ry={10} fill="#035a82" opacity={0.08} />
      <Path
        d="M46 128 A28 28 0 0 1 48 73 A42 42 0 0 1 126 58 A34 34 0 0 1 184 76 A27 27 0 0 1 184 128 Z"
        fill="#ffffff"
        stroke="#78c4f5"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M78 86 Q115 58 152 86 M92 100 Q115 83 138 100"
        fill="none"
        stroke="#148AC3"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={115} cy={115} r={6.5} fill="#148AC3" />
      <G transform="translate(176 122) scale(1.15 1.15)">
        <Circle cx={0} cy={0} r={22} fill="#ffffff" />
        <Circle cx={0} cy={0} r={18} fill="#ea5355" />
        <Path
          d="M-6 -6 L6 6 M6 -6 L-6 6"
          fill="none"
          stroke="#ffffff"
          strokeWidth={4.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path
        d="M24 40 v12 M18 46 h12"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={206} cy={42} r={5} fill="#FFCF59" />
      <Circle cx={60} cy={34} r={4} fill="#12CAAE" />
    </Svg>
  );
}
