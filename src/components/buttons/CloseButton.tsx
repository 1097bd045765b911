import { Icon } from '../Icon';
import { appTheme } from '../theme';
import { TouchableOpacity } from '../uiKit';

/** Makes the button large enough for a finger, without taking more room than the cross. */
const large = { margin: -7, padding: 7 };

/** The cross at the top right of a dialog. */
export function CloseButton({ onPress }: { onPress?: () => void }) {
  return (
    <TouchableOpacity onPress={onPress} accessibilityLabel="Fechar" alignSelf="flex-end" style={large}>
      <Icon family="MaterialIcons" name="close" size={30} color={appTheme.black} />
    </TouchableOpacity>
  );
}
