import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './gradient';

/** The library measures each of its boxes and draws it a second time; a browser needs neither. */
export function Gradient({ toRight, colors, style, ...props }: GradientProps) {
  const fill = { backgroundImage: `linear-gradient(to ${toRight ? 'right' : 'bottom'}, ${colors.join()})` };
  return <View {...props} style={[style, fill as ViewStyle]} />;
}
