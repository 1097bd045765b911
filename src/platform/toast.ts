import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';

const SHOWN_MS = 2000;
let last = { text: '', until: 0 };

const hide = () => {
  last.until = 0;
  Toast.hide();
};

const show = (text1: string, visibilityTime: number) =>
  Toast.show({ type: 'short', text1, position: 'bottom', visibilityTime, onPress: hide });

/** Shows a short text at the foot of the screen, over whatever is there; a press hides it. */
export function showToast(text: string) {
  if (!text) return;
  last = { text, until: Date.now() + SHOWN_MS };
  show(text, SHOWN_MS);
  AccessibilityInfo.announceForAccessibility(text);
}

/** For the layer beneath a window that has gone, and with it the text that it showed. */
export function showLastToast() {
  const left = last.until - Date.now();
  if (left > 0) show(last.text, left);
}
