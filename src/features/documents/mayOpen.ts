import { openAddress } from '../../platform/openAddress';

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Whether the view may open the address: only web pages. WhatsApp links open in WhatsApp; all others are blocked. */
export function mayOpen(address: string): boolean {
  if (/^whatsapp:/i.test(address)) openAddress(address);
  return isWebAddress(address) || address === 'about:blank';
}
