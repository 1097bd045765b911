/*
 * Supplies the club's partner, cities and plans, and the signatures that users already have. Short
 * plan rows are expanded into `clubPlans`, and `signatureOf` joins such a plan with the signer's
 * own fields. A signature holds its own copy of the plan's texts and amounts, so replacing a
 * plan's price later doesn't reach signatures already made. The plans are built once and shared,
 * while the seeded signatures are new on each call. Those seeds pick plans by position, so a new
 * row belongs after the existing ones.
 */
import type { ClubPartner, ClubPlan, ClubSignatureDetail } from '../../src/types/club';

/** Partners of the club, by state; Paraná has none. */
// biome-ignore format: one row per partner
export const clubPartners: (ClubPartner & { places: string[] })[] = [
  { id: 1, places: ['SP', 'RJ'], partnerName: 'Petvira Saúde', partnerSubtitle: '20% de desconto em qualquer plano pet', partnerDescription: 'Uma vida mais longa e saudável para o seu filho de quatro patas.', logoUrl: '/files/logos/petvira.png', bannerUrl: '/files/banners/petvira.png' },
];

// biome-ignore format: one row per city
export const clubRegions = [
  { uf: 'SP', cityId: 3550308, cityName: 'São Paulo' },
  { uf: 'RJ', cityId: 3304557, cityName: 'Rio de Janeiro' },
  { uf: 'SP', cityId: 3509502, cityName: 'Campinas' },
];

/**
 * The line breaks and the indent are part of the text. One falls inside the list item about exams,
 * where HTML shows it as a single space, so code that reads this markup must collapse white space
 * too.
 */
const terms = (name: string) => `<h2>Plano ${name}</h2>
<p>Cuidado completo para o seu pet, com a <b>Petvira</b> <b>Saúde</b>.</p>
<h4>O que está incluído</h4>
<ul><li><b>Consultas:</b> em horário comercial, em toda a rede</li>
<li><b>Vacinas:</b> uma dose por ano</li><li>Exames de sangue
  e de imagem</li></ul>
<h4>Carência</h4>
<div>Consultas e vacinas valem desde o primeiro dia. Exames têm carência de 60 dias.</div>
<p>Dúvidas? Leia as <a href="https://petvira.example/perguntas">perguntas frequentes</a>.</p>`;

/** Amounts come as a number or as text. */
// biome-ignore format: one row per plan
const plans = [
  { id: 31, externalId: 'PV-LEVE', productName: 'Petvira Leve', productDescription: 'Consultas e vacinas', price: '39.90', full: '49.90', productObservation: 'Para cães e gatos de qualquer idade.' },
  { id: 32, externalId: 'PV-OURO', productName: 'Petvira Ouro', productDescription: 'Consultas, vacinas, exames e cirurgias', price: 99.9, full: 99.9, productObservation: 'Inclui atendimento de urgência 24 horas por dia, todos os dias da semana.' },
];

/**
 * The same amount goes out under two names, and its kind is kept: "39.90" stays text for plan 31
 * and 99.9 stays a number for plan 32, so convert before calculating. Plan 32 has equal price and
 * full price, which is the case without a reduction, and it has no document.
 */
export const clubPlans = plans.map(({ price, full, ...plan }) => ({
  ...plan,
  productValue: price,
  product_value: price,
  full_product_value: full,
  imgUrl: '/files/logos/petvira.png',
  docUrl: plan.id === 31 ? '/files/documents/plano-petvira.pdf' : null,
  descriptionHtml: terms(plan.productName),
  partnerSaluClubId: 1,
}));

/**
 * Adds the owner, so that signatures of different users can stand in one list.
 */
export type SavedSignature = ClubSignatureDetail & { user_id: number };

/**
 * The picked fields are required because no plan can supply them. The rest is optional, such as
 * the pet's data or `reasonPaymentError`, which only a failed payment has.
 */
type Signing = Pick<
  SavedSignature,
  'id' | 'user_id' | 'hashPayment' | 'cardNumber' | 'brandPaymentId' | 'created' | 'uf' | 'nameCity'
> &
  Partial<SavedSignature>;

/**
 * `fields` is spread last, so a value given there replaces the plan's, even when it is undefined.
 * `totalValue` may be text, as it comes straight from `product_value`.
 */
export const signatureOf = (plan: Omit<ClubPlan, 'uf' | 'cityId'>, fields: Signing): SavedSignature => ({
  productName: plan.productName,
  productDescription: plan.productDescription,
  productObservation: plan.productObservation,
  totalValue: plan.product_value,
  full_product_value: plan.full_product_value,
  imgUrl: plan.imgUrl,
  docUrl: plan.docUrl,
  descriptionHtml: plan.descriptionHtml,
  ...fields,
});

/**
 * The payer's side of both seeded signatures; each adds its own id, date and pet.
 */
const helena = {
  user_id: 101,
  hashPayment: 'card-101-1',
  cardNumber: 'XXXX-XXXX-XXXX-1111',
  brandPaymentId: 'Cartão de crédito VISA',
  uf: 'SP',
  nameCity: 'São Paulo',
  clientEmail: 'empresa@saluvia.test',
  clientName: 'Helena Duarte Moreira',
  clientPhone: '11987654321',
  personalId: '21738495655',
};

/** A plan that is paid, and one whose latest payment failed. */
export const seedSignatures = (): SavedSignature[] => [
  signatureOf(clubPlans[0], {
    ...helena,
    id: 701,
    created: '12/04/2026',
    petName: 'Pipoca',
    petGender: 'female',
    petSpecie: 'dog',
  }),
  signatureOf(clubPlans[1], {
    ...helena,
    id: 702,
    created: '03/08/2026',
    petName: 'Bento',
    petGender: 'male',
    petSpecie: 'cat',
    reasonPaymentError: 'Pagamento recusado: cartão sem limite',
  }),
];
