import { settings } from '../utils/settings';
import { share } from './share';

/**
 * Opens the system's share sheet. Without `address` the message gets the application's download link, with a blank
 * one (" ") no link at all. `whenClosed` runs however the sheet ends.
 */
export async function shareContent(message: string, address?: string, whenClosed?: () => void) {
  const url = (address || settings.APP_DOWNLOAD_URL).trim() || undefined;
  await share({ title: 'Compartilhar via...', message, url }).catch(() => undefined);
  whenClosed?.();
}
