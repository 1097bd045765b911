/*
 * Draws a pale blue disc in a 360-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function ActiveIngredientIcon(props: SvgProps) {
  return (
    <Svg width={360} height={360} viewBox="0 0 360 360" {...props}>
      <Circle cx={180} cy={180} r={144} fill="#e3f2fd" />
    </Svg>
  );
}
