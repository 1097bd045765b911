/*
 * Keeps the monthly repeats of orders: lists them, cancels them and changes their card.
 * `repeatOrder` makes one from an order that has just been placed, and `seedSchedules` supplies
 * samples. Both build on `schedule`, which fills in defaults. Amounts and dates are stored as
 * texts ready to show, so nothing here recalculates them later, and no code here places the
 * repeated orders.
 */
import dayjs from 'dayjs';
import type { ScheduledPurchase } from '../src/types/orders';
import { findProduct } from './catalogue';
import type { Order } from './data/orders';
import { totalOf } from './orders';
import { type Handler, Reply, success } from './routes';
import type { State } from './state';

type Schedule = ScheduledPurchase & { user_id: number };

const written = (date: dayjs.Dayjs) => date.format('DD/MM/YYYY');

/** The given day of the next month. */
const nextDate = (day: number) => written(dayjs().startOf('month').add(1, 'month').date(day));

/**
 * `fields` comes last, and even an explicit `undefined` in it replaces the default. An order
 * without `end` therefore has no address here, instead of the sample one.
 */
const schedule = (id: number, fields: Partial<Schedule>): Schedule => ({
  id,
  user_id: 101,
  dt_next_purchase: nextDate(12),
  dt_scheduled_purchase: written(dayjs().subtract(2, 'month')),
  purchase_items: [],
  vl_effective_purchase: '0.00',
  address: 'Rua Augusta, 1508 - Consolação, São Paulo - SP',
  delivery_place: '',
  credit_brand: '',
  credit_card_number: '',
  ds_tp_payment: '',
  ...fields,
});

/** One paid with a card, one with a card that has been deleted since, and one without. */
export const seedSchedules = (): Schedule[] => [
  schedule(8101, {
    purchase_items: [{ nm: 'Losartana Potássica', concentracao: '50 mg', quantidade: 1 }],
    vl_effective_purchase: '18.90',
    credit_brand: 'VISA',
    credit_card_number: 'XXXX-XXXX-XXXX-1111',
  }),
  schedule(8102, {
    dt_next_purchase: nextDate(20),
    purchase_items: [
      { nm: 'Fralda Geriátrica', concentracao: '', quantidade: 3 },
      { nm: 'Protetor Solar', concentracao: '', quantidade: 1 },
    ],
    vl_effective_purchase: '89.5',
    credit_brand: 'ELO',
    credit_card_number: 'XXXX-XXXX-XXXX-7777',
  }),
  schedule(8103, {
    dt_next_purchase: nextDate(25),
    purchase_items: [{ nm: 'Metformina', concentracao: '850 mg', quantidade: 2 }],
    vl_effective_purchase: '24.30',
    address: '',
    delivery_place: 'Armário Saluvia - Estação Consolação',
    ds_tp_payment: 'Desconto em Folha',
  }),
];

/** Schedules an order to be repeated every month, paid by card. */
export function repeatOrder(state: State, order: Order, day: number, cardId: string) {
  // Searches the cards of the order's own user. If none matches, the schedule is still stored,
  // with `undefined` as brand and number.
  const card = state.cards[order.user_id]?.find(({ id }) => id === cardId);
  // The schedule takes the order's id, so the two can be matched. Ordered in May for day 12, it
  // gets 12 June as its next date, and a total of 111.9 is stored as "111.90".
  state.schedules.push(
    schedule(order.id, {
      user_id: order.user_id,
      dt_next_purchase: nextDate(day),
      dt_scheduled_purchase: written(dayjs()),
      purchase_items: order.items.map(({ ia, quantity }) => ({
        nm: findProduct(ia)?.name ?? '',
        concentracao: '',
        quantidade: quantity,
      })),
      vl_effective_purchase: totalOf(order).toFixed(2),
      address: order.end,
      credit_brand: card?.data.brand,
      credit_card_number: card?.data.display_number,
    }),
  );
}

export const listSchedules: Handler = (state, { query }) =>
  success({
    scheduled_purchases: state.schedules.filter(({ user_id }) => user_id === Number(query.user_id)),
  });

/**
 * Both ids must match, so a schedule is found just for its owner. Missing ids become `NaN`, which
 * equals nothing.
 */
const find = (state: State, { user_id, scheduled_purchase_id }: Record<string, unknown>) =>
  state.schedules.find(each => each.id === Number(scheduled_purchase_id) && each.user_id === Number(user_id));

export const cancelSchedule: Handler = (state, { body }) => {
  const cancelled = find(state, body);
  // An unknown schedule is answered with status 404, not with a failure message in a normal
  // response.
  if (!cancelled) return new Reply(404);
  state.schedules = state.schedules.filter(each => each !== cancelled);
  return success();
};

export const changeScheduleCard: Handler = (state, { body }) => {
  const changed = find(state, body);
  const card = state.cards[Number(body.user_id)]?.find(({ id }) => id === body.credit_card_id);
  // Both are checked before anything changes, so a card that isn't among the user's leaves the
  // schedule as it was.
  if (!changed || !card) return new Reply(404);
  // Changes the stored schedule in place, so the next listing shows the new card. Brand and number
  // are copied, and deleting the card later doesn't clear them.
  Object.assign(changed, { credit_brand: card.data.brand, credit_card_number: card.data.display_number });
  return success();
};
