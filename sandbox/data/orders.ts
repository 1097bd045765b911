import type { Order as OrderRecord } from '../../src/types/orders';
import { products } from './products';
import { offered } from './quotes';

/** What the services store of an order. `recordOf` derives the other fields, unless they are set here. */
export type Order = Partial<OrderRecord> & {
  id: number;
  user_id: number;
  /** The type of the section in which it was bought; 7 for compounded medicines. */
  request_type_id: number;
  /** ISO date and time. */
  created: string;
  /** The number 0 while the order is being registered, then a text. */
  status_id: string | 0;
  /** When the order got its status, in milliseconds. Without this it never moves on by itself. */
  movedAt?: number;
  /** `vl` is the unit price at which the product was ordered; ready-made orders have the pharmacy's price. */
  items: { ia: number; quantity: number; vl?: number }[];
  /** The day that the buyer was told, YYYY-MM-DD; null for a compounded medicine. */
  expected_delivery?: string | null;
  prescriptions: { url: string; st_digital_pdf: 0 | 1 }[];
  evaluation?: { rate: number; comment: string };
  /** The mark that the application sent with the purchase, by which a second copy is recognised. */
  request_user_hash?: string;
  /** The part of the delivery fee that the payroll doesn't pay. */
  paidApart?: number;
  /** The interest of each installment, as a part of the price: 0.0199 for 1.99 %. */
  interestRate?: number;
  /** What the buyer's balances have paid for the order. */
  fromBalances?: { payroll: number; subsidy: number };
  /** On the order of a pharmacy's quote: the order for which it was made. */
  quote_of?: number;
};

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
const dayAhead = (days: number) => daysAgo(-days).slice(0, 10);

const items = (...ids: number[]) => ids.map(ia => ({ ia, quantity: 1 }));

const plainProducts = products
  .filter(
    ({ status, lock, isNotSold, only, knownPrice }) => !(status || lock || isNotSold || only || knownPrice),
  )
  .map(({ id }) => id);

const order = (id: number, user_id: number, days: number, fields: Partial<Order>): Order => ({
  id,
  user_id,
  request_type_id: 1,
  created: daysAgo(days),
  status_id: '6',
  items: items(1010, 1001),
  prescriptions: [],
  ...fields,
});

const PIX = { brand_tp_payment_id: 16 };
const payroll = { brand_tp_payment_id: 4, vl_service_fee: 1.5, evaluation: { rate: 5, comment: '' } };
const putOff = { new_dt_delivery: dayAhead(4), reason_delay_delivery: 'Atraso do fornecedor' };
const locker = { st_locker: 1, st_show_locker: 1, st_other_lockers: 1, no_delivery_type: 'Locker' };
const compounded = { request_type_id: 7, items: [] };

/** Fields that an order needs for the page of its status, by status. */
const details: Record<number, Partial<Order>> = {
  1: PIX,
  5: { tp_req: 'P' },
  6: { evaluation: { rate: 4, comment: 'Chegou antes do prazo.' } },
  9: { ...locker, locker_delivery_info: 'normal', locker_desc: 'Seu pedido espera por você na porta 12.' },
  11: { is_editing: 1, is_edited: 1, items: items(1001, 1010, 1083) },
  13: PIX,
  16: { qtd_installment: 3 },
  17: {
    ...locker,
    locker_delivery_info: 'prescription',
    locker_desc: 'Deixe a receita na porta 7.',
    st_prescription: 1,
  },
  18: { is_post_office: 1, no_delivery_type: 'Sedex', ds_tracking_code: 'SV123456789BR' },
  20: { st_chat_delivery: 1, txt_chat_button: 'Conversar com o entregador', st_show_footer: 1 },
  21: { ...PIX, ...putOff },
  22: putOff,
  24: compounded,
  26: { ...compounded, ...offered() },
  27: { ...compounded, ...putOff },
  29: { items: items(1050, 1080) },
};

/** Account 108 has an order in every status: 5100 in status 0, 5129 in status 29. */
const oneInEachStatus = () =>
  Array.from({ length: 32 }, (_, status) =>
    order(5100 + status, 108, 1 + status / 10, {
      status_id: status === 0 ? 0 : String(status),
      ...details[status],
    }),
  );

/** 200 orders of account 115 within a year, the latest with 60 products, which cost too much for the payroll. */
const yearOfOrders = () =>
  Array.from({ length: 200 }, (_, place) =>
    order(5300 + place, 115, 1 + place * 1.8, {
      ...payroll,
      ...(place
        ? { vl_partner_refund: 9 }
        : { brand_tp_payment_id: 3, vl_service_fee: 6, items: items(...plainProducts.slice(0, 60)) }),
    }),
  );

export const seedOrders = (): Order[] => [
  order(5001, 101, 12, { items: items(1010, 1001, 1030, 1090), evaluation: { rate: 5, comment: '' } }),
  order(5002, 101, 41, { items: items(1010, 1080), evaluation: { rate: 4, comment: '' } }),
  order(5003, 101, 30, {
    ...compounded,
    request_workflow_id: 2,
    prescriptions: [{ url: '/files/icons/pdf-image-digital-prescription.png', st_digital_pdf: 1 }],
    evaluation: { rate: 5, comment: '' },
  }),
  // Clonazepam (1062) can't be sold online: the first order can be bought again in part, the second not at all.
  order(5005, 101, 75, { items: items(1010, 1062), evaluation: { rate: 5, comment: '' } }),
  order(5006, 101, 90, { items: items(1062), evaluation: { rate: 5, comment: '' } }),
  // Not rated yet: the home asks for a rating.
  order(5004, 103, 6, { items: items(1040, 1004) }),
  order(5010, 104, 1, { status_id: '29', items: items(1010) }),
  ...oneInEachStatus(),
  order(5141, 108, 9, { ...PIX, status_id: '13' }),
  order(5142, 108, 10, { status_id: '13', nm_tp_pg: 'Boleto' }),
  order(5143, 108, 11, { status_id: '13', st_other_payments: 1 }),
  order(5144, 108, 12, { ...PIX, status_id: '13' }),
  // Paid in part by the company and by the payroll, in two different months.
  order(5201, 112, 2, {
    ...payroll,
    items: [...items(1020), { ia: 1043, quantity: 2 }],
    vl_partner_refund: 25.3,
    fromBalances: { payroll: 43.2, subsidy: 25.3 },
  }),
  order(5202, 112, 38, payroll),
  ...yearOfOrders(),
  order(5140, 108, 8, { ...compounded, status_id: '25', request_workflow_id: 2 }),
];
