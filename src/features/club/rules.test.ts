/*
 * Table tests for the club's pure rules: which price is struck through, how a price reads, the
 * billing day, the chosen place, and the order built for one pet. The price and date cases call
 * the rule functions directly with small objects. The order cases start from petDTO, as the form
 * does, and pass the pet through petOrder to check the body that would be sent.
 */
import type { ClubPlan } from '../../types/club';
import { petOrder } from './checkout/petOrder';
import { resolveClubLocation } from './place';
import { billingMessage, planPriceText, verifyDate, verifyFullValue } from './planRules';
import { petDTO } from './signUp/records';

// Only a full price above the current one counts. Equal amounts give false even when one is text
// and the other a number, and so does an unreadable 'abc'. With no current price at all, 100 is
// still struck through.
it.each([
  [{ full_product_value: 120, productValue: '99.90' }, 120],
  [{ full_product_value: '99.90', productValue: 99.9 }, false],
  [{ full_product_value: 0, productValue: 10 }, false],
  [{ full_product_value: 'abc', productValue: 10 }, false],
  [{ full_product_value: 100, totalValue: 80 }, 100],
  [{ full_product_value: 100 }, 100],
])('strikes a full price through: %j', (plan, full) => expect(verifyFullValue(plan)).toBe(full));

// A zero productValue gives way to totalValue, so 0 and 39.9 read as R$ 39,90. When both amounts
// come to nothing, a written zero makes it R$ 0,00, and only {} ends as R$ -.
it.each([
  ['R$ 39,90', { productValue: '39.90' }],
  ['R$ 0,00', { productValue: '0.00' }],
  ['R$ 0,00', { totalValue: 0 }],
  ['R$ 0,50', { totalValue: 0.5 }],
  ['R$ 39,90', { productValue: 0, totalValue: 39.9 }],
  ['R$ -', {}],
])('%s is the price of a plan with %j', (text, plan) => expect(planPriceText(plan)).toBe(text));

it.each([
  [15, 15, false],
  [28, 28, false],
  [29, 28, true],
  [31, 28, true],
])('a plan signed on the %i. is charged on the %i.', (today, day, isTold) => {
  // Month 0 is January, whose 31 days keep the last case from rolling over into the next month.
  const date = new Date(2027, 0, today);
  expect(verifyDate(date)).toBe(day);
  expect(Boolean(billingMessage(date))).toBe(isTold);
});

it('takes the chosen place only when state and city are chosen', () => {
  const delivery = { uf: 'RJ', city_id: 10 };
  const my_uf = { value: 'SP' };
  // A state without a city is dropped as a whole. Mixing them would pair SP with city 10, which
  // belongs to RJ here.
  expect(resolveClubLocation(delivery, { my_uf, my_city: null })).toEqual({ uf: 'RJ', cityId: 10 });
  const my_city = { value: 7, name: 'Campinas' };
  expect(resolveClubLocation(delivery, { my_uf, my_city })).toEqual({ uf: 'SP', cityId: 7 });
});

const plan = {
  id: 31,
  externalId: 'LEVE',
  product_value: '39.90',
  partnerSaluClubId: 1,
  uf: 'SP',
  cityId: 2,
} as ClubPlan;

it.each([
  ['09/03/2024', { address_id: 5 }, { birth_date: '2024-03-09', address_id: 5 }],
  ['', { type: 'pickUp' as const, id: 8 }, { store_id: 8 }],
])(
  'orders a plan for a pet born on "%s"',
  (birthDate, delivery, { birth_date, ...place }: object & { birth_date?: string }) => {
    const pet = { ...petDTO(0, plan), name: 'Rex', birthDate };
    const sendData = { client_name: 'Ana', client_email: 'a', client_phone: '(11) 98765-4321', pets: [pet] };
    const user = { id: 1, cp: '217.384.956-55' };
    const card = { id: 'c1', data: {} };
    const body = petOrder(pet, { user, card, sendData, delivery });
    // The round trip through JSON leaves out keys whose value is undefined, so the match sees what
    // would really be sent.
    expect(JSON.parse(JSON.stringify(body))).toMatchObject({
      ...place,
      uf: 'SP',
      city_id: 2,
      vl_total: '39.90',
      payment_hash_id: 'c1',
      client_phone: '11987654321',
      personal_id: '21738495655',
    });
    // Object.keys also lists keys that hold undefined, so the unused kind of address must not be
    // set at all.
    expect(Object.keys(body)).not.toContain('address_id' in place ? 'store_id' : 'address_id');
    // toEqual ignores undefined properties, so the pet without a birthday passes with birth_date
    // undefined.
    expect(body.pets).toEqual([{ birth_date, gender: 'male', name: 'Rex', plan_id: 'LEVE', specie: 'dog' }]);
  },
);
