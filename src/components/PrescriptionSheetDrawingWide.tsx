/*
 * Draws a pale blue disc centred in a 307 by 230 box; passed props override the size.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

export function PrescriptionSheetDrawingWide(props: SvgProps) {
  return (
    <Svg width={307} height={230} viewBox="0 0 307 230" {...props}>
      <Circle cx={153.5} cy={115} r={92} fill="#e3f2fd" />
    </Svg>
  );
}
