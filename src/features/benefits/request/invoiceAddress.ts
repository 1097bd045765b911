import { settings } from '../../../utils/settings';

/**
 * The URL of a digital invoice. Its text was read from a QR code, which can be forged: only a web address found in it is
 * opened.
 */
export const invoiceAddress = (text: string) =>
  /https?:\/\/[^\s"'<>]+/i.exec(text)?.[0] ?? settings.INVOICE_LOOKUP_URL;
