import { openAddress } from '../../platform/openAddress';

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Pages stay in the view; a conversation opens in WhatsApp. Nothing else may leave the application from here. */
export function mayOpen(address: string): boolean {
  if (/^whatsapp:/i.test(address)) openAddress(address);
  return isWebAddress(address) || address === 'about:blank';
}
