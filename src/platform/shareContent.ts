import { settings } from '../utils/settings';
import { share } from './share';

/**
 * Opens the system's share sheet. Without an address the application's own download link goes with the
 * message, with a blank none does. `whenClosed` runs however the sheet ends.
 */
export async function shareContent(message: string, address?: string, whenClosed?: () => void) {
  const url = (address || settings.APP_DOWNLOAD_URL).trim() || undefined;
  await share({ title: 'Compartilhar via...', message, url }).catch(() => undefined);
  whenClosed?.();
}
