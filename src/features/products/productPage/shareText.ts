import type { ProductDetail } from '../../../types/catalogue';
import type { Numeric } from '../../../types/values';
import { settings } from '../../../utils/settings';

/** The text for sharing a product, with a link that opens it in the application, in the same type of pharmacy section. */
export function shareText({ id, nm, ap }: ProductDetail, requestType?: Numeric): string {
  const product = Number(requestType) ? `${id}_${requestType}` : id;
  const link = `${settings.SHARE_LINK_URL}/?act=app&nm=op_medicine_section&vl=${encodeURIComponent(product)}`;
  return [
    'Antes de comprar um remédio ou produto para saúde pesquise no Saluvia!',
    '      Veja o produto que pesquisei:',
    '',
    `      ${nm ?? ''}`,
    `      ${ap ?? ''}`,
    '',
    `      ${link}`,
    '    ',
  ].join('\n');
}
