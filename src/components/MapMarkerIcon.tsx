/*
 * Draws a pale blue disc in a 45-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function MapMarkerIcon(props: SvgProps) {
  return (
    <Svg width={45} height={45} viewBox="0 0 45 45" {...props}>
      <Circle cx={22.5} cy={22.5} r={18} fill="#e3f2fd" />
    </Svg>
  );
}
