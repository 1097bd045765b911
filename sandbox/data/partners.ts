/** The two pharmacy groups. */
export const partners = [
  {
    id: 1,
    name: 'Farmácia Pitangueira',
    info: 'Farmácia Pitangueira Ltda. Farmacêutica responsável: Dra. Lúcia Prates, CRF-SP 00000.',
  },
  {
    id: 2,
    name: 'Drogaria Mirante Azul',
    info: 'Drogaria Mirante Azul S.A. Farmacêutico responsável: Dr. Ivo Salles, CRF-RJ 00000.',
  },
];

/** Factors from the first partner's price to the second's, taken in turn by product id. */
const secondPartnerFactors = [0.94, 1.05, 1.1, 0.98];

/**
 * Partner 1 keeps the price as it is; any other partner id takes a factor from the list. The 4 is
 * the length of `secondPartnerFactors` and must change with it. Rounding is to whole cents:
 * product 1002 costs 15.49, and 1002 % 4 = 2 picks 1.1, so the second partner asks 17.039, rounded
 * to 17.04.
 */
export const priceAt = (partnerId: number, productId: number, price: number) =>
  Math.round(price * (partnerId === 1 ? 1 : secondPartnerFactors[productId % 4]) * 100) / 100;

/**
 * Spread first into each row of `deliveryTypes`, so a field that the row sets itself wins: type 31
 * replaces centre 11 with 12. The spread is shallow, so the rows share one `alert_cart` array, and
 * a push through one row would show in the others.
 */
const usual = {
  distribution_center_id: 11,
  delivery_fee: 9.9,
  vl_min_amount_free_shipping: 0,
  st_delivery_express: 0,
  st_open: 1,
  nu_max_delivery_time: 0,
  st_delivery_in_stock: 0,
  st_delivery_sameday: 0,
  product_status_id: 2,
  st_delivery_controlled: 1,
  st_delivery_thermolabile: 1,
  digital_prescription_only: 0,
  ds_delivery_close: '',
  alert_cart: [],
};

/** In order of preference. `days` is how long the delivery takes. */
// biome-ignore format: one row per type
const deliveryTypes = [
  { ...usual, id: 21, partner_id: 1, days: 0, delivery_fee: 14.9, st_delivery_express: 1, nu_max_delivery_time: 3, st_delivery_sameday: 1, product_status_id: 1, st_delivery_controlled: 0, ds_delivery_time: 'Receba em até 3 horas', no_delivery_group_app: 'Entrega rápida' },
  { ...usual, id: 22, partner_id: 1, days: 2, st_delivery_in_stock: 1, product_status_id: 1, vl_min_amount_free_shipping: 150, ds_delivery_time: 'Receba em até 2 dias úteis', no_delivery_group_app: 'Entrega normal' },
  { ...usual, id: 23, partner_id: 1, days: 5, ds_delivery_time: 'Receba em até 5 dias úteis', no_delivery_group_app: 'Entrega programada' },
  { ...usual, id: 24, partner_id: 1, days: 8, product_status_id: 5, ds_delivery_time: 'Receba em até 8 dias úteis', no_delivery_group_app: 'Entrega do fornecedor' },
  { ...usual, id: 31, partner_id: 2, days: 3, distribution_center_id: 12, delivery_fee: 7.5, st_delivery_in_stock: 1, product_status_id: 1, st_delivery_thermolabile: 0, vl_min_amount_free_shipping: 120, ds_delivery_time: 'Receba em até 3 dias úteis', no_delivery_group_app: 'Entrega normal' },
  { ...usual, id: 32, partner_id: 2, days: 6, distribution_center_id: 12, delivery_fee: 7.5, ds_delivery_time: 'Receba em até 6 dias úteis', no_delivery_group_app: 'Entrega programada' },
  { ...usual, id: 33, partner_id: 2, days: 9, distribution_center_id: 12, delivery_fee: 7.5, product_status_id: 5, ds_delivery_time: 'Receba em até 9 dias úteis', no_delivery_group_app: 'Entrega do fornecedor' },
];

