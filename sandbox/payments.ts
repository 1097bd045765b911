/*
 * Plays the card side of the payment service for the sandbox, from typing a card to paying with a
 * saved one. `createToken` keeps the typed fields in `state.cardTokens` under a new id, and
 * `checkToken` and `saveCard` look them up by that id. `saveCard` then turns them into a
 * `SavedCard` in `state.cards`, the list that `listCards` and `deleteCard` work on. The two token
 * handlers demand the gateway's key; the others don't look at it.
 */
import { randomUUID } from 'node:crypto';
import type { PaymentMethodOption, SavedCard } from '../src/types/payment';
import { settings } from '../src/utils/settings';
import { done, type Handler, Reply, type SandboxRequest } from './routes';
import { findAccount, nextId } from './state';

/** A card as the gateway's form sends it. */
export type TypedCard = {
  number: string;
  first_name: string;
  last_name: string;
  month: string;
  year: string;
};

/** Card numbers for tests. The gateway also accepts every number that isn't listed here. */
export const cardNumbers = {
  good: '4111 2222 3333 4448',
  invalid: '4000 5555 2222 1113',
  /** The card gets a token, but its zero-value authorisation fails. */
  unproven: '5399 9900 0011 1120',
};

/**
 * The year is three years ahead of today's, so seeded cards don't expire as time passes;
 * `saveCard` overwrites it.
 */
const savedCard = (
  id: string,
  brand: string,
  lastDigits: string,
  month: number,
  holder: string,
): SavedCard => ({
  id,
  item_type: 'credit_card',
  data: {
    brand,
    display_number: `XXXX-XXXX-XXXX-${lastDigits}`,
    month,
    year: new Date().getFullYear() + 3,
    holder_name: holder,
  },
});

/**
 * Keyed by user id. Each call builds new arrays and cards, so changes to one state can't leak into
 * the next seed.
 */
export const seedCards = (): Record<number, SavedCard[]> => ({
  101: [
    savedCard('card-101-1', 'VISA', '1111', 8, 'HELENA D MOREIRA'),
    savedCard('card-101-2', 'Master', '4444', 11, 'HELENA D MOREIRA'),
  ],
  108: [
    savedCard('card-108-1', 'VISA', '1080', 5, 'TERESA L FONTES'),
    savedCard('card-108-2', 'Master', '1082', 9, 'TERESA L FONTES'),
  ],
  104: [savedCard('card-104-1', 'ELO', '0003', 2, 'MARINA C ROCHA')],
});

/** Responses hold their fields twice: at the top and inside `data`. */
const answer = <Fields extends object>(fields: Fields) => ({ ...fields, data: fields });

export const listCards: Handler = (state, { params }) =>
  answer({ formasPagamento: state.cards[Number(params.user)] ?? [] });

export const deleteCard: Handler = (state, { params }) => {
  // A user without cards counts as having an empty list, which ends in the 404 below.
  const cards = state.cards[Number(params.user)] ?? [];
  if (!cards.some(({ id }) => id === params.card))
    return new Reply(404, { message: 'Cartão não encontrado' });
  state.cards[Number(params.user)] = cards.filter(({ id }) => id !== params.card);
  return answer({});
};

export const openAccount: Handler = (state, { body }) =>
  findAccount(state, body.clientId)
    ? answer({ account_id: `account-${body.clientId}` })
    : new Reply(404, { message: 'Cliente não encontrado' });

export const saveCard: Handler = (state, { body }) => {
  const typed = state.cardTokens.get(body.tokenCartao);
  if (!typed) return new Reply(422, { message: 'Token inválido' });
  // Drops spaces and other separators first: '4111 2222 3333 4448' gives '4448'.
  const lastDigits = typed.number.replace(/\D/g, '').slice(-4);
  const holder = `${typed.first_name} ${typed.last_name}`.toUpperCase();
  const card = savedCard(`card-${nextId(state)}`, brandOf(typed), lastDigits, Number(typed.month), holder);
  // Replaces the year that `savedCard` made up with the typed one.
  card.data.year = Number(typed.year);
  const userId = Number(body.clientId);
  state.cards[userId] = [...(state.cards[userId] ?? []), card];
  return answer({ formaPagamento: card });
};

/**
 * The first digit picks the brand: '5399 9900 0011 1120' gives 'MASTER', and a number starting
 * with 3 gives 'OUTRO'.
 */
const brandOf = ({ number }: TypedCard) => ({ 4: 'VISA', 5: 'MASTER', 6: 'ELO' })[number[0]] ?? 'OUTRO';

/**
 * Basic authentication with the key as user name and an empty password, hence the colon before
 * encoding.
 */
const hasKey = ({ authorization }: SandboxRequest) =>
  authorization === `Basic ${Buffer.from(`${settings.IUGU_API_KEY}:`).toString('base64')}`;

export const createToken: Handler = (state, request) => {
  const { account_id, data } = request.body;
  if (!hasKey(request)) return new Reply(401, { errors: 'Unauthorized' });
  // The number is compared as text, so it is refused only with its spaces in the same places.
  if (!account_id || !data?.verification_value || data.number === cardNumbers.invalid) {
    return new Reply(422, { errors: { number: ['não é válido'] } });
  }
  const id = randomUUID();
  // Keeps the whole form, since `saveCard` needs the name and the expiry later.
  state.cardTokens.set(id, data);
  return { id, method: 'credit_card', extra_info: { brand: brandOf(data) } };
};

export const checkToken: Handler = (state, request) => {
  const card = state.cardTokens.get(request.body.token);
  // An unknown token gets the same 401 as a wrong key.
  if (!hasKey(request) || !card) return new Reply(401, { errors: 'Unauthorized' });
  return { zero_auth: { valid: card.number !== cardNumbers.unproven } };
};

/** What the pharmacies take beside cards and Pix; a payroll discount needs an employer who offers it. */
export const listPaymentMethods: Handler = (state, { query }) => {
  const option = (id: number, nm: string, icon: string): PaymentMethodOption => ({
    id,
    tp: id,
    nm,
    bd: '',
    ic: `/files/badges/${icon}.png`,
    obs: null,
  });
  // Without a matching account this is `undefined`, and the payroll option is left out.
  const hasPayroll = findAccount(state, query.iu)?.record.st_payroll_deduction;
  return done([
    option(1, 'Dinheiro', 'wallet'),
    option(2, 'Cartão na entrega', 'card'),
    ...(hasPayroll ? [option(4, 'Desconto em Folha', 'receipt')] : []),
  ]);
};
