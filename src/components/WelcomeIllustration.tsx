/*
 * Draws a pale blue disc in a 512-unit square; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function WelcomeIllustration(props: SvgProps) {
  return (
    <Svg width={512} height={512} viewBox="0 0 512 512" {...props}>
      <Circle cx={256} cy={256} r={204.8} fill="#e3f2fd" />
    </Svg>
  );
}
