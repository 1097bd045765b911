// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art CoinHandIllustration`.
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a coin floating above an open hand that reaches out of a blue sleeve. The hand starts at x
 * 128, exactly where the sleeve ends.
 */
export function CoinHandIllustration(props: SvgProps) {
  // The last path retraces the lower edge of the finger. In the hand outline, H236 followed by
  // H318 doubles back without enclosing any area, so without this stroke the finger would melt
  // into the palm.
  return (
    <Svg width={487} height={487} viewBox="0 0 487 487" {...props}>
      <Circle cx={243} cy={150} r={118} fill="#FEBE00" />
      <Circle cx={243} cy={150} r={92} fill="#FFCF59" />
      <Path
        d="M276 116 C262 92 210 98 210 126 C210 158 278 142 278 176 C278 204 222 210 206 182 M243 80 V220"
        fill="none"
        stroke="#F07D32"
        strokeWidth={15}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M58 330 H128 V470 H58 Q46 470 46 458 V342 Q46 330 58 330 Z" fill="#148AC3" />
      <Path
        d="M128 344 C168 312 212 322 238 346 H302 Q326 348 326 370 Q326 392 302 392 H236 H318 L402 340 Q426 328 440 346 Q450 364 432 380 L346 444 Q328 458 304 458 H128 Z"
        fill="#f6cba6"
      />
      <Path
        d="M236 392 H302 Q326 392 326 370"
        fill="none"
        stroke="#d69a6c"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
