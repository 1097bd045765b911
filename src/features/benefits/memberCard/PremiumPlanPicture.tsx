/*
 * Draws a fixed decorative picture that scales with the width and is hidden from screen readers.
 */
import Svg, { Circle } from 'react-native-svg';

/**
 * Centre x, centre y, radius and colour; x is also the key, so it must be unique.
 */
const circles = [
  [40, 70, 38, '#009ee7'],
  [110, 38, 22, '#12CAAE'],
  [165, 84, 46, '#1681BB'],
  [232, 40, 30, '#FEBE00'],
  [288, 82, 36, '#12CAAE'],
  [205, 108, 16, '#ffffff'],
  [80, 112, 14, '#ffffff'],
] as const;

/** Scattered translucent circles. */
export const PremiumPlanPicture = () => (
  <Svg width="100%" height={130} viewBox="0 0 330 130" aria-hidden>
    {circles.map(([cx, cy, r, fill]) => (
      <Circle key={cx} cx={cx} cy={cy} r={r} fill={fill} opacity={0.35} />
    ))}
  </Svg>
);
