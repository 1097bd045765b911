export type Order = {
  id: number;
  user_id: number;
  /** Of the section it was bought in; 7 is an order of compounded medicines. */
  request_type_id: number;
  /** ISO date and time. */
  created: string;
  status_id: string;
  status_name: string;
  items: { ia: number; quantity: number }[];
  prescriptions: { url: string; st_digital_pdf: 0 | 1 }[];
  evaluation?: { rate: number; comment: string };
};

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

const delivered = { status_id: '6', status_name: 'Entregue', prescriptions: [] };

const items = (...ids: number[]) => ids.map(ia => ({ ia, quantity: 1 }));

/** Never order 1: the application reads that number as "already placed". */
export const seedOrders = (): Order[] => [
  {
    ...delivered,
    id: 5001,
    user_id: 101,
    request_type_id: 1,
    created: daysAgo(12),
    items: items(1010, 1001, 1030, 1090),
    evaluation: { rate: 5, comment: '' },
  },
  {
    ...delivered,
    id: 5002,
    user_id: 101,
    request_type_id: 1,
    created: daysAgo(41),
    items: items(1010, 1080),
    evaluation: { rate: 4, comment: '' },
  },
  {
    ...delivered,
    id: 5003,
    user_id: 101,
    request_type_id: 7,
    created: daysAgo(30),
    items: [],
    prescriptions: [{ url: '/files/icons/pdf-image-digital-prescription.png', st_digital_pdf: 1 }],
    evaluation: { rate: 5, comment: '' },
  },
  {
    id: 5010,
    user_id: 104,
    request_type_id: 1,
    created: daysAgo(1),
    status_id: '29',
    status_name: 'Problema na receita',
    items: items(1010),
    prescriptions: [],
  },
  // Still to be rated: the home asks for it.
  { ...delivered, id: 5004, user_id: 103, request_type_id: 1, created: daysAgo(6), items: items(1040, 1004) },
];
