import type { PixInfo } from '../src/types/benefits';
import { seedBenefits } from './benefits';
import type { PriceComment } from './community';
import { seedAccounts } from './data/accounts';
import { seedAddresses } from './data/addresses';
import { seedCharges } from './data/charges';
import { seedSignatures } from './data/club';
import { seedEmployees } from './data/companies';
import { seedCoupons } from './data/coupons';
import { type HealthBooking, seedHealthBookings } from './data/healthBookings';
import { seedOrders } from './data/orders';
import { seedPrescriptions } from './data/prescriptions';
import type { Quote } from './data/quotes';
import { seedRefunds } from './data/refunds';
import type { Enrolment } from './enrolments';
import { seedDependents } from './family';
import { seedVotes } from './faq';
import { seedHealth } from './health';
import { seedCards, type TypedCard } from './payments';
import type { PharmacyPix } from './pharmacyPix';
import { seedSchedules } from './scheduledPurchases';
import type { SavedTreatment } from './treatments';

export type SavedProduct = {
  id: number;
  user_id: number;
  ia: number;
  /** The partner at which the user saw the product. */
  pid: number;
  created: Date;
  lat?: number;
  lng?: number;
};

export type StoredFile = { content: Buffer; contentType: string };

/** Everything that requests change. Fixed tables (products, streets) stay in `data/`. */
export const seed = () => ({
  accounts: seedAccounts(),
  addresses: seedAddresses(),
  /** By employee id. */
  benefits: seedBenefits(),
  /** Saved cards by user id, and the cards behind the gateway's tokens. */
  cards: seedCards(),
  cardTokens: new Map<string, TypedCard>(),
  coupons: seedCoupons(),
  /** Signed plans of the club. */
  signatures: seedSignatures(),
  dependents: seedDependents(),
  /** Orders that are repeated every month. */
  schedules: seedSchedules(),
  /** Medicines of which users are reminded. */
  treatments: [] as SavedTreatment[],
  /** Enrolments in free treatments. */
  enrolments: [] as Enrolment[],
  /** Consultations, exams and vaccines. */
  healthBookings: seedHealthBookings() as HealthBooking[],
  /** The user who may enter a consulting room, by the room's code. */
  rooms: new Map<string, number>(),
  /** Answers of the health form, by user id. */
  health: seedHealth(),
  /** Whether an answer of the help was useful: by user id and answer id. */
  votes: seedVotes(),
  /** Company ids of registered employees, by CPF. */
  employees: seedEmployees(),
  /** Open sign-ins at the partner company's provider: the request's query, by code. */
  authorizationCodes: new Map<string, Record<string, string>>(),
  /** Uploaded files by the path under which they can be fetched again. */
  files: new Map<string, StoredFile>(),
  /** Which messages each user wants, by user id. */
  settings: {} as Record<number, object>,
  /** Answers to terms, by user id and term id. */
  terms: {} as Record<number, Record<number, number>>,
  orders: seedOrders(),
  /** Open payments of orders, by order id. */
  charges: seedCharges(),
  quotes: [] as Quote[],
  /** Requests to the benefit, Pix payments at pharmacies, and the Pix keys for reimbursements, by user id. */
  refunds: seedRefunds(),
  pharmacyPix: [] as PharmacyPix[],
  pixKeys: {} as Record<number, PixInfo>,
  /** Products that users viewed and starred, and their searches, the latest first. */
  viewed: [] as SavedProduct[],
  favorites: [] as SavedProduct[],
  searches: [] as { user_id: number; term: string }[],
  /** Ids of the users who like a reported price, by the price's id, and comments on such prices. */
  priceLikes: {} as Record<number, number[]>,
  priceComments: [] as PriceComment[],
  /** Dialogs that the home and the cart have yet to show, by user id. */
  prompts: { 103: { popup: true, phone: true, whatsapp: true } } as Record<
    number,
    { popup?: boolean; phone?: boolean; whatsapp?: boolean }
  >,
  /** Prescription files on orders. */
  prescriptions: seedPrescriptions(),
  lastDeviceId: 500,
  lastId: 9000,
});

export type State = ReturnType<typeof seed>;

/** A new id, larger than any of the seeds. */
export const nextId = (state: State) => ++state.lastId;

export const findAccount = (state: State, id: unknown) =>
  state.accounts.find(account => account.record.id === Number(id));
