import { StyleSheet, TouchableOpacity } from 'react-native';
import { useNavigation } from '../../utils/useNavigation';
import { Icon } from '../Icon';
import { appTheme } from '../theme';

type Props = {
  /** The colour of the header: on a coloured one the arrow is white. */
  color?: string;
  /** Runs instead of going back. */
  func?: (() => void) | null;
};

export function HeaderLeft({ color, func }: Props) {
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Voltar"
      hitSlop={10}
      onPress={() => (func ? func() : navigation.goBack())}
      style={styles.arrow}
    >
      <Icon
        family="Ionicons"
        name="arrow-back-outline"
        size={28}
        color={color ? appTheme.white : appTheme.secundary}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // Large enough for a finger, without making the header higher.
  arrow: {
    width: 44,
    minHeight: 44,
    marginVertical: -2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
