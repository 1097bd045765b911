import { Linking, Platform } from 'react-native';
import { showAlert } from './alert';

/** Addresses come from servers and links too; others than these could run code or reach into the phone. */
const allowed = /^(https?|mailto|tel|sms|whatsapp|market|itms-apps):/i;

/** A browser opens a tab only for a tap of the last seconds. One that came to wait for an answer asks for another. */
export async function awaitTap() {
  if (Platform.OS !== 'web' || navigator.userActivation?.isActive !== false) return;
  await new Promise<void>(resolve =>
    showAlert('Saluvia', 'A página está pronta', [{ text: 'Abrir', onPress: () => resolve() }]),
  );
}

/** Opens an address outside the application. Answers whether something could open it. */
export async function openAddress(address: string): Promise<boolean> {
  if (!allowed.test(address)) return false;
  // A browser doesn't know whether the WhatsApp application is there; its page does.
  const target =
    Platform.OS === 'web' ? address.replace(/^whatsapp:\/\//i, 'https://api.whatsapp.com/') : address;
  await awaitTap();
  try {
    await Linking.openURL(target);
    return true;
  } catch {
    return false;
  }
}
