/** Shows a short text at the foot of the screen, over whatever is there; a press hides it. */
export async function showToast(text: string) {
  if (!text) return;
  const { default: Toast } = await import('react-native-toast-message');
  Toast.show({ type: 'short', text1: text, position: 'bottom', visibilityTime: 2000, onPress: Toast.hide });
}
