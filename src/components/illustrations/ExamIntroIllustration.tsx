// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ExamIntroIllustration`.
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a checklist sheet with a folded corner and a heartbeat line, on a pale green disc, with a
 * flask and a test tube to its right. The three objects are groups with their own origin, tilt and
 * scale. The flask is painted after the sheet because its base overlaps the sheet's lower right
 * corner.
 */
export function ExamIntroIllustration(props: SvgProps) {
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Circle cx={256} cy={256} r={236} fill="#d6f4ed" />
      <G transform="translate(220 236) rotate(-4) scale(1.85 1.85)">
        <Path
          d="M-69 -98 H57 L75 -80 V92 Q75 98 69 98 H-69 Q-75 98 -75 92 V-92 Q-75 -98 -69 -98 Z"
          fill="#ffffff"
          stroke="#b9d9ea"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M57 -98 V-85 Q57 -80 62 -80 H75 Z"
          fill="#b9d9ea"
          stroke="#b9d9ea"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G transform="translate(-46 -52) scale(0.62 0.62)">
          <Circle cx={0} cy={0} r={22} fill="#ffffff" />
          <Circle cx={0} cy={0} r={18} fill="#12CAAE" />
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
          d="M-22 -57 H48 M-22 -44 H20"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G transform="translate(-46 -14) scale(0.62 0.62)">
          <Circle cx={0} cy={0} r={22} fill="#ffffff" />
          <Circle cx={0} cy={0} r={18} fill="#12CAAE" />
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
          d="M-22 -19 H48 M-22 -6 H20"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G transform="translate(-46 24) scale(0.62 0.62)">
          <Circle cx={0} cy={0} r={22} fill="#ffffff" />
          <Circle cx={0} cy={0} r={18} fill="#12CAAE" />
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
          d="M-22 19 H48 M-22 32 H20"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-54 66 H-34 L-24 46 L-8 82 L4 58 L12 66 H54"
          fill="none"
          stroke="#ea5355"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <G transform="translate(388 382) scale(1.5 1.5)">
        <Path
          d="M-12 -44 V-14 L-36 34 Q-42 48 -28 48 H28 Q42 48 36 34 L12 -14 V-44 Z"
          fill="#ffffff"
          stroke="#035a82"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M-22 14 Q-10 6 0 14 Q10 22 22 14 L32 35 Q36 44 27 44 H-27 Q-36 44 -32 35 Z" fill="#12CAAE" />
        <Path
          d="M-18 -46 H18"
          fill="none"
          stroke="#035a82"
          strokeWidth={7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={-9} cy={28} r={4.5} fill="#ffffff" opacity={0.8} />
        <Circle cx={10} cy={34} r={3.5} fill="#ffffff" opacity={0.8} />
      </G>
      <G transform="translate(404 186) rotate(16) scale(1.6 1.6)">
        <Path
          d="M-14 -50 H14 V36 A14 14 0 0 1 -14 36 Z"
          fill="#ffffff"
          stroke="#035a82"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M-11 -6 H11 V36 A11 11 0 0 1 -11 36 Z" fill="#ea5355" />
        <Path
          d="M-20 -52 H20"
          fill="none"
          stroke="#035a82"
          strokeWidth={7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
