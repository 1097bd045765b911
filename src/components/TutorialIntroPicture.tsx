/*
 * Draws a pale blue disc in a 314-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function TutorialIntroPicture(props: SvgProps) {
  return (
    <Svg width={314} height={314} viewBox="0 0 314 314" {...props}>
      <Circle cx={157} cy={157} r={125.6} fill="#e3f2fd" />
    </Svg>
  );
}
