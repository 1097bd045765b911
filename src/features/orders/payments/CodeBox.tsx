/*
 * Draws a code in a dashed box with a copy icon, as one pressable area of fixed width.
 */
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

/**
 * The box copies nothing itself: onPress has to copy the full code. Without a code the box is
 * drawn empty and can still be pressed.
 */
type Props = { code?: string; onPress: () => void };

/** A long code, cut to one line, that a press copies. */
export const CodeBox = ({ code, onPress }: Props) => (
  <TouchableOpacity
    row
    alignItems="center"
    alignSelf="center"
    width={250}
    minHeight={44}
    px="10px"
    border={`1px dashed ${appTheme.pacificBlue}`}
    borderRadius={5}
    accessibilityLabel="Código para copiar"
    onPress={onPress}
  >
    <Text flex={1} numberOfLines={1}>
      {code}
    </Text>
    <Icon family="MaterialCommunityIcons" name="content-copy" size={20} color={appTheme.pacificBlue} />
  </TouchableOpacity>
);
