/*
 * Draws a centred gradient button whose width follows the window and not its parent.
 */
import { TouchableOpacity, useWindowDimensions } from 'react-native';
import { appTheme } from '../theme';
import { Text } from '../uiKit';
import { BrandGradient } from './BrandGradient';

type Props = { btnLabel?: string; onPress?: () => void };

export function GradientBtn({ btnLabel, onPress }: Props) {
  // The hook renders again when the window is resized or turned: a width of 400 gives a button of
  // 340.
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