/**
 * `sectionsOf` walks this list, so its order is the order of the result, and a partner without a
 * row here gets no section.
 */
const sections = [
  { id: 1, partner_id: 1, request_type_id: 1, nm_section: 'Farmácia' },
  { id: 2, partner_id: 2, request_type_id: 4, nm_section: 'Saúde e bem-estar' },
];

/**
 * Adds days of 24 hours to the present moment and takes the date in UTC, so 0 gives today and the
 * result depends on when it is called. `sent` is year-month-day; `shown` cuts day and month out of
 * it, so the fifth of March becomes 05/03.
 */
const dayAfter = (days: number) => {
  const sent = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  return { sent, shown: `${sent.slice(8)}/${sent.slice(5, 7)}` };
};

/** The catalogue sections of a place that these partners serve; a pick-up point has no fees and no express. */
export function sectionsOf(partnerIds: number[], isPickUp: boolean) {
  // Because `sections` is filtered, not `partnerIds` mapped, repeated ids give no repeated
  // section, unknown ids are ignored and an empty list gives an empty result.
  return sections
    .filter(section => partnerIds.includes(section.partner_id))
    .map(section => {
      // The pick-up case copies the row before it sets the fees to 0; writing to the row itself
      // would change `deliveryTypes` for later calls about addresses.
      const types = deliveryTypes
        .filter(type => type.partner_id === section.partner_id && !(isPickUp && type.st_delivery_express))
        .map(type => (isPickUp ? { ...type, delivery_fee: 0, vl_min_amount_free_shipping: 0 } : type));
      const hasExpress = types.some(type => type.st_delivery_express);
      // Takes the first type with this status. Type 21 is express, has status 1 as type 22 does,
      // and comes first with 0 days: without the express test, partner 1's `available` message
      // would promise 0 days instead of 2. A status that none of the types has would put
      // "undefined" in the text.
      const days = (status: number) =>
        types.find(type => type.product_status_id === status && !type.st_delivery_express)?.days;
      // Places in `forecast_info` are fixed: without express an empty object holds the third, so
      // `verify_5` stays fourth and the forecasts keyed by delivery type id stay fifth. `days` is
      // dropped from the types returned.
      return {
        ...section,
        delivery_types: types.map(({ days: _, ...type }) => type),
        forecast_info: [
          { available: { msg: `Receba em até ${days(1)} dias úteis` } },
          { verify: { msg: `Receba em até ${days(2)} dias úteis` } },
          hasExpress ? { express: { msg: 'Receba em até 3 horas' } } : {},
          { verify_5: { msg: `Receba em até ${days(5)} dias úteis` } },
          Object.fromEntries(
            types.map(type => {
              const { sent, shown } = dayAfter(type.days);
              return [
                type.id,
                {
                  dt_delivery: sent,
                  dt_delivery_post: sent,
                  nu_day_sending_time: type.days,
                  msg: type.st_delivery_express ? type.ds_delivery_time : `Receba até ${shown}`,
                },
              ];
            }),
          ),
        ],
      };
    });
}

const compounded = {
  partner_id: 1,
  distribution_center_id: 11,
  vl_company_delivery_fee: 0,
  vl_min_amount_free_shipping: 0,
  digital_prescription_only: 0,
};

/** Options for compounded medicines, which are only brought to addresses. */
export const compoundedDelivery = [
  {
    ...compounded,
    id: 41,
    delivery_id: 16,
    delivery_fee: 0,
    nu_value: 0,
    no_delivery_group_app: 'Entrega grátis',
    ds_delivery_time: 'Até 10 dias após o pagamento',
  },
  {
    ...compounded,
    id: 42,
    delivery_id: 17,
    delivery_fee: 19.9,
    nu_value: 19.9,
    no_delivery_group_app: 'Entrega expressa',
    ds_delivery_time: 'Até 6 dias após o pagamento',
  },
];
