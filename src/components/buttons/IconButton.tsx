import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { type Glyph, Icon } from '../Icon';
import { appTheme } from '../theme';
import { Image, Text, TouchableOpacity } from '../uiKit';

type Props = {
  label: string;
  onPress?: () => void;
  icon?: Glyph<'MaterialCommunityIcons'>;
  image?: ImageSourcePropType;
  /** Paints the icon and the label. */
  color?: string;
  /** Draws a line below the button. */
  border?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A button in one line: a sign and a word. */
export const IconButton = ({ label, onPress, icon, image, color, border = false, style }: Props) => (
  <TouchableOpacity
    row
    alignItems="center"
    minHeight={44}
    px="8px"
    m="4px"
    borderRadius={5}
    onPress={onPress}
    style={[border && { borderBottomWidth: 1, borderBottomColor: appTheme.gray83 }, style]}
  >
    {icon && <Icon family="MaterialCommunityIcons" name={icon} size={22} color={color} />}
    {image && <Image source={image} size={22} resizeMode="contain" />}
    <Text bold center flex={1} color={color}>
      {label}
    </Text>
  </TouchableOpacity>
);
