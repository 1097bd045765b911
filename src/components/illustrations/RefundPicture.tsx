// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art RefundPicture`.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a smiling receipt with a green banknote leaning on its left side and an orange coin in
 * front. The coin is painted last and hides the note's lower end.
 */
export function RefundPicture(props: SvgProps) {
  // The darker strip at the right follows the receipt's torn edge: at x 378 the slope from (388,
  // 424) to (354, 452) has reached about 432, where the strip's corner lies. The third text line
  // starts at 258 instead of 210 to stay clear of the note, whose corner reaches about x 227. The
  // face is symmetric about x 300. The coin has no group of its own, so its two discs and its
  // symbol, all centred on (138, 406), must be moved together.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M150 60 Q150 36 174 36 H398 Q422 36 422 60 V452 L388 424 L354 452 L320 424 L286 452 L252 424 L218 452 L184 424 L150 452 Z"
        fill="#c9bdf2"
      />
      <Path d="M378 36 H398 Q422 36 422 60 V452 L388 424 L378 432 Z" fill="#b2a3e6" />
      <Path
        d="M210 98 H362 M210 142 H362 M258 186 H362"
        fill="none"
        stroke="#ffffff"
        strokeWidth={16}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={262} cy={262} r={11} fill="#5b4b8a" />
      <Circle cx={338} cy={262} r={11} fill="#5b4b8a" />
      <Ellipse cx={236} cy={290} rx={15} ry={9} fill="#f09bb5" opacity={0.7} />
      <Ellipse cx={364} cy={290} rx={15} ry={9} fill="#f09bb5" opacity={0.7} />
      <Path
        d="M272 288 Q300 318 328 288"
        fill="none"
        stroke="#5b4b8a"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(140 236) rotate(-68) scale(0.86 0.86)">
        <Rect x={-118} y={-62} width={236} height={124} rx={16} fill="#5fc98d" />
        <Rect
          x={-98}
          y={-42}
          width={196}
          height={84}
          rx={8}
          fill="none"
          stroke="#c5efd6"
          strokeWidth={7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={0} cy={0} r={27} fill="#c5efd6" />
        <Path
          d="M8 -9 C3 -15 -9 -13 -9 -6 C-9 1 9 -1 9 6 C9 13 -4 14 -9 8 M0 -18 V18"
          fill="none"
          stroke="#2f9a61"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Circle cx={138} cy={406} r={70} fill="#F07D32" />
      <Circle cx={138} cy={406} r={52} fill="#ffb057" />
      <Path
        d="M156 388 C146 374 118 378 118 394 C118 412 158 402 158 420 C158 436 128 440 116 424 M138 368 V444"
        fill="none"
        stroke="#ffffff"
        strokeWidth={11}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
