/*
 * A text button at least 50 pixels high that passes every press to its caller and holds no state.
 */
import { appTheme } from '../../components/theme';
import { Text, TouchableOpacity } from '../../components/uiKit';

export const AddItemsButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity onPress={onPress} minHeight="50px" justifyContent="center">
    <Text bold center color={appTheme.electricBlue}>
      Adicionar mais itens
    </Text>
  </TouchableOpacity>
);
