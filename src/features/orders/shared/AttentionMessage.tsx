/*
 * Shows a short warning as bold, centred text in the theme's cinnabar.
 */
import { appTheme } from '../../../components/theme';
import { Text } from '../../../components/uiKit';

export const AttentionMessage = ({ text }: { text: string }) => (
  <Text bold center mediumTiny color={appTheme.cinnabar} m="20px">
    {text}
  </Text>
);
