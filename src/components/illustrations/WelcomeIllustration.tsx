// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art WelcomeIllustration`.
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * Draws two people side by side, the first with raised arms, between two black sparkles. The green
 * figure is painted after the blue one and so stands in front where they overlap. Its hands and
 * face come after its body, which lets the hands lie over the ends of the sleeves.
 */
export function WelcomeIllustration(props: SvgProps) {
  // Every circle and oval is made of two half arcs, because one SVG arc that ends where it starts
  // draws nothing. The sparkles are four curves pulled towards the centre: around (420, 92) the
  // points lie 54 units out and the control points 7.56, which is 0.14 of that. The last path also
  // holds the hair, so it has to stay after the faces.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M150 384 H278 V500 H224 L214 430 L204 500 H150 Z"
        fill="#5a54e0"
        stroke="#000000"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M96 128 L122 112 L176 214 H252 L306 112 L332 128 L278 262 V392 H150 V262 Z"
        fill="#0b7ba7"
        stroke="#000000"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M84 104 a20 20 0 1 0 40 0 a20 20 0 1 0 -40 0 Z M304 104 a20 20 0 1 0 40 0 a20 20 0 1 0 -40 0 Z M242 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z M418 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z M168 142 a46 48 0 1 0 92 0 a46 48 0 1 0 -92 0 Z"
        fill="#fcc69d"
        stroke="#000000"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M252 262 L276 246 L314 324 H382 L420 246 L444 262 L406 366 V500 H290 V366 Z"
        fill="#12CAAE"
        stroke="#000000"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M308 262 a40 42 0 1 0 80 0 a40 42 0 1 0 -80 0 Z M242 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z M418 240 a18 18 0 1 0 36 0 a18 18 0 1 0 -36 0 Z"
        fill="#fcc69d"
        stroke="#000000"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M198 138 v4 M230 138 v4 M200 160 Q214 174 228 160 M334 258 v4 M362 258 v4 M336 278 Q348 290 360 278"
        fill="none"
        stroke="#000000"
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M420 38 Q427.56 84.44 474 92 Q427.56 99.56 420 146 Q412.44 99.56 366 92 Q412.44 84.44 420 38 Z M60 290 Q65.6 324.4 100 330 Q65.6 335.6 60 370 Q54.4 335.6 20 330 Q54.4 324.4 60 290 Z M170 134 C160 84 268 84 258 134 Q238 112 214 118 Q190 112 170 134 Z M306 278 C292 204 404 204 390 278 C386 258 376 246 360 244 Q336 252 322 244 Q310 256 306 278 Z"
        fill="#000000"
      />
    </Svg>
  );
}
