import { getItem } from '../platform/keyValueStore';
import type {
  BenefitTopic,
  EmployeeLookup,
  EmployeeSubscriptionRequest,
  PartnerStore,
} from '../types/membership';
import type { Position } from '../types/user';
import { MainApi } from './clients';
import { Refusal, requireList, withLists } from './replies';
import { getUserId } from './userData';

// All functions here throw if the service doesn't answer, or if the reply can't be read.

/** Reads a list from a reply that has no status field. */
const listOf = <Entry>(reply: { dd?: unknown } | undefined) => requireList<Entry>(reply?.dd);

const PAGE_SIZE = 20;

/** A page of partner stores, counted from 1, in the service's order. */
export async function fetchPartnerStores(page: number, { lat, lng }: Position): Promise<PartnerStore[]> {
  const isFree = (await getItem('@Saluvia: user_ic')) === '0';
  const params = {
    pg: page,
    tpg: PAGE_SIZE,
    iu: await getUserId(),
    lat,
    lng,
    ...(isFree && { free: 1 }),
  };
  return listOf((await MainApi.get('/beneficio/lojas-parceiras', { params })).data);
}

export const fetchHowItWorks = async (): Promise<BenefitTopic[]> =>
  listOf((await MainApi.get('beneficio/info-como-funciona')).data);

export const fetchSubscriptionTopics = async (): Promise<BenefitTopic[]> =>
  listOf((await MainApi.get('/beneficio/info-assinatura', { params: { iu: await getUserId() } })).data);

/** Returns the service's message, whether or not the subscription was cancelled. */
export async function cancelSubscription(userId: string): Promise<string> {
  const params = { idUsuario: userId };
  const { data } = await MainApi.post('/cartao/cancelar-assinatura', undefined, { params });
  if (!data?.ms) throw new Error('The reply says nothing');
  return data.ms;
}

/** `cpf` in the form 999.999.999-99. */
export async function findEmployee(cpf: string): Promise<EmployeeLookup> {
  const { data } = await MainApi.get('/user/find-employee', { params: { iu: await getUserId(), cpf } });
  if (!data?.dd && !data?.ms) throw new Error('The reply can’t be read');
  return withLists(data, 'paytype');
}

/** Returns the service's message. The request may hold card data: never store or log it. */
export async function subscribeEmployee(request: EmployeeSubscriptionRequest): Promise<string> {
  const body = { iu: await getUserId(), ...request };
  const { st = 0, ms } = (await MainApi.post('/user/subscribe-b2b', body)).data ?? {};
  if (Number(st) !== 0) throw new Refusal(ms ?? '');
  if (!ms) throw new Error('The reply says nothing');
  return ms;
}
