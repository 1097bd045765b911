import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';

/** Shows a short text at the foot of the screen, over whatever is there; a press hides it. */
export function showToast(text: string) {
  if (!text) return;
  Toast.show({ type: 'short', text1: text, position: 'bottom', visibilityTime: 2000, onPress: Toast.hide });
  AccessibilityInfo.announceForAccessibility(text);
}
