// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art HealthChatIllustration`.
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a phone with two speech bubbles across it, a red one with a heartbeat line and a grey one
 * with a small figure. The shapes are laid out on a grid of 64 units and enlarged eight times to
 * fill the 512 viewBox, so an outline of width 1 comes out 8 wide.
 */
export function HealthChatIllustration(props: SvgProps) {
  // The phone comes first so that the bubbles can reach past its sides. The grey bubble follows
  // the red one and covers its lower right corner where they meet, between x 29 and 33. The twelve
  // dots form two rows of six, 4 units apart both ways. The upper row begins at 46 - 0.7 = 45.3,
  // just under the grey bubble's outline, which ends at 44.5, so lowering that bubble would hide
  // dots. The figure's head ends at 36.4 and its shoulders begin at 36, strokes included, so the
  // two outlines touch.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <G transform="scale(8 8)">
        <Rect
          x={12}
          y={2}
          width={32}
          height={60}
          rx={4}
          fill="#b4bcc2"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect
          x={15}
          y={8}
          width={26}
          height={46}
          rx={1}
          fill="#bfe6fa"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M24 5 H32"
          fill="none"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle
          cx={28}
          cy={58}
          r={1.6}
          fill="#ffffff"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={18} cy={46} r={0.7} fill="#1b1b1f" />
        <Circle cx={22} cy={46} r={0.7} fill="#1b1b1f" />
        <Circle cx={26} cy={46} r={0.7} fill="#1b1b1f" />
        <Circle cx={30} cy={46} r={0.7} fill="#1b1b1f" />
        <Circle cx={34} cy={46} r={0.7} fill="#1b1b1f" />
        <Circle cx={38} cy={46} r={0.7} fill="#1b1b1f" />
        <Circle cx={18} cy={50} r={0.7} fill="#1b1b1f" />
        <Circle cx={22} cy={50} r={0.7} fill="#1b1b1f" />
        <Circle cx={26} cy={50} r={0.7} fill="#1b1b1f" />
        <Circle cx={30} cy={50} r={0.7} fill="#1b1b1f" />
        <Circle cx={34} cy={50} r={0.7} fill="#1b1b1f" />
        <Circle cx={38} cy={50} r={0.7} fill="#1b1b1f" />
        <Path
          d="M8 12 H30 Q33 12 33 15 V24 Q33 27 30 27 H14 L8 32 V27 Q5 27 5 24 V15 Q5 12 8 12 Z"
          fill="#ff7a6b"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M8 20 H13 L15 16 L18 24 L21 17 L23 20 H30"
          fill="none"
          stroke="#1b1b1f"
          strokeWidth={1.2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M32 26 H56 Q59 26 59 29 V41 Q59 44 56 44 V49 L50 44 H32 Q29 44 29 41 V29 Q29 26 32 26 Z"
          fill="#eceff1"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M37 42 Q37 36.5 44 36.5 Q51 36.5 51 42 Z"
          fill="#78c4f5"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle
          cx={44}
          cy={32.5}
          r={3.4}
          fill="#f4c7a1"
          stroke="#1b1b1f"
          strokeWidth={1}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
