// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art TutorialDonePicture`.
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a shopping bag on a pale disc with a green check badge, rays above it and a few loose
 * accents. The caller's props come last and can override the size of 262.
 */
export function TutorialDonePicture(props: SvgProps) {
  // The badge follows the bag so that it lies on top, and its white circle is larger than the
  // green one: at scale 1.6 the radii are 35.2 and 28.8, which leaves a white ring of 6.4 units
  // between green and bag. The rays are centred on x = 124, the bag's own origin, so moving the
  // bag sideways means moving them too.
  return (
    <Svg width={262} height={262} viewBox="0 0 262 262" {...props}>
      <Circle cx={131} cy={131} r={118} fill="#d6f4ed" />
      <Path
        d="M24 60 v14 M17 67 h14"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={240} cy={70} r={5} fill="#FFCF59" />
      <Circle cx={28} cy={206} r={6} fill="#12CAAE" />
      <G transform="translate(124 136) scale(1.75 1.75)">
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
      <G transform="translate(194 196) scale(1.6 1.6)">
        <Circle cx={0} cy={0} r={22} fill="#ffffff" />
        <Circle cx={0} cy={0} r={18} fill="#4BCA5A" />
        <Path
          d="M-8 0.5 L-2 6.5 L8.5 -5.5"
          fill="none"
          stroke="#ffffff"
          strokeWidth={4.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path
        d="M60 50 L50 34 M124 34 V16 M188 50 L198 34"
        fill="none"
        stroke="#FEBE00"
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
