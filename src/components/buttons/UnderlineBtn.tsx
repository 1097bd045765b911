/*
 * Draws underlined text that can be pressed like a link, in the theme's colour and size unless the
 * caller passes others.
 */
import { appTheme } from '../theme';
import { Text, TouchableOpacity } from '../uiKit';

type Props = { btnLabel?: string; onPress?: () => void; textColor?: string; size?: number };

export function UnderlineBtn({
  btnLabel,
  onPress,
  textColor = appTheme.grey60,
  size = appTheme.middle,
}: Props) {
  // The high `zIndex` lifts it over overlapping siblings.
  return (
    <TouchableOpacity onPress={onPress} style={{ marginTop: 16, zIndex: 1000000 }}>
      <Text bold center size={size} color={textColor} style={{ textDecorationLine: 'underline' }}>
        {btnLabel}
      </Text>
    </TouchableOpacity>
  );
}
