/*
 * Answers the requests of the home screen: its menu, product shelves, banners, recent orders and
 * announcements. What depends on the user comes from `ordersOf`, which first moves orders on
 * according to the time passed and then returns them from newest to oldest. The counts and prompts
 * therefore reflect the statuses at the moment of the request. Confirming a phone changes the
 * account and the prompts that the menu reads next time.
 */
import { findProduct, productsOf } from './catalogue';
import { company } from './data/accounts';
import { announcements, menuSections, userBanners } from './data/menu';
import { isCompounded, ordersOf } from './orders';
import { done, type Handler, success } from './routes';
import { findAccount } from './state';

/** Returns what the home shows and asks, which follows from the user's orders and account. */
export const mainMenu: Handler = (state, { query }) => {
  const record = findAccount(state, query.iu)?.record;
  const orders = ordersOf(state, query.iu);
  // Matches statuses 13 and 16, the same two in which an order can be paid. The anchors keep out
  // longer ids that merely contain them.
  const unpaid = orders.filter(({ status_id }) => /^1[36]$/.test(String(status_id)));
  const lackingPrescription = orders.filter(({ status_id }) => status_id === '29');
  const unrated = orders.filter(({ status_id, evaluation }) => status_id === '6' && !evaluation);
  // A user may have no entry here, hence the optional reads below, which then turn each prompt
  // off.
  const prompts = state.prompts[Number(query.iu)];
  // `requests_evaluation` is left out altogether when there is nothing to rate, since spreading
  // `false` adds no field. The `reqid_` fields name the newest order concerned, or 0 if there is
  // none.
  return {
    header: { title: 'Pesquise seu produto' },
    ...menuSections(),
    extras: { whatsapp_number: '5511900000000' },
    config: {
      local_is_valid: true,
      st_phone_update: prompts?.phone ? 1 : 0,
      nu_user_phone: record?.nt ?? '',
      ...(unrated.length > 0 && { requests_evaluation: unrated.map(({ id }) => ({ request_id: id })) }),
      st_whatsapp: prompts?.whatsapp ? 1 : 0,
      st_login_vitacoop_expired: 0,
      popups: prompts?.popup ? [{ ds_url_img: '/files/popups/vacina.png', ds_action: 'vaccine' }] : [],
      update_version: 0,
      messages_modal: [],
      url_logo_company: record?.ic === company.id ? company.logo : '',
      qt_open_payments: unpaid.length,
      reqid_open_payment: unpaid[0]?.id ?? 0,
      qt_problem_prescription: lackingPrescription.length,
      reqid_problem_prescription: lackingPrescription[0]?.id ?? 0,
      qt_schedule_purchase: 0,
      email_refund: 'reembolso@saluvia.test',
      subject_refund: 'Pedido de reembolso',
      txt_whatsapp_refund: 'Olá! Quero pedir um reembolso.',
      address_refund: 'Avenida Paulista, 1374, 10º andar, São Paulo - SP, 01310-100',
      url_refund_terms: '/files/documents/regulamento-reembolso.pdf',
      txt_refund_terms: 'Regulamento de reembolso',
    },
  };
};

export const homeProducts: Handler = (_, { body }) => {
  // Where no partner delivers there is nothing to offer.
  const partnerId = Number(body.partner_id);
  // A missing or zero partner gives a limit of 0, which empties all three lists. With a partner, a
  // missing or zero `products_limit` becomes 10.
  const limit = partnerId ? Number(body.products_limit) || 10 : 0;
  // Express products are listed for partner 1 alone.
  return {
    fastDelivery: productsOf(partnerId, ({ express }) => express && partnerId === 1).slice(0, limit),
    bestSeller: productsOf(partnerId, ({ bestSeller }) => bestSeller).slice(0, limit),
    promotion: productsOf(partnerId, ({ promotion }) => promotion).slice(0, limit),
  };
};

export const listBanners: Handler = () => success({ banners: userBanners });

/**
 * Compounded orders are dropped before the cut, so they don't use up any of the ten places. An
 * item whose product is unknown keeps its image path but has no name.
 */
export const latestOrders: Handler = (state, { query }) =>
  success(
    ordersOf(state, query.user_id)
      .filter(order => !isCompounded(order))
      .slice(0, 10)
      .map(({ id, request_type_id, created, items }) => ({
        request_id: id,
        request_type_id,
        dt_request: created,
        items: items.map(({ ia }) => ({ nm: findProduct(ia)?.name, img: `/files/products/${ia}.png` })),
      })),
  );

export const findLockerOrder: Handler = (state, { query }) => {
  // Takes the newest order in status 9 or 17; thanks to the anchors, 19 doesn't match.
  const waiting = ordersOf(state, query.user_id).find(({ status_id }) => /^(9|17)$/.test(String(status_id)));
  return success(waiting ? { request: { request_id: waiting.id } } : {});
};

export const confirmPhone: Handler = (state, { body }) => {
  const record = findAccount(state, body.user_id)?.record;
  if (record) record.nt = body.nu_phone;
  // Removing the prompt makes `mainMenu` send `st_phone_update` as 0 from now on.
  delete state.prompts[Number(body.user_id)]?.phone;
  return success();
};

export const listAnnouncements: Handler = (_, { query }) => {
  const found = announcements[Number(query.id)];
  // An unknown id gives an empty list, not an error.
  return done(found ? [found] : []);
};
