// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art ConsultationIntroIllustration`.
import Svg, { Circle, ClipPath, Defs, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a phone showing a person's portrait on a pale blue disc, with a speech bubble at the upper
 * right and a card with a red cross at the lower left. Each object is drawn around its own origin
 * and then placed by its group's transform, so it can be moved or resized as a whole. The bubble
 * and the card come after the phone and therefore overlap its edges.
 */
export function ConsultationIntroIllustration(props: SvgProps) {
  // The clip rectangle repeats the screen's bounds, and its id must match the url reference. It
  // belongs on the outer group, because the inner group's shift and scale would move the clip off
  // the screen. It is needed because the shoulders end at 70 * 0.9 + 8 = 71, past the screen's
  // bottom at 54 and even the phone's at 68. Within the portrait the back hair comes first and the
  // fringe last, so that the face lies between them. The cross is two bars of 46 by 15.33, a third
  // as wide as they are long.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Defs>
        <ClipPath id="ConsultationIntroIllustration0">
          <Rect x={-32} y={-58} width={64} height={112} rx={6} fill="#000" />
        </ClipPath>
      </Defs>
      <Circle cx={256} cy={256} r={236} fill="#e3f2fd" />
      <G transform="translate(256 256) scale(3.3 3.3)">
        <Rect x={-38} y={-68} width={76} height={136} rx={13} fill="#035a82" />
        <Rect x={-32} y={-58} width={64} height={112} rx={6} fill="#78c4f5" />
        <G clipPath="url(#ConsultationIntroIllustration0)">
          <G transform="translate(0 8) scale(0.9 0.9)">
            <Path
              d="M-25 -4 C-28 -36 28 -36 25 -4 C25 14 30 26 33 38 H-33 C-30 26 -25 14 -25 -4 Z"
              fill="#6b4430"
            />
            <Path d="M-42 70 C-42 44 -30 36 -10 33 H10 C30 36 42 44 42 70 Z" fill="#12CAAE" />
            <Path d="M-9 14 H9 V33 Q0 44 -9 33 Z" fill="#d69a6c" />
            <Path d="M-9 20 Q0 28 9 20 V26 Q0 33 -9 25 Z" fill="#343434" opacity={0.14} />
            <Circle cx={-21} cy={2} r={4.5} fill="#d69a6c" />
            <Circle cx={21} cy={2} r={4.5} fill="#d69a6c" />
            <Path
              d="M-20.5 -6 C-20.5 -28 20.5 -28 20.5 -6 V3 C20.5 16 10 24 0 24 C-10 24 -20.5 16 -20.5 3 Z"
              fill="#d69a6c"
            />
            <Ellipse cx={-12.5} cy={8} rx={3.6} ry={2.4} fill="#ea5355" opacity={0.28} />
            <Ellipse cx={12.5} cy={8} rx={3.6} ry={2.4} fill="#ea5355" opacity={0.28} />
            <Circle cx={-8} cy={1} r={2.3} fill="#343434" />
            <Circle cx={8} cy={1} r={2.3} fill="#343434" />
            <Path
              d="M-7 10 Q0 16.5 7 10"
              fill="none"
              stroke="#343434"
              strokeWidth={2.6}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
            <Path
              d="M-22 4 C-26 -30 26 -30 22 4 C19 -10 10 -17 -3 -18 C-8 -13 -19 -10 -22 4 Z"
              fill="#6b4430"
            />
          </G>
        </G>
        <Path
          d="M-7 -63 h14"
          fill="none"
          stroke="#78c4f5"
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-8 61 h16"
          fill="none"
          stroke="#78c4f5"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <G transform="translate(404 134) scale(1.9 1.9)">
        <Path
          d="M-32 -28 H32 Q42 -28 42 -18 V10 Q42 20 32 20 H-6 L-20 34 V20 H-32 Q-42 20 -42 10 V-18 Q-42 -28 -32 -28 Z"
          fill="#FFCF59"
        />
        <Path
          d="M-24 -12 H22 M-24 4 H6"
          fill="none"
          stroke="#ffffff"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <G transform="translate(112 366) rotate(-6) scale(1.45 1.45)">
        <Rect
          x={-62}
          y={-46}
          width={124}
          height={92}
          rx={12}
          fill="#ffffff"
          stroke="#b9d9ea"
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G transform="translate(-26 0)">
          <Rect x={-7.67} y={-23} width={15.33} height={46} rx={3.83} fill="#ea5355" />
          <Rect x={-23} y={-7.67} width={46} height={15.33} rx={3.83} fill="#ea5355" />
        </G>
        <Path
          d="M14 -16 H44 M14 4 H44 M14 24 H32"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
