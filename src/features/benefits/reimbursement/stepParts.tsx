/*
 * Gives the steps of a form the same heading and the same bottom bar with a single button. The
 * loading state passes through the bar to the button unchanged.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';

export const Title = ({ children }: { children: string }) => (
  <Text big bold mx={16} color={appTheme.blue148} accessibilityRole="header">
    {children}
  </Text>
);

type Props = { label: string; onPress: () => void; loading?: boolean; loadingText?: string };

export const BottomBar = ({ label, onPress, ...state }: Props) => (
  <View px="20px" py="10px" bg={appTheme.white}>
    <GradientButton text={label} onPress={onPress} {...state} style={{ marginTop: 0 }} />
  </View>
);
