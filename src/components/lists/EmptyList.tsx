/*
 * Fills the free space of its parent with a message in the middle, under a large grey icon when
 * `icon` is given.
 */
import { type Glyph, Icon } from '../Icon';
import { appTheme } from '../theme';
import { Text, View } from '../uiKit';

type Props = { message: string; icon?: Glyph<'FontAwesome'> };

/** Shown in place of a list without rows. */
export const EmptyList = ({ message, icon }: Props) => (
  <View flex={1} alignItems="center" justifyContent="center" gap={10} p={20}>
    {icon && <Icon family="FontAwesome" name={icon} size={70} color={appTheme.gray} />}
    <Text big center fontFamily={appTheme.MontserratExtraBold} color={appTheme.gray44}>
      {message}
    </Text>
  </View>
);
