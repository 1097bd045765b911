// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art CouponIllustration`.
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

/**
 * Draws a ticket with a notch in either side, a star bearing a percent sign, and open scissors at
 * the dotted tear line. The scissors turn about (150, 350), which lies on that line, so moving the
 * line means moving both blades and the white pivot dot too.
 */
export function CouponIllustration(props: SvgProps) {
  // The notches are half circles, since 200 to 288 spans 88, twice the arc radius of 44. The
  // orange stub repeats the left notch so that its edge matches the ticket's. Round caps add 5
  // units to either end of a dash, so the pattern "2 26" shows marks 12 long with gaps of 16. The
  // slash and the two small rings are centred on (312, 244), the star's origin. Both scissor
  // halves hold the same shapes, turned by 26 and -26 degrees, so a change to one belongs in the
  // other.
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Path
        d="M60 112 H452 Q476 112 476 136 V200 A44 44 0 0 0 476 288 V352 Q476 376 452 376 H60 Q36 376 36 352 V288 A44 44 0 0 0 36 200 V136 Q36 112 60 112 Z"
        fill="#ea5355"
      />
      <Path
        d="M60 112 H150 V376 H60 Q36 376 36 352 V288 A44 44 0 0 0 36 200 V136 Q36 112 60 112 Z"
        fill="#F07D32"
      />
      <Path
        d="M150 140 V348"
        fill="none"
        stroke="#ffffff"
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeDasharray="2 26"
      />
      <G transform="translate(312 244)">
        <Path
          d="M0 -92 L25.4 -35 L87.5 -28.4 L41.1 13.4 L54.1 74.4 L0 43.2 L-54.1 74.4 L-41.1 13.4 L-87.5 -28.4 L-25.4 -35 Z"
          fill="#FFCF59"
          stroke="#FFCF59"
          strokeWidth={18.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path
        d="M346 208 L278 280"
        fill="none"
        stroke="#035a82"
        strokeWidth={18}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={282}
        cy={216}
        r={15}
        fill="none"
        stroke="#035a82"
        strokeWidth={12}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle
        cx={342}
        cy={272}
        r={15}
        fill="none"
        stroke="#035a82"
        strokeWidth={12}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(150 350) rotate(26)">
        <Path
          d="M0 -120 V30"
          fill="none"
          stroke="#035a82"
          strokeWidth={20}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle
          cx={0}
          cy={66}
          r={32}
          fill="none"
          stroke="#148AC3"
          strokeWidth={18}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <G transform="translate(150 350) rotate(-26)">
        <Path
          d="M0 -120 V30"
          fill="none"
          stroke="#035a82"
          strokeWidth={20}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle
          cx={0}
          cy={66}
          r={32}
          fill="none"
          stroke="#148AC3"
          strokeWidth={18}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Circle cx={150} cy={350} r={9} fill="#ffffff" />
    </Svg>
  );
}
