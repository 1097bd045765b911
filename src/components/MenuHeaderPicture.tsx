/*
 * Draws a pale blue disc in a 500-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function MenuHeaderPicture(props: SvgProps) {
  return (
    <Svg width={500} height={500} viewBox="0 0 500 500" {...props}>
      <Circle cx={250} cy={250} r={200} fill="#e3f2fd" />
    </Svg>
  );
}
