// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art BarcodeIcon`.
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws eight dark bars inside four corner brackets, with a red line across them. There is no
 * background shape, so whatever lies behind the icon shows between the bars.
 */
export function BarcodeIcon(props: SvgProps) {
  // The red line must stay last to pass over the bars. It sits at y 256, halfway down bars that
  // run from 108 to 404, and reaches 42 units beyond them on both sides: 40 against 82, and 472
  // against 430.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M24 120 V70 Q24 46 48 46 H110 M402 46 H464 Q488 46 488 70 V120 M488 392 V442 Q488 466 464 466 H402 M110 466 H48 Q24 466 24 442 V392"
        fill="none"
        stroke="#343434"
        strokeWidth={24}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={82} y={108} width={30} height={296} rx={3} fill="#343434" />
      <Rect x={134} y={108} width={14} height={296} rx={3} fill="#343434" />
      <Rect x={168} y={108} width={38} height={296} rx={3} fill="#343434" />
      <Rect x={228} y={108} width={16} height={296} rx={3} fill="#343434" />
      <Rect x={266} y={108} width={28} height={296} rx={3} fill="#343434" />
      <Rect x={316} y={108} width={14} height={296} rx={3} fill="#343434" />
      <Rect x={350} y={108} width={42} height={296} rx={3} fill="#343434" />
      <Rect x={412} y={108} width={18} height={296} rx={3} fill="#343434" />
      <Path
        d="M40 256 H472"
        fill="none"
        stroke="#ea5355"
        strokeWidth={20}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
