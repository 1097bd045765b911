import type { AxiosResponse } from 'axios';
import type { PaymentMethodOption, SavedCard } from '../types/payment';
import type { Numeric } from '../types/values';
import { getLatestAppVersion } from '../utils/dates';
import { makeChange, type Outcome } from './changes';
import { GatewaysApi, IuguApi, MainApi } from './clients';
import { ErrorHandling } from './errorReport';
import { checkDone, Refusal, readList, readReply } from './replies';
import { getUserId } from './userData';

/** The fields of the card form. Send them only to the card gateway. */
export interface TypedCard {
  /** Grouped as the form shows it. */
  number: string;
  /** MM/YY */
  expiry: string;
  cvc: string;
  /** The brand that the form recognised. */
  type: string;
  name: string;
}

/** The payment service puts its fields at the top of the reply or inside `data`. */
const fieldsOf = ({ data: reply }: AxiosResponse) => ({ ...reply, ...reply?.data });

/** The user's saved cards. Throws on a reply without a list, instead of returning an empty one. */
export async function fetchSavedCards(): Promise<SavedCard[]> {
  const reply = await GatewaysApi.get(`/marketplace/customer/payments/${await getUserId()}`);
  const { formasPagamento } = fieldsOf(reply);
  if (formasPagamento === undefined) throw new Error('The reply holds no cards');
  return readList<SavedCard>(formasPagamento).filter(({ data }) => data);
}

/** If the request fails, the card may still be deleted: it counts as deleted if it is no longer listed. */
export async function deleteSavedCard(id: SavedCard['id']): Promise<void> {
  const path = `marketplace/customer/payments/${await getUserId()}/${encodeURIComponent(id)}`;
  try {
    checkDone((await GatewaysApi.delete(path)).data);
  } catch (failure) {
    const cards = await fetchSavedCards();
    if (cards.some(card => card.id === id)) throw failure;
  }
}

/** The brands whose cards the gateway can check with an authorisation of R$ 0 (the "zero check"). */
const checkedBrands = ['VISA', 'MASTER', 'ELO'];

/** Exchanges the card for a token of the gateway. Throws a `Refusal` if the card fails the zero check. */
async function makeToken(card: TypedCard, mustBeProven: boolean) {
  const clientId = await getUserId();
  const { account_id } = fieldsOf(await GatewaysApi.post('/marketplace/customer', { clientId }));
  // Without an account id, the gateway would refuse the card as invalid.
  if (!account_id) throw new Error('The reply holds no account');
  const names = card.name.trim().split(/\s+/);
  const { data: token } = await IuguApi.post('/v1/payment_token', {
    account_id,
    method: 'credit_card',
    test: false,
    data: {
      number: card.number,
      verification_value: card.cvc,
      first_name: names[0],
      last_name: names.at(-1),
      month: card.expiry.slice(0, 2),
      year: `20${card.expiry.slice(3, 5)}`,
    },
  });
  if (!token?.id) throw new Error('The reply holds no token');
  if (mustBeProven && checkedBrands.includes(token.extra_info?.brand)) {
    const { data: check } = await IuguApi.post('/v1/zero_auth', { token: token.id });
    if (!check.zero_auth?.valid) throw new Refusal();
  }
  return { clientId, tokenCartao: token.id };
}

/**
 * Saves a card once in the payment service. `mustBeProven` requires the zero check first. `replaced` is the id of the
 * card that the new one replaces. Fails if the card wasn't saved.
 */
export async function saveCard(
  card: TypedCard,
  mustBeProven: boolean,
  replaced?: SavedCard['id'],
): Promise<SavedCard | Exclude<Outcome, 'done'>> {
  let saved: SavedCard | undefined;
  const outcome = await makeChange({
    about: 'new card',
    contents: [lastDigits(card.number), card.expiry],
    traces: async () => {
      const cards = await fetchSavedCards();
      saved = cards.findLast(({ id, data }) => id !== replaced && isSame(data, card));
      return cards.map(({ id }) => id);
    },
    prepare: () => makeToken(card, mustBeProven),
    send: async token => {
      const { formaPagamento } = fieldsOf(await GatewaysApi.post('/marketplace/customer/payments', token));
      if (!formaPagamento?.data) throw new Error('The reply holds no card');
      saved = formaPagamento;
    },
  });
  if (outcome !== 'done') return outcome;
  if (!saved) throw new Error('The new card is not listed');
  return saved;
}

const statusOf = (failure: unknown) =>
  (failure as { response?: AxiosResponse } | null)?.response?.status ?? 0;

const lastDigits = (number: string) => number.replace(/\D/g, '').slice(-4);

const isSame = ({ display_number, month, year }: SavedCard['data'], card: TypedCard) =>
  display_number?.slice(-4) === lastDigits(card.number) &&
  Number(month) === Number(card.expiry.slice(0, 2)) &&
  Number(year) === 2000 + Number(card.expiry.slice(3, 5));

/** Whether the gateway says that the card itself is wrong. */
export const isInvalidCard = (failure: unknown) => failure instanceof Refusal || statusOf(failure) === 422;

/**
 * Reports why a card couldn't be saved. The services' reply may repeat the card, so all digits and the holder's name
 * are removed from it.
 */
export function reportCardFailure(failure: unknown, card: TypedCard): void {
  const { message, stack, response } = failure as Error & { response?: AxiosResponse };
  const name = card.name.split(/\P{L}+/u).filter(word => word.length > 1);
  const reply = name.reduce(
    (text, word) => text.replace(new RegExp(plain(word), 'gi'), '*'),
    plain(JSON.stringify(response?.data) ?? '').replace(/\d/g, '*'),
  );
  const details = { valid: true, numberLength: card.number.length, reply, stack };
  ErrorHandling('Erro criar novo cartão', message, JSON.stringify(details));
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '');

/** The payment methods that the pharmacy accepts besides cards and Pix. */
export async function fetchPaymentMethods(storeId: Numeric | null): Promise<PaymentMethodOption[]> {
  const params = { ver: getLatestAppVersion(), is: storeId, iu: await getUserId() };
  const { data } = await MainApi.get('/partner/tp-payment', { params });
  return readList(readReply(data));
}
