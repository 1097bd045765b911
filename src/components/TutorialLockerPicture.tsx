/*
 * Draws a pale blue disc centred in a 149 by 299 box; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function TutorialLockerPicture(props: SvgProps) {
  return (
    <Svg width={149} height={299} viewBox="0 0 149 299" {...props}>
      <Circle cx={74.5} cy={149.5} r={59.6} fill="#e3f2fd" />
    </Svg>
  );
}
