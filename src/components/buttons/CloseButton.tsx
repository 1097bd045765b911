import { Icon } from '../Icon';
import { appTheme } from '../theme';
import { TouchableOpacity } from '../uiKit';

/** The cross at the top right of a dialog. */
export function CloseButton({ onPress }: { onPress?: () => void }) {
  return (
    <TouchableOpacity onPress={onPress} accessibilityLabel="Fechar" alignSelf="flex-end">
      <Icon family="MaterialIcons" name="close" size={30} color={appTheme.black} />
    </TouchableOpacity>
  );
}
