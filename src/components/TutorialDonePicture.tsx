/*
 * Draws a pale blue disc in a 262-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function TutorialDonePicture(props: SvgProps) {
  return (
    <Svg width={262} height={262} viewBox="0 0 262 262" {...props}>
      <Circle cx={131} cy={131} r={104.8} fill="#e3f2fd" />
    </Svg>
  );
}
