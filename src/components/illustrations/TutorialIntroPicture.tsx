// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art TutorialIntroPicture`.
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a tilted sheet with a folded corner, a bottle, a two-coloured capsule and a warning badge
 * on a pale disc. The groups are painted in that order, so the bottle covers part of the sheet's
 * right side and the badge hides its folded corner. Inside the sheet, the outline cuts the corner
 * from (49, -90) to (67, -72), and the next path fills exactly that cut; both need the same end
 * points. The short text line is 58.8 long, 0.6 of the 98 of the others, which leaves room for the
 * blue scribble below.
 */
export function TutorialIntroPicture(props: SvgProps) {
  // Transforms apply from right to left: a point is scaled, then rotated, then moved. The
  // capsule's left tip (-32, 0) becomes (-38.4, 0), turns by -16 degrees to about (-36.9, 10.6)
  // and ends near (113, 273), so the left end hangs lower. Its red half reaches x = 0.5 and the
  // white half, painted later, starts at 0; the overlap keeps the background from showing through
  // the join. The bottle's label runs from -8 to 34, so its cross is centred at 13.
  return (
    <Svg width={314} height={314} viewBox="0 0 314 314" {...props}>
      <Circle cx={157} cy={157} r={140} fill="#e3f2fd" />
      <Path
        d="M30 66 v18 M21 75 h18"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={290} cy={86} r={6} fill="#12CAAE" />
      <Circle cx={276} cy={262} r={8} fill="#FFCF59" />
      <G transform="translate(132 150) rotate(-5)">
        <Path
          d="M-61 -90 H49 L67 -72 V84 Q67 90 61 90 H-61 Q-67 90 -67 84 V-84 Q-67 -90 -61 -90 Z"
          fill="#ffffff"
          stroke="#b9d9ea"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M49 -90 V-77 Q49 -72 54 -72 H67 Z"
          fill="#b9d9ea"
          stroke="#b9d9ea"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G transform="translate(-38 -58)">
          <Rect x={-5} y={-15} width={10} height={30} rx={2.5} fill="#12CAAE" />
          <Rect x={-15} y={-5} width={30} height={10} rx={2.5} fill="#12CAAE" />
        </G>
        <Path
          d="M-10 -66 H26 M-10 -50 H10"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-50 -22 h98"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-50 -2 h98"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-50 18 h98"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-50 38 h58.8"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M6 70 C16 52 20 76 28 64 S42 68 50 62"
          fill="none"
          stroke="#148AC3"
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <G transform="translate(224 196) scale(1.15 1.15)">
        <Rect x={-24} y={-52} width={48} height={20} rx={5} fill="#035a82" />
        <Path
          d="M-14 -47 v10 M-5 -47 v10 M4 -47 v10 M13 -47 v10"
          fill="none"
          stroke="#78c4f5"
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={0.7}
        />
        <Path
          d="M-22 -32 H22 Q32 -26 32 -14 V42 Q32 52 22 52 H-22 Q-32 52 -32 42 V-14 Q-32 -26 -22 -32 Z"
          fill="#F07D32"
        />
        <Rect x={-32} y={-8} width={64} height={42} fill="#ffffff" />
        <G transform="translate(0 13)">
          <Rect x={-4} y={-12} width={8} height={24} rx={2} fill="#148AC3" />
          <Rect x={-12} y={-4} width={24} height={8} rx={2} fill="#148AC3" />
        </G>
      </G>
      <G transform="translate(150 262) rotate(-16) scale(1.2 1.2)">
        <Path d="M0.5 -13 H-19 A13 13 0 0 0 -19 13 H0.5 Z" fill="#ea5355" />
        <Path d="M0 -13 H19 A13 13 0 0 1 19 13 H0 Z" fill="#ffffff" />
        <Path
          d="M-18 -6 H-8"
          fill="none"
          stroke="#ffffff"
          strokeWidth={3.5}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={0.6}
        />
      </G>
      <G transform="translate(204 80) scale(1.35 1.35)">
        <Circle cx={0} cy={0} r={22} fill="#ffffff" />
        <Circle cx={0} cy={0} r={18} fill="#FEBE00" />
        <Path
          d="M0 -8 V1"
          fill="none"
          stroke="#ffffff"
          strokeWidth={4.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={0} cy={8.5} r={2.6} fill="#ffffff" />
      </G>
    </Svg>
  );
}
