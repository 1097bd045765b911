import { AccessibilityInfo, Platform } from 'react-native';
import Toast from 'react-native-toast-message';
import { isKeyboardOpen } from './keyboard';

const SHOWN_MS = 2000;
type Place = 'top' | 'bottom';
let last = { text: '', until: 0, place: 'bottom' as Place };

/** Call this before showing something that the toast would cover. */
export const hideToast = () => {
  last.until = 0;
  Toast.hide();
};

const show = (visibilityTime: number) =>
  Toast.show({ type: 'short', text1: last.text, position: last.place, visibilityTime, onPress: hideToast });

/** Shows a short text at the foot of the screen, or at its top, over whatever is there; a press hides it. */
export function showToast(text: string, place: Place = 'bottom') {
  if (!text) return;
  // The library keeps a toast clear of the keyboard on iPhones only.
  const isCovered = Platform.OS === 'android' && isKeyboardOpen();
  last = { text, until: Date.now() + SHOWN_MS, place: isCovered ? 'top' : place };
  show(SHOWN_MS);
  AccessibilityInfo.announceForAccessibility(text);
}

/** Shows the current text again, on the layer that is left when the window with the toast has closed. */
export function showLastToast() {
  const left = last.until - Date.now();
  if (left > 0) show(left);
}
