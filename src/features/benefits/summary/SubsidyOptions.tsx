import { Platform, useWindowDimensions } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { SubsidyBalance } from './balances';
import { useBalanceActions } from './useBalanceActions';

type Props = { balance: SubsidyBalance; setLoading?: (isLoading: boolean) => void };

/** What the balance in view can be spent on. */
export function SubsidyOptions({ balance, setLoading }: Props) {
  const actions = useBalanceActions(balance, setLoading);
  const { fontScale } = useWindowDimensions();
  // As wide as the longest word: with large texts the row takes another line.
  const minWidth = Platform.OS === 'web' ? ('min-content' as 'auto') : 64 * fontScale;
  return (
    <View row flexWrap="wrap" justifyContent="center" px="10px" mt="15px" gap={6}>
      {balance.options.map(name => {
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
