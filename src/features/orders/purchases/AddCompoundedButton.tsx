/*
 * Draws a round button that floats over the lower right corner of its parent and leaves the action
 * to the caller.
 */
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { TouchableOpacity } from '../../../components/uiKit';

/**
 * It reaches 70 up from the bottom edge (10 + 60), which the list's bottom padding of 90 clears.
 */
export const AddCompoundedButton = ({ handleAddCart }: { handleAddCart: () => void }) => (
  <TouchableOpacity
    accessibilityLabel="Pedir medicamento manipulado"
    onPress={handleAddCart}
    position="absolute"
    bottom={10}
    right={10}
    size={60}
    borderRadius={30}
    alignItems="center"
    justifyContent="center"
    bg={appTheme.primary}
    elevation={6}
  >
    <Icon family="MaterialIcons" name="add" size={32} color={appTheme.white} />
  </TouchableOpacity>
);
