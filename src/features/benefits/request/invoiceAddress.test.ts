/*
 * Checks which address is opened for a scanned text: the first web address found in it, or the
 * configured lookup page if none.
 */
import { settings } from '../../../utils/settings';
import { invoiceAddress } from './invoiceAddress';

test.each([
  ['https://www.nfce.sp.gov.br/qrcode?p=3527|2|1', 'https://www.nfce.sp.gov.br/qrcode?p=3527|2|1'],
  ['javascript:alert("http")', settings.INVOICE_LOOKUP_URL],
  ['javascript:open("https://nota.test/a")', 'https://nota.test/a'],
  ['35270112345678000190', settings.INVOICE_LOOKUP_URL],
])('%s opens %s', (text, address) => {
  expect(invoiceAddress(text)).toBe(address);
});
