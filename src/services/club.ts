import type { AxiosResponse } from 'axios';
import type {
  ClubOrderRequest,
  ClubPartner,
  ClubPlan,
  ClubRegion,
  ClubSignature,
  ClubSignatureDetail,
} from '../types/club';
import type { Numeric } from '../types/values';
import { ClubApi } from './clients';
import { reportError } from './errorReport';
import { readList, readReply, requireList } from './replies';

export type ClubPlace = { uf?: string; cityId?: Numeric };

const query = ({ uf, cityId }: ClubPlace) => ({ params: { uf, city_id: cityId } });

/** The `data` of a club's reply. Throws on a refusal, and on a web page such as a network's sign-in. */
function dataOf({ data: reply }: AxiosResponse): unknown {
  if (!reply || typeof reply !== 'object') throw new Error('The reply can’t be read');
  return reply.success === false ? readReply(reply) : reply.data;
}

function recordOf<Entry>(reply: AxiosResponse): Entry {
  const data = dataOf(reply);
  const isRecord = Boolean(data) && typeof data === 'object' && !Array.isArray(data);
  if (!isRecord || !Object.keys(data as object).length) throw new Error('The reply holds no record');
  return data as Entry;
}

/** Options for a request that must go on after its user has signed out: it takes their own token. */
const stillAs = (Authorization?: string) =>
  Authorization ? { headers: { Authorization }, outlivesSession: true } : {};

export const fetchClubPartners = async (place: ClubPlace) =>
  readList<ClubPartner>(dataOf(await ClubApi.get('/partner/list-config', query(place))));

/** For the home: partners with plans at a place; an empty list if they can't be loaded. */
export async function getSaluclubProducts(
  uf: string | undefined,
  cityId: Numeric | undefined,
): Promise<ClubPartner[]> {
  try {
    return await fetchClubPartners({ uf, cityId });
  } catch (error) {
    // The same report name as for the free treatments, since the error service counts both together.
    reportError('Erro em listar lista de categorias produtos especiais', error);
    return [];
  }
}

/** Where the club has partners. */
export async function fetchClubRegions(): Promise<ClubRegion[]> {
  const { data } = await ClubApi.get('/partner/states');
  return data?.success === false ? [] : requireList(readReply(data));
}

/** The price comes twice: as it is shown, and as it is ordered. */
const withPrice = (plan: ClubPlan): ClubPlan => ({
  ...plan,
  productValue: plan.productValue ?? plan.product_value,
  product_value: plan.product_value ?? plan.productValue,
});

/** A partner's plans, except those without a price, which would be signed for nothing. */
export const fetchClubPlans = async (partnerId: Numeric, place: ClubPlace) =>
  requireList<ClubPlan>(dataOf(await ClubApi.get(`/partner/products/${partnerId}`, query(place))))
    .map(withPrice)
    .filter(({ productValue }) => productValue != null);

export const fetchClubPlan = async (plan: ClubPlan) =>
  recordOf<ClubPlan>(await ClubApi.get(`/partner/product/${plan.id}`, query(plan)));

/**
 * The user's signed plans. Throws on a reply without a list that isn't marked as a success: taken for "no plans", it
 * could let a plan be charged twice.
 */
export async function fetchSignatures(userId: Numeric, token?: string): Promise<ClubSignature[]> {
  const reply = await ClubApi.get(`/order/client-signatures/${userId}`, stillAs(token));
  const data = dataOf(reply);
  if (!Array.isArray(data) && reply.data.success !== true) throw new Error('The reply holds no list');
  return readList(data);
}

export const fetchSignature = async (id: Numeric) =>
  recordOf<ClubSignatureDetail>(await ClubApi.get(`/order/client-signature/${id}`));

/** Signs a plan, which is charged at once. */
export const orderClubPlan = async (order: ClubOrderRequest, token?: string) =>
  readReply((await ClubApi.post('/order', order, stillAs(token))).data);

/** Pays for a signature whose last payment failed. The card also pays for it from now on. */
export const payClubPlan = async (signatureId: Numeric, hash_payment: string | number) =>
  readReply((await ClubApi.put(`/order/update-payment/${signatureId}`, { hash_payment })).data);

/** Cancels a signed plan and returns the service's message. */
export async function cancelClubPlan(
  userId: Numeric,
  signatureId: Numeric,
  tx_reason: string,
  token?: string,
) {
  const body = { user_id: String(userId), purchase_salu_club_id: signatureId, tx_reason };
  const { data } = await ClubApi.post('/order/cancelation', body, stillAs(token));
  readReply(data);
  return data.message as { title?: string; description?: string } | undefined;
}
