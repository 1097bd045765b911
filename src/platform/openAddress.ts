import { Linking, Platform } from 'react-native';
import { showAlert } from './alert';

/** Addresses also come from servers and links: other schemes could run code or reach into the phone. */
const allowed = /^(https?|mailto|tel|sms|whatsapp|market|itms-apps):/i;

/** Browsers open a new tab only within seconds of a tap. If the last tap is too long ago, this asks for another. */
export async function awaitTap() {
  if (Platform.OS !== 'web' || navigator.userActivation?.isActive !== false) return;
  await new Promise<void>(resolve =>
    showAlert('Saluvia', 'A página está pronta', [{ text: 'Abrir', onPress: () => resolve() }]),
  );
}

/** Opens an address outside the application. Returns whether something could open it. */
export async function openAddress(address: string): Promise<boolean> {
  if (!allowed.test(address)) return false;
  // A browser can't tell whether the WhatsApp application is installed; WhatsApp's web page can.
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
