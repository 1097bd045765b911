import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';
import { View } from './uiKit';

/** `size` in layout units. Leave out the label if a text beside the code says what it is. */
type Props = { value: string; size: number; accessibilityLabel?: string };

/** Draws black squares without a background: the parent must be white. */
export function QrCode({ value, size, accessibilityLabel }: Props) {
  const { data, size: count } = encode(value, { ecc: 'M', border: 0 });
  const squares = data.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])));
  return (
    <View {...(accessibilityLabel && { accessible: true, accessibilityRole: 'image', accessibilityLabel })}>
      <Svg width={size} height={size} viewBox={`0 0 ${count} ${count}`}>
        <Path d={squares.join('')} fill="#000000" />
      </Svg>
    </View>
  );
}
