/*
 * Draws a centred button with a white label on the brand gradient, sized by the window.
 */
import { TouchableOpacity, useWindowDimensions } from 'react-native';
import { BrandGradient } from './BrandGradient';
import { appTheme } from './theme';
import { Text } from './uiKit';

type Props = { btnLabel?: string; onPress?: () => void };

export function GradientBtn({ btnLabel, onPress }: Props) {
  // The hook renders the button again when the window changes, keeping it at 85%: 340 units in a
  // window 400 wide.
  const { width } = useWindowDimensions();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={{ alignSelf: 'center' }}>
      <BrandGradient style={{ width: width * 0.85, paddingVertical: 16, borderRadius: 8 }}>
        <Text color={appTheme.white} bold middle center>
          {btnLabel}
        </Text>
      </BrandGradient>
    </TouchableOpacity>
  );
}
