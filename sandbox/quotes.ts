/*
 * Keeps the quotes that compounding pharmacies make for an order. Each quote is tied to two
 * orders: the buyer's own, as `parent_request_id`, and a copy of it for the pharmacy, as
 * `partner_request_id`. The first listing of an open order creates both, and later listings sort
 * the same quotes by `group`. `reviewQuote` changes that group, which the next listing shows.
 */
import { compoundingPharmacies, type Quote, type QuoteGroup } from './data/quotes';
import { findOrder, moveOrder } from './orders';
import { failure, type Handler, success } from './routes';
import { nextId, type State } from './state';

/** Creates a quote of each compounding pharmacy, and an order for each quote. */
function askPharmacies(state: State, parent: State['orders'][number]) {
  for (const pharmacy of compoundingPharmacies()) {
    const id = nextId(state);
    // The copy is shallow: it shares nested values such as `items` with the parent, so changing
    // those in place would change both orders.
    state.orders.push({
      ...parent,
      id,
      quote_of: parent.id,
      partner_id: pharmacy.partner_id,
      status_id: '25',
    });
    state.quotes.push({ ...pharmacy, partner_request_id: id, parent_request_id: parent.id });
    if (pharmacy.group !== 'problem') continue;
    state.prescriptions.push({
      id: nextId(state),
      request_id: id,
      prescription_image_url: '/files/icons/receita-fotografada.png',
      st_pdf: 0,
      reasons: [{ tx_note: 'Falta a dose de um componente.', nm_action_message: 'Receita incompleta' }],
    });
  }
}

export const listQuotes: Handler = (state, { query }) => {
  const parent = state.orders.find(({ id }) => id === Number(query.request_id));
  if (!parent) return failure('Pedido não encontrado.');
  // A function and not a list, because `askPharmacies` may add quotes between the first call and
  // the later ones.
  const known = () => state.quotes.filter(({ parent_request_id }) => parent_request_id === parent.id);
  // Orders hold their status as a number or as a text, so it is compared as a text.
  const isOpen = ['25', '26'].includes(String(parent.status_id));
  if (isOpen && !known().length) askPharmacies(state, parent);
  // Once the parent has left these statuses, the groups come back empty although the quotes stay
  // in the state.
  const inGroup = (group: QuoteGroup) => (isOpen ? known().filter(quote => quote.group === group) : []);
  return success({
    req_waiting_user_confirmation: inGroup('ready'),
    req_prescription_problem: inGroup('problem'),
    req_waiting_partner_confirmation: inGroup('waiting').map(quote => ({
      ...quote,
      st_name: 'Receita em análise',
    })),
  });
};

export const quoteOf = (state: State, orderId: unknown): Quote | undefined =>
  state.quotes.find(({ partner_request_id }) => partner_request_id === Number(orderId));

/** Returns the order for which a quote was made. */
export const parentOf = (state: State, userId: unknown, quote: Quote | undefined) =>
  quote && findOrder(state, userId, quote.parent_request_id);

/** Has the pharmacy check the new prescriptions for a quote. */
export function reviewQuote(state: State, quote: Quote) {
  // Moves the quote to the list of those that await the pharmacy, out of the problem list if it
  // was there.
  quote.group = 'waiting';
  const own = state.orders.find(({ id }) => id === quote.partner_request_id);
  if (own) moveOrder(own, '24');
}
