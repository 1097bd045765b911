import { appTheme } from '../components/theme';
import { Text, TouchableOpacity } from '../components/uiKit';

/** Opens the sheet or dialog of the sample. */
export const Opener = ({ name, onPress }: { name: string; onPress?: () => void }) => (
  <TouchableOpacity onPress={onPress} py="12px">
    <Text color={appTheme.blue}>{name}</Text>
  </TouchableOpacity>
);
