import type { CartItem } from '../types/cart';
import { MainApi, reading } from './clients';
import { getUserId } from './userData';

/** Stores a copy of the lines, and returns the link that fills another cart with them; `undefined` if refused. */
export async function shareCart(
  lines: CartItem[],
  partnerId: number | undefined,
  request_type_id = 1,
): Promise<string | undefined> {
  const itens = lines.map(({ ia, ean, qtd, vl, st_personal }) => ({
    id: ia,
    ean,
    qtd,
    vl: String(vl).replace('.', ','),
    st_personal: st_personal ? 1 : 0,
  }));
  const request = {
    pid: partnerId,
    iu: await getUserId(),
    request_type_id,
    itens: JSON.stringify(itens),
  };
  const { data } = await MainApi.post('/userv2/cart-share', request, reading);
  return data?.st === 0 && data.link ? data.link : undefined;
}
