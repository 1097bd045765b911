import type { OfferKind } from '../../src/types/bookings';
import type { Numeric } from '../../src/types/values';

export type SeededOffer = {
  id: number;
  kind: OfferKind;
  /** The exam or vaccine. */
  itemId: number;
  lab: string;
  price: Numeric;
  /** What going to the user's address costs; without it the user goes to the laboratory. */
  travelFee?: Numeric;
  cities: string[];
  /** The only district with the offer; without it, the whole of each city has it. */
  district?: string;
  tag: string;
  text: string;
  photos: string[];
  /** The hours of every day. An hour listed three times has three vacancies. */
  hours: string;
  /** Days until an exam's result. */
  resultDays?: number;
};

/** Names of exams and vaccines, by id. Rio offers one of each, Campinas no vaccines, Curitiba nothing. */
export const healthItems: Record<OfferKind, Record<number, string>> = {
  exam: { 1: 'Hemograma completo', 2: 'Glicemia de jejum', 3: 'Vitamina D' },
  vaccine: { 1: 'Gripe (tetravalente)', 2: 'Febre amarela', 3: 'HPV' },
};

const atHome = 'Uma enfermeira vai à sua casa. Deixe um documento com foto à mão.';
const atClinic = 'Chegue 10 minutos antes, com um documento com foto.';
const morning = '07:00 07:30 08:00 08:30 09:00 10:00';

/** Prices and fees come as a number or as text. */
// biome-ignore format: one row per offer
export const healthOffers: SeededOffer[] = [
  { id: 1, kind: 'exam', itemId: 1, lab: 'Laboratório Serra Clara', price: '100.00', travelFee: 10, cities: ['São Paulo', 'Campinas'], tag: 'Coleta em casa', text: `Jejum de 4 horas. ${atHome}`, photos: ['badges/flask', 'banners/exames', 'badges/drop'], hours: morning, resultDays: 2 },
  { id: 2, kind: 'exam', itemId: 1, lab: 'Laboratório Boa Aurora', price: 64.9, cities: ['São Paulo'], tag: 'No laboratório', text: `Jejum de 4 horas. ${atClinic}`, photos: ['badges/drop'], hours: '07:00 08:00 08:00 13:00 14:30', resultDays: 1 },
  { id: 3, kind: 'exam', itemId: 2, lab: 'Laboratório Serra Clara', price: 39.9, travelFee: '25.00', cities: ['São Paulo', 'Rio de Janeiro'], tag: 'Coleta em casa', text: `Jejum de 8 horas. ${atHome}`, photos: ['badges/flask', 'badges/drop'], hours: morning, resultDays: 1 },
  { id: 4, kind: 'exam', itemId: 3, lab: 'Laboratório Boa Aurora', price: '120.50', travelFee: 25, cities: ['São Paulo', 'Campinas'], district: 'Itaim Bibi', tag: 'Coleta em casa', text: `Não precisa de jejum. ${atHome}`, photos: ['badges/sun'], hours: morning, resultDays: 5 },

  { id: 6, kind: 'vaccine', itemId: 1, lab: 'Clínica Imuniza Bem', price: '100.00', travelFee: 15, cities: ['São Paulo'], tag: 'Aplicação em casa', text: `Uma dose por ano. ${atHome}`, photos: ['badges/syringe', 'popups/vacina', 'badges/shield'], hours: '08:00 08:00 08:00 09:00' },
  { id: 7, kind: 'vaccine', itemId: 1, lab: 'Clínica Vacinar Sempre', price: 89.9, travelFee: 20, cities: ['São Paulo', 'Rio de Janeiro'], tag: 'Aplicação em casa', text: `Uma dose por ano. ${atHome}`, photos: ['badges/shield'], hours: '08:00 10:00 10:00 15:30' },
  { id: 8, kind: 'vaccine', itemId: 2, lab: 'Clínica Imuniza Bem', price: 149, cities: ['São Paulo'], tag: 'Na clínica', text: `Dose única. ${atClinic}`, photos: ['badges/syringe'], hours: '09:00 09:00 11:00 16:00' },
  { id: 9, kind: 'vaccine', itemId: 3, lab: 'Clínica Vacinar Sempre', price: '620.00', travelFee: '20.00', cities: ['São Paulo'], district: 'Itaim Bibi', tag: 'Aplicação em casa', text: `Três doses. ${atHome}`, photos: ['badges/syringe'], hours: '14:00' },
];

/** Interest by number of instalments, in percent. */
export const bookingPlans = [
  { qtd_parc: 1, fee_perc: 0 },
  { qtd_parc: 2, fee_perc: 0 },
  { qtd_parc: 3, fee_perc: '2.00' },
  { qtd_parc: 6, fee_perc: 3.5 },
];
