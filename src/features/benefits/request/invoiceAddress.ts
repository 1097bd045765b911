import { settings } from '../../../utils/settings';

/**
 * Where a digital invoice can be seen. Its text was read from a shop's QR code, which anybody can print: only a web
 * address found in it is opened.
 */
export const invoiceAddress = (text: string) =>
  /https?:\/\/[^\s"'<>]+/i.exec(text)?.[0] ?? settings.INVOICE_LOOKUP_URL;
