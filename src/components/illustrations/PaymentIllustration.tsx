// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art PaymentIllustration`.
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws two banknotes, a receipt and a coin on a yellow disc. The order of the groups is the
 * stacking order: the darker note lies at the back, the receipt covers the notes' upper edges, and
 * the coin is on top.
 */
export function PaymentIllustration(props: SvgProps) {
  // The two notes hold the same shapes and differ in place, tilt and main colour, so a change of
  // size belongs in both. The receipt's torn edge swings between y 130 and 106 every 32 units; its
  // lowest points land at 196 + 130 = 326, over the notes. The coin is drawn small and enlarged
  // 3.4 times, which turns its radius of 22 into 74.8 and its symbol's stroke of 3.2 into about
  // 10.9.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Circle cx={256} cy={256} r={240} fill="#FFCF59" />
      <G transform="translate(262 336) rotate(-12)">
        <Rect x={-150} y={-62} width={300} height={124} rx={14} fill="#02c0a6" />
        <Rect
          x={-130}
          y={-44}
          width={260}
          height={88}
          rx={8}
          fill="none"
          stroke="#d6f4ed"
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={0} cy={0} r={30} fill="#d6f4ed" />
      </G>
      <G transform="translate(268 352) rotate(4)">
        <Rect x={-150} y={-62} width={300} height={124} rx={14} fill="#12CAAE" />
        <Rect
          x={-130}
          y={-44}
          width={260}
          height={88}
          rx={8}
          fill="none"
          stroke="#d6f4ed"
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={0} cy={0} r={30} fill="#d6f4ed" />
      </G>
      <G transform="translate(226 196)">
        <Path
          d="M-96 -150 H96 V130 L64 106 L32 130 L0 106 L-32 130 L-64 106 L-96 130 Z"
          fill="#ffffff"
          stroke="#b9d9ea"
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-60 -100 H60 M-60 -56 H60 M-60 -12 H10"
          fill="none"
          stroke="#78c4f5"
          strokeWidth={16}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-60 48 H-10 M30 48 H60"
          fill="none"
          stroke="#035a82"
          strokeWidth={18}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <G transform="translate(372 372) scale(3.4 3.4)">
        <Circle cx={0} cy={0} r={22} fill="#FEBE00" />
        <Circle cx={0} cy={0} r={17} fill="#FFCF59" />
        <Path
          d="M6 -6 C2 -11 -7 -9 -7 -4.5 C-7 1 7 -1 7 5 C7 10 -3 11 -7 6.5 M0 -12 V12"
          fill="none"
          stroke="#F07D32"
          strokeWidth={3.2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
