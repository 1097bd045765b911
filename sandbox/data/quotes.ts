import type { CompoundedQuote } from '../../src/types/orders';

export type QuoteGroup = 'ready' | 'problem' | 'waiting';

/** One pharmacy's quote for a compounded medicine. */
export type Quote = CompoundedQuote & { group: QuoteGroup; order_value: number };

const dayAhead = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

export const compoundingPharmacies = () => [
  {
    partner_id: 71,
    partner_name: 'Fórmula da Serra',
    logo: '/files/badges/mortar.png',
    order_value: 149.9,
    group: 'ready' as const,
    delivery_modes: [
      { id: 702, nu_delivery_days: dayAhead(9), nu_value: 0 },
      { id: 701, nu_delivery_days: dayAhead(5), nu_value: 18.5 },
    ],
  },
  {
    partner_id: 72,
    partner_name: 'Manipulação Boa Receita',
    logo: '/files/badges/leaf.png',
    order_value: 1234.5,
    group: 'ready' as const,
    delivery_modes: [],
  },
  {
    partner_id: 73,
    partner_name: 'Botica do Largo',
    logo: '/files/badges/heart.png',
    order_value: 0,
    group: 'problem' as const,
  },
  {
    partner_id: 74,
    partner_name: 'Alquimia Farmácia',
    logo: '/files/badges/drop.png',
    order_value: 0,
    group: 'waiting' as const,
  },
];

/** The only line of an order for a compounded medicine. */
export const formulaLine = (price: number) => ({
  id: 1,
  nm: 'Fórmula manipulada',
  ap: '60 cápsulas',
  qtd: 1,
  value: price.toFixed(2),
});

/** Fields of an order that has quotes, before the user chooses one: the first pharmacy's price and delivery. */
export const offered = () => ({
  request_workflow_id: 2,
  itens: [formulaLine(149.9)],
  vl_total: 168.4,
  vl_service_fee: 3,
  delivery_fee: 18.5,
  prescription_recall_date: dayAhead(2),
  delivery_date: dayAhead(5),
});
