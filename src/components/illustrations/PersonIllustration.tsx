// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art PersonIllustration`.
import Svg, { Circle, Ellipse, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws an unhappy person from the chest up, under a dark cloud with raindrops on both sides. The
 * clothes run to y 512, the bottom of the viewBox, so the figure looks cut off by the picture's
 * edge.
 */
export function PersonIllustration(props: SvgProps) {
  // The eight drops share one path. Each starts at an absolute point and continues with relative
  // curves, so a drop is moved by changing its M pair alone. The neck and ears come before the
  // face, which covers the neck from 356 down to the chin at 386. The white ovals hang under the
  // closed eyelids, whose strokes are painted later and cover the ovals' tops. The mouth curves
  // upward in the middle, which turns its corners down.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M84 204 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M130 242 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M74 296 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M118 334 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M384 242 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M430 204 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M394 334 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z M438 296 c11 18.7 11 30.8 0 30.8 c-11 0 -11 -12.1 0 -30.8 z"
        fill="#a2ddfd"
      />
      <Path d="M92 512 C92 446 138 420 214 404 H298 C374 420 420 446 420 512 Z" fill="#0b7ba7" />
      <Path d="M186 512 C192 474 320 474 326 512 Z" fill="#12CAAE" />
      <Path d="M220 356 H292 V408 Q256 446 220 408 Z" fill="#b7856b" />
      <Circle cx={164} cy={296} r={19} fill="#cb9d82" />
      <Circle cx={348} cy={296} r={19} fill="#cb9d82" />
      <Path
        d="M168 260 C168 176 344 176 344 260 V300 C344 352 304 386 256 386 C208 386 168 352 168 300 Z"
        fill="#cb9d82"
      />
      <Path
        d="M158 284 C146 160 366 160 354 284 C346 256 336 242 322 236 L296 246 L272 232 L244 248 L216 234 L192 240 C176 244 166 262 158 284 Z"
        fill="#4e5660"
      />
      <Ellipse cx={212} cy={322} rx={10} ry={14} fill="#ffffff" />
      <Ellipse cx={300} cy={322} rx={10} ry={14} fill="#ffffff" />
      <Path
        d="M192 296 Q212 312 230 298 M282 298 Q300 312 320 296"
        fill="none"
        stroke="#4e5660"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M190 272 L224 262 M322 272 L288 262 M230 354 Q256 330 282 354"
        fill="none"
        stroke="#4e5660"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M150 170 A48 48 0 0 1 144 76 A74 74 0 0 1 280 46 A58 58 0 0 1 372 82 A46 46 0 0 1 366 170 Z"
        fill="#0b7ba7"
      />
    </Svg>
  );
}
