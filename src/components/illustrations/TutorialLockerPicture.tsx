// Drawn by scripts/art/illustrations.ts: change it there and run `npm run art TutorialLockerPicture`.
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Draws a locker with four closed doors and one wide open compartment that holds a tilted sheet.
 * The shadow comes first, then the case, whose dark fill shows through the gaps as the frame
 * between the doors. The columns cover x 16 to 72 and 76 to 132, so the open compartment is 56 + 4
 * + 56 = 116 wide, like the header. The header's lettering is made of filled outlines, not text:
 * it looks the same whatever fonts the device has, but other words need a new path.
 */
export function TutorialLockerPicture(props: SvgProps) {
  // Each closed door repeats one pattern: a highlight 8 units in and 9 down, and a knob 47 in at
  // half the door's height, such as 52 + 26 = 78 above and 220 + 30 = 250 below. Nothing clips the
  // sheet to its compartment; it fits because, turned by 5 degrees, it reaches about 41 units
  // above and below y = 160, within 110 to 214. The open door shares the compartment's left edge
  // as its hinge, and its free edge lies at x = 0, the very border of the view box.
  return (
    <Svg width={149} height={299} viewBox="0 0 149 299" {...props}>
      <Ellipse cx={74} cy={290} rx={68} ry={7} fill="#035a82" opacity={0.14} />
      <Rect x={10} y={6} width={128} height={282} rx={8} fill="#035a82" />
      <Rect x={16} y={12} width={116} height={34} rx={4} fill="#12CAAE" />
      <G transform="translate(34 29) scale(0.24 0.24)">
        <Path d="M0 -46 A46 46 0 0 1 46 0 V38 Q46 46 38 46 H0 A46 46 0 0 1 0 -46 Z" fill="#ffffff" />
        <Rect x={-7.33} y={-22} width={14.67} height={44} rx={3.67} fill="#12CAAE" />
        <Rect x={-22} y={-7.33} width={44} height={14.67} rx={3.67} fill="#12CAAE" />
      </G>
      <Path
        d="M54 34.1Q52.9 34.1 51.9 33.9Q50.9 33.6 50.3 33.2L51.2 31.4Q51.7 31.8 52.6 32Q53.4 32.2 54.1 32.2Q55 32.2 55.4 32Q55.7 31.8 55.7 31.5Q55.7 31.2 55.4 31Q55.2 30.8 54.7 30.8Q54.2 30.7 53.7 30.6Q53.1 30.5 52.6 30.4Q52 30.3 51.6 30Q51.1 29.7 50.8 29.2Q50.5 28.8 50.5 28Q50.5 27.2 51 26.6Q51.5 26 52.4 25.6Q53.3 25.3 54.5 25.3Q55.4 25.3 56.3 25.5Q57.2 25.6 57.8 26L57 27.8Q56.4 27.4 55.7 27.3Q55.1 27.2 54.5 27.2Q53.7 27.2 53.3 27.4Q52.9 27.6 52.9 28Q52.9 28.3 53.2 28.4Q53.5 28.6 53.9 28.7Q54.4 28.8 55 28.9Q55.5 28.9 56.1 29.1Q56.6 29.2 57.1 29.5Q57.5 29.7 57.8 30.2Q58.1 30.7 58.1 31.4Q58.1 32.2 57.6 32.8Q57.2 33.4 56.2 33.8Q55.3 34.1 54 34.1M67.3 34L64.9 34L64.9 32.3L64.8 32L64.8 28.9Q64.8 28.1 64.3 27.7Q63.8 27.2 62.8 27.2Q62.1 27.2 61.4 27.5Q60.8 27.7 60.3 28L59.4 26.3Q60.1 25.8 61.1 25.5Q62.1 25.3 63.1 25.3Q65.1 25.3 66.2 26.2Q67.3 27.1 67.3 29.1L67.3 34M62.3 34.1Q61.3 34.1 60.6 33.8Q59.9 33.4 59.5 32.8Q59.1 32.3 59.1 31.5Q59.1 30.8 59.5 30.2Q59.8 29.6 60.7 29.3Q61.5 28.9 62.8 28.9L65.1 28.9L65.1 30.4L63.1 30.4Q62.2 30.4 61.8 30.7Q61.5 31 61.5 31.4Q61.5 31.9 61.9 32.2Q62.3 32.4 62.9 32.4Q63.6 32.4 64 32.2Q64.5 31.9 64.8 31.3L65.2 32.4Q64.9 33.3 64.2 33.7Q63.4 34.1 62.3 34.1M72 34L69.5 34L69.5 22.1L72 22.1L72 34M78 34.1Q76.9 34.1 76.1 33.7Q75.2 33.3 74.8 32.4Q74.3 31.6 74.3 30.3L74.3 25.4L76.8 25.4L76.8 29.9Q76.8 31 77.2 31.5Q77.7 32 78.5 32Q79.1 32 79.6 31.7Q80 31.5 80.3 31Q80.5 30.4 80.5 29.6L80.5 25.4L83 25.4L83 34L80.6 34L80.6 31.6L81.1 32.3Q80.6 33.2 79.8 33.7Q79 34.1 78 34.1M90.2 34L87.7 34L84 25.4L86.6 25.4L89.6 32.8L88.4 32.8L91.5 25.4L93.9 25.4L90.2 34M97.4 34L94.9 34L94.9 25.4L97.4 25.4L97.4 34M96.1 24.2Q95.5 24.2 95 23.8Q94.6 23.4 94.6 22.8Q94.6 22.2 95 21.8Q95.5 21.4 96.1 21.4Q96.8 21.4 97.3 21.8Q97.7 22.2 97.7 22.8Q97.7 23.4 97.3 23.8Q96.8 24.2 96.1 24.2M107.3 34L105 34L105 32.3L104.8 32L104.8 28.9Q104.8 28.1 104.3 27.7Q103.9 27.2 102.8 27.2Q102.2 27.2 101.5 27.5Q100.8 27.7 100.4 28L99.5 26.3Q100.2 25.8 101.2 25.5Q102.2 25.3 103.2 25.3Q105.2 25.3 106.2 26.2Q107.3 27.1 107.3 29.1L107.3 34M102.4 34.1Q101.4 34.1 100.6 33.8Q99.9 33.4 99.5 32.8Q99.2 32.3 99.2 31.5Q99.2 30.8 99.5 30.2Q99.9 29.6 100.7 29.3Q101.5 28.9 102.8 28.9L105.1 28.9L105.1 30.4L103.1 30.4Q102.2 30.4 101.9 30.7Q101.6 31 101.6 31.4Q101.6 31.9 102 32.2Q102.3 32.4 103 32.4Q103.6 32.4 104.1 32.2Q104.6 31.9 104.8 31.3L105.2 32.4Q104.9 33.3 104.2 33.7Q103.5 34.1 102.4 34.1"
        fill="#ffffff"
      />
      <Rect x={16} y={52} width={56} height={52} rx={4} fill="#148AC3" />
      <Path
        d="M24 61 h34"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={0.6}
      />
      <Circle cx={63} cy={78} r={3.2} fill="#FFCF59" />
      <Rect x={76} y={52} width={56} height={52} rx={4} fill="#148AC3" />
      <Path
        d="M84 61 h34"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={0.6}
      />
      <Circle cx={123} cy={78} r={3.2} fill="#FFCF59" />
      <Rect x={16} y={110} width={116} height={104} rx={4} fill="#02425f" />
      <G transform="translate(84 160) rotate(5)">
        <Path
          d="M-23 -39 H11 L29 -21 V33 Q29 39 23 39 H-23 Q-29 39 -29 33 V-33 Q-29 -39 -23 -39 Z"
          fill="#ffffff"
          stroke="#b9d9ea"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M11 -39 V-26 Q11 -21 16 -21 H29 Z"
          fill="#b9d9ea"
          stroke="#b9d9ea"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <G transform="translate(-16 -24)">
          <Rect x={-2.17} y={-6.5} width={4.33} height={13} rx={1.08} fill="#12CAAE" />
          <Rect x={-6.5} y={-2.17} width={13} height={4.33} rx={1.08} fill="#12CAAE" />
        </G>
        <Path
          d="M-17 -4 h34"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-17 8 h34"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M-17 20 h20.4"
          fill="none"
          stroke="#b9d9ea"
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
      <Path d="M16 110 L-0 120 V226 L16 214 Z" fill="#78c4f5" />
      <Circle cx={5} cy={170} r={3} fill="#FFCF59" />
      <Rect x={16} y={220} width={56} height={60} rx={4} fill="#148AC3" />
      <Path
        d="M24 229 h34"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={0.6}
      />
      <Circle cx={63} cy={250} r={3.2} fill="#FFCF59" />
      <Rect x={76} y={220} width={56} height={60} rx={4} fill="#148AC3" />
      <Path
        d="M84 229 h34"
        fill="none"
        stroke="#78c4f5"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={0.6}
      />
      <Circle cx={123} cy={250} r={3.2} fill="#FFCF59" />
    </Svg>
  );
}
