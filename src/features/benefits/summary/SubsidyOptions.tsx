/*
 * Draws a row of icon buttons for one balance. The balance names its options in the order in which
 * they appear, and a hook supplies the label, icon and press handler that belong to each name.
 */
import { Icon } from '../../../components/Icon';
import { useWordWidth } from '../../../components/texts/useWordWidth';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { SubsidyBalance } from './balances';
import { useBalanceActions } from './useBalanceActions';

type Props = { balance: SubsidyBalance; setLoading?: (isLoading: boolean) => void };

/** The buttons for spending the shown balance. */
export function SubsidyOptions({ balance, setLoading }: Props) {
  // Called once for all buttons, because a hook can't be called inside `map`.
  const actions = useBalanceActions(balance, setLoading);
  // With large letters the buttons wrap onto another line.
  const minWidth = useWordWidth(70);
  // The buttons share the row evenly, up to 100 wide each.
  return (
    <View row flexWrap="wrap" justifyContent="center" px="10px" mt="15px" gap={6}>
      {balance.options.map(name => {
        // A label may contain a line break for its place below the icon. Screen readers get a
        // space instead; `replace` with a string changes the first break only.
        const { label, icon, onPress } = actions[name];
        return (
          <TouchableOpacity
            key={name}
            flex={1}
            style={{ minWidth }}
            maxWidth={100}
            alignItems="center"
            gap={6}
            accessibilityLabel={label.replace('\n', ' ')}
            onPress={onPress}
          >
            <View
              size={50}
              alignItems="center"
              justifyContent="center"
              bg={appTheme.background_smooth}
              borderRadius={10}
            >
              <Icon family="MaterialIcons" name={icon} size={24} />
            </View>
            <Text mediumTiny center>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
