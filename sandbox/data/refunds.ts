import type { InvalidReason, RequestItem, StatusMessage } from '../../src/types/benefits';

/** A user's request to the benefit, from which the services make the record they respond with. */
export type Refund = {
  id: number;
  user_id: number;
  /** 1 a reimbursement, 2 a purchase at a pharmacy. */
  type: 1 | 2;
  status: number;
  created: Date;
  /** When the refund got its status, in milliseconds. Without this, as in the seeds, it never moves on by itself. */
  movedAt?: number;
  /** Requested while the services run, not seeded. Such a purchase blocks the next one until it has ended. */
  isLive?: boolean;
  /** In reais. */
  value?: number;
  /** The value to pay back, in reais, and when its Pix code was requested, in milliseconds. */
  pending?: number;
  pendingCodeAt?: number;
  expires?: Date;
  isPayroll?: boolean;
  isInProcessing?: boolean;
  note?: string;
  prescriptions: { url: string; type: number; reasons?: InvalidReason[] }[];
  receipt?: { url: string; type: number };
  document?: { url: string; type: number };
  items?: RequestItem[];
  returned?: RequestItem[];
  messages?: StatusMessage[];
};

export const statusNames: Record<number, string> = {
  1: 'Em avaliação',
  2: 'Aprovado',
  3: 'Reprovado',
  4: 'Concluído',
  5: 'Validando receita',
  6: 'Compra autorizada',
  7: 'Receita recusada',
  8: 'Aguardando nota fiscal',
  9: 'Nota fiscal recusada',
  10: 'Cancelado',
  11: 'Subsídio inválido',
};

const DAY_MS = 86_400_000;
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS);

const prescription = { url: '/files/documents/modelo-digital.pdf', type: 1 };
const photo = { url: '/files/icons/pdf-image-digital-prescription.png', type: 2 };
const invoice = { url: '/files/documents/contrato-vale-sereno.pdf', type: 1 };
const losartan = { nu_ean: '7890000010801', nm: 'Losartana potássica', ap: '50 mg, 30 comprimidos', qt: 2 };
const dipyrone = { nu_ean: '7890000010016', nm: 'Dipirona', ap: '500 mg, 20 comprimidos', qt: 1 };

const refund = (id: number, days: number, status: number, fields: Partial<Refund> = {}): Refund => ({
  id,
  user_id: 112,
  type: 2,
  status,
  created: daysAgo(days),
  prescriptions: [prescription],
  ...fields,
});

const toPayBack = {
  value: 96.4,
  pending: 31.9,
  receipt: invoice,
  items: [losartan, dipyrone],
  returned: [
    { ...dipyrone, qt_return: 1, vl_return: 31.9 },
    { ...losartan, qt_return: 0, vl_return: 0 },
  ],
  messages: [{ refund_message_id: 99, ds_message: 'A Dipirona não consta da receita.' }],
  note: 'Pague o valor pendente para voltar a usar o subsídio. [b]Entenda o reembolso|HowItWorks[b]',
};

/** Account 112 has a refund in each status, account 114 one that has to be paid back. */
export const seedRefunds = (): Refund[] => [
  refund(6106, 0.1, 6, { expires: daysAgo(-2), items: [losartan] }),
  refund(6108, 1, 8, { value: 62.5, items: [losartan] }),
  refund(6105, 2, 5, { prescriptions: [prescription, photo] }),
  refund(6111, 3, 11, toPayBack),
  refund(6112, 4, 6, { expires: daysAgo(2) }),
  refund(6107, 6, 7, {
    note: 'A receita não pôde ser aceita.',
    prescriptions: [
      {
        ...photo,
        reasons: [{ tx_note: 'A data está ilegível.' }, { nm_action_message: 'Falta o carimbo.' }],
      },
    ],
  }),
  refund(6109, 9, 9, {
    value: 48,
    receipt: { url: '35270112345678000190650010000012341000012345', type: 3 },
  }),
  refund(6113, 12, 8, { value: 25.3, isInProcessing: true }),
  refund(6114, 35, 4, { value: 57.2, isPayroll: true, prescriptions: [] }),
  refund(6102, 40, 2, { type: 1, value: 80, receipt: invoice, document: photo }),
  refund(6104, 45, 4, { type: 1, value: 120.75, receipt: invoice, document: photo }),
  refund(6101, 50, 1, { type: 1, value: 33.9, receipt: invoice, document: photo }),
  refund(6103, 60, 3, { type: 1, value: 45, receipt: invoice, document: photo }),
  refund(6110, 70, 10, { type: 1, value: 19.9, receipt: invoice, document: photo }),
  refund(6201, 5, 11, { ...toPayBack, user_id: 114 }),
];
