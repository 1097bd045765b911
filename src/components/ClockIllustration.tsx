/*
 * Draws a pale blue disc in a 230-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function ClockIllustration(props: SvgProps) {
  return (
    <Svg width={230} height={230} viewBox="0 0 230 230" {...props}>
      <Circle cx={115} cy={115} r={92} fill="#e3f2fd" />
    </Svg>
  );
}
