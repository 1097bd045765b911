/*
 * Draws a pale blue disc centred in a 230 by 312 box; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function PrescriptionSheetDrawing(props: SvgProps) {
  return (
    <Svg width={230} height={312} viewBox="0 0 230 312" {...props}>
      <Circle cx={115} cy={156} r={92} fill="#e3f2fd" />
    </Svg>
  );
}
