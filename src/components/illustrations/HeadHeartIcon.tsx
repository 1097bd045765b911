// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art HeadHeartIcon`.
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a head in profile beside a heart on two short legs, in black lines only. With no fills,
 * the background shows through, and all the lower ends stop at y 484 to share a baseline.
 */
export function HeadHeartIcon(props: SvgProps) {
  // The heart's halves mirror each other about x 414. Their upper ends are 12 apart, less than the
  // stroke of 26, so they merge; the lower ends, 36 apart, leave a gap of 10.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M64 484 V392 C34 356 20 310 22 250 C26 136 92 52 176 52 C240 52 272 100 272 160 C272 184 276 194 282 208 L294 238 Q299 252 285 256 L274 260 V310 Q274 342 242 342 H212 V484"
        fill="none"
        stroke="#000000"
        strokeWidth={26}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M408 282 C390 236 330 248 330 302 C330 344 364 370 396 396"
        fill="none"
        stroke="#000000"
        strokeWidth={26}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M420 282 C438 236 498 248 498 302 C498 344 464 370 432 396"
        fill="none"
        stroke="#000000"
        strokeWidth={26}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M358 384 V484 M470 384 V484"
        fill="none"
        stroke="#000000"
        strokeWidth={26}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
