// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art VaccinationIllustration`.
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a person with an outstretched arm, a syringe pointing down at it and a green drop. Paint
 * order does the joining: the head covers the top of the neck, and the sleeve comes after the arm
 * to hide the arm's open end at x = 214. The sleeve has the torso's fill, so the two read as one
 * garment.
 */
export function VaccinationIllustration(props: SvgProps) {
  // The syringe is drawn upright and then turned by 20 degrees around (410, 250). Its needle tip
  // (0, 120) ends near (369, 363), while the arm's upper edge there is at about 376, so the needle
  // stops just short of the skin; a change to either shape or to the angle shifts that gap. The
  // green fill spans -23 to 23, exactly the space inside the barrel's 8-unit outline, and the
  // scale marks follow it so that the one at 12 stays visible on the green.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M40 492 C40 386 72 346 140 326 H212 C262 338 290 366 300 410 V492 Z"
        fill="#8e7cc3"
        stroke="#343434"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M146 276 H206 V330 Q176 366 146 330 Z"
        fill="#f6cba6"
        stroke="#343434"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M112 196 C112 108 240 108 240 196 V226 C240 270 208 296 176 296 C144 296 112 270 112 226 Z"
        fill="#f6cba6"
        stroke="#343434"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M108 214 C84 92 268 92 244 214 C238 182 222 166 200 160 C168 178 124 172 108 214 Z"
        fill="#343434"
      />
      <Path
        d="M156 216 V222 M200 216 V222 M160 254 Q178 270 196 254"
        fill="none"
        stroke="#343434"
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M214 372 H330 L448 384 A26 26 0 0 1 444 436 H214 Z"
        fill="#f6cba6"
        stroke="#343434"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M196 352 H286 Q304 352 304 370 V448 H196 Q166 448 166 400 Q166 352 196 352 Z"
        fill="#8e7cc3"
        stroke="#343434"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(410 250) rotate(20)">
        <Path
          d="M0 62 V120"
          fill="none"
          stroke="#343434"
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M0 -58 V-104 M-24 -106 H24"
          fill="none"
          stroke="#343434"
          strokeWidth={12}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect
          x={-27}
          y={-58}
          width={54}
          height={112}
          rx={8}
          fill="#dfe3e6"
          stroke="#343434"
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect x={-23} y={-6} width={46} height={56} rx={4} fill="#b5d94c" />
        <Path
          d="M-24 -32 H-8 M-24 -10 H-8 M-24 12 H-8"
          fill="none"
          stroke="#343434"
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-40 -58 H40"
          fill="none"
          stroke="#343434"
          strokeWidth={12}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path
        d="M318 92 C342 126 352 142 352 160 A34 34 0 0 1 284 160 C284 142 294 126 318 92 Z"
        fill="#b5d94c"
        stroke="#343434"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M304 162 Q306 172 316 174"
        fill="none"
        stroke="#ffffff"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
