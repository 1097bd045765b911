import { Linking, Platform } from 'react-native';

/** Addresses come from servers and links too; others than these could run code or reach into the phone. */
const allowed = /^(https?|mailto|tel|sms|whatsapp|market|itms-apps):/i;

/** Opens an address outside the application. Answers whether something could open it. */
export async function openAddress(address: string): Promise<boolean> {
  if (!allowed.test(address)) return false;
  // A browser doesn't know whether the WhatsApp application is there; its page does.
  const target =
    Platform.OS === 'web' ? address.replace(/^whatsapp:\/\//i, 'https://api.whatsapp.com/') : address;
  try {
    await Linking.openURL(target);
    return true;
  } catch {
    return false;
  }
}
