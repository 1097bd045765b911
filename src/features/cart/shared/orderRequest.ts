/*
 * Turns a purchase into the body of the request that places its order. `orderRequest` spreads the
 * parts built by the helpers into one object, so a later part would win where two share a key. The
 * cart lines come first, because their sums before and after discounts feed the delivery fee, a
 * standing coupon's discount and the fee that is paid apart. No state is kept between calls, and a
 * prescription without `urlS3` stops the whole request with an error.
 */
import { chargedDeliveryFee, reachesFreeDelivery } from '../../../store/cartRules/deliveryFee';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import { cashFor, feePaidApart } from '../../../store/cartRules/payment';
import { subsidyShares } from '../../../store/cartRules/subsidy';
import type { CartItem } from '../../../types/cart';
import type { Purchase } from '../../../types/checkout';
import { PaymentType } from '../../../types/payment';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount, roundToCents } from '../../../utils/amounts';

const COMPOUNDED_REQUEST = 7;

/** The service takes some amounts as texts with a comma and without trailing zeros: 12.5 as "12,5". */
const withComma = (amount: Numeric | undefined) => String(amount ?? 0).replace('.', ',');

/**
 * Zero is not empty: a `preco_discount` of 0 is still read as an amount.
 */
const isEmpty = (value: unknown) => value === null || value === undefined || value === '';

/**
 * A missing or unreadable price counts as 0. Without `usedValue` both prices are equal, which
 * `orderItems` takes as "no discount here".
 */
const unitPrices = ({ realValue, usedValue, vl }: CartItem) => {
  const real = realValue ?? (Number(vl) || 0);
  return { real, used: usedValue ?? real };
};

/** The lines, and what they cost before and after a standing coupon. */
function orderItems(purchase: Purchase) {
  const { cart, coupon, user, subsidyValue = 0, vl_delivery_fee_refund = 0 } = purchase;
  // The part of the subsidy that refunds the delivery is not spread over the products: 30 with a
  // refund of 12 leaves 18. A refund above the subsidy leaves 0, not a negative amount.
  const ofProducts = Math.max(0, subsidyValue - vl_delivery_fee_refund);
  const shares = subsidyShares(cart, ofProducts, coupon, isOn(user.st_dependent));
  let gross = 0;
  let net = 0;
  // The callback also adds up `gross` and `net`. In `vl_discount` goes the used unit price; only
  // when it equals the real one does a filled `preco_discount` take its place.
  const lines = cart.map((line, index) => {
    const { real, used } = unitPrices(line);
    const usesSubsidy = isOn(line.using_st_refund);
    // Shares are matched to lines by index, so they must keep the cart's order. `vl_net` subtracts
    // this rounded text, not the raw share, so the two fields agree: 2 units at 10 with a share of
    // 3.333 give "3.33" and "16.67".
    const share = shares[index].toFixed(2);
    gross += real * line.qtd;
    net += used * line.qtd;
    return {
      id: line.ia,
      ean: line.ean,
      qtd: line.qtd,
      employee_id: Number(line.employee_id) || Number(user.employee_id) || 0,
      vl: withComma(real),
      perc_co_payment_purchase: line.perc_co_payment_purchase,
      vl_item: real,
      vl_total: real * line.qtd,
      vl_subsidy: usesSubsidy ? share : 0,
      vl_discount: withComma(
        used === real && !isEmpty(line.preco_discount) ? readAmount(line.preco_discount) : used,
      ),
      st_personal: line.st_personal ? 1 : 0,
      st_brinde: 0,
      st_refund: line.using_st_refund,
      st_coverage: usesSubsidy ? line.st_coverage : 0,
      vl_net: (real * line.qtd - (usesSubsidy ? Number(share) : 0)).toFixed(2),
    };
  });
  return { lines, gross, net };
}

const gifts = ({ presentProducts = [] }: Purchase) =>
  presentProducts.map(({ ia, ean, quantity, vl }) => ({
    id: ia,
    ean,
    qtd: quantity,
    vl: withComma(vl),
    st_personal: 1,
    st_brinde: 1,
  }));

function place({ delivery, store }: Purchase) {
  // For a pickup `is` holds the id of the chosen place instead of the store's, and the address
  // fields go out as empty texts.
  if (delivery.type === 'pickUp') {
    const none = { address: '', address_name: '', address_cep: '', local_id: '', ctphone: '', ctname: '' };
    return { tp_req: 'P', is: delivery.id, ...none };
  }
  return {
    tp_req: 'D',
    is: store.id,
    address_id: delivery.address_id ?? null,
    address: delivery.address,
    address_name: delivery.local,
    address_cep: delivery.address_cep?.replace('-', ''),
    ctphone: delivery.number?.replace(/\D/g, ''),
    ctname: delivery.name,
  };
}

/** Whether the buyer pays interest: only a saved card has installments. */
const paysInParts = ({ payment, parc }: Purchase) => Boolean(payment?.data) && (parc ?? 0) > 1;

/**
 * The first case that fits decides: a fee in `vl_company_delivery_fee`, then free delivery, then
 * the charged fee. The first two send a fee of 0 with the amount that explains it.
 */
function deliveryFee(purchase: Purchase, productsTotal: number) {
  const { deliveryType: type, fee_percent, parc } = purchase;
  if (readAmount(type?.vl_company_delivery_fee)) {
    return { delivery_fee: 0, vl_company_delivery_fee: type?.vl_company_delivery_fee };
  }
  if (reachesFreeDelivery(type, productsTotal)) {
    return { delivery_fee: 0, vl_min_amount_free_shipping: type?.vl_min_amount_free_shipping };
  }
  const fee = chargedDeliveryFee(type, productsTotal);
  if (!fee) return { delivery_fee: '' };
  // `fee_percent` is a fraction for each installment: 0.02 over 3 installments makes 0.06, so a
  // fee of 10 becomes 10.6.
  const interest = paysInParts(purchase) ? (fee_percent ?? 0) * (parc ?? 0) : 0;
  return { delivery_fee: interest ? roundToCents(fee * (1 + interest)) : fee };
}

function paymentFields(purchase: Purchase) {
  const { payment, juros, fee_percent, parc, totalPrice } = purchase;
  if (!payment) return {};
  // Without card data the payment's own id is the type. No cash amount, or 0, is sent as an empty
  // text.
  if (!payment.data) return { tp_pgto: payment.id, change_to: cashFor(payment, totalPrice) || '' };
  const interest = { vl_parc_fee: juros, perc_parc_fee: (fee_percent ?? 0) * 100, parc };
  return { tp_pgto: PaymentType.card, payment_hash: payment.id, ...(paysInParts(purchase) && interest) };
}

/** Coupon and subsidy. A coupon is sent, and thereby used up, only if it took something off or added gifts. */
function discount({ coupon, coupomValue, presentProducts = [], subsidyValue }: Purchase, standing: number) {
  if (isStandingCoupon(coupon)) return { coupon_id: coupon?.id, discount_value: standing };
  const isUsed = Number(coupomValue) > 0 || presentProducts.length > 0;
  // The order of the spreads matters: with a subsidy of 20 and a used coupon of 5,
  // `discount_value` ends as 5 while `vl_partner_refund` stays 20.
  return {
    ...(subsidyValue && { discount_value: subsidyValue, vl_partner_refund: subsidyValue }),
    ...(coupon && isUsed && { coupon_id: coupon.id, discount_value: coupomValue }),
  };
}

function deliveryFields({ deliveryType: type, availability }: Purchase) {
  // Without a forecast for the chosen delivery type both dates are null, and `nu_day_sending_time`
  // is left out, as it is for express delivery.
  const forecast = type ? availability?.[type.id] : undefined;
  return {
    pid: type?.partner_id,
    dp_id: type?.id,
    dc_id: type?.distribution_center_id,
    delivery_date: forecast?.dt_delivery ?? null,
    expected_delivery: forecast?.dt_delivery_post ?? null,
    ...(forecast &&
      !isOn(type?.st_delivery_express) && { nu_day_sending_time: forecast.nu_day_sending_time ?? null }),
  };
}

function prescriptionFields({ prescriptions, request_type }: Purchase) {
  const files = prescriptions?.list ?? [];
  // Buyer data goes along only with files, and not for compounded requests; otherwise each field
  // is null.
  const buyer = files.length > 0 && request_type !== 'manipulado' ? prescriptions : null;
  return {
    ds_buyer_name: buyer?.ds_buyer_name ?? null,
    ds_buyer_identity: buyer?.ds_buyer_identity ?? null,
    ds_buyer_identity_issuer: buyer?.ds_buyer_identity_issuer ?? null,
    ds_buyer_phone: buyer?.ds_buyer_phone ?? null,
    ds_buyer_address: buyer?.ds_buyer_address ?? null,
    ds_buyer_personal_id: buyer?.ds_buyer_personal_id ?? null,
    ds_buyer_uf_orgao_expedidor: buyer?.ds_buyer_uf_orgao_expedidor ?? null,
    ds_buyer_birth_date: buyer?.ds_buyer_birth_date ?? null,
    ...(files.length > 0 && {
      prescriptions: files.map(({ urlS3, st_digital_pdf }) => {
        // Without `urlS3` the pharmacy couldn't open the prescription.
        if (!urlS3) throw new Error('A prescription has not been uploaded');
        return { file_url: urlS3, st_digital_pdf };
      }),
    }),
  };
}

/** The payment of a delivery fee that the company doesn't deduct from the payroll. */
function paidApart(purchase: Purchase, cartTotal: number) {
  const value = feePaidApart({ ...purchase, coupon: purchase.coupon, cartTotal });
  const { tp_pgto, item } = purchase.deliveryPaymentSelected ?? {};
  // When nothing is paid apart this is `false`, which adds no field when spread.
  return (
    value > 0 && {
      other_payments: [{ id: 1, value, tp_pgto, payment_hash: item?.id ?? null, note: 'Entrega' }],
    }
  );
}

export function orderRequest(purchase: Purchase) {
  const { request_type, isScheduled, coupon } = purchase;
  // `net` is a sum of floating-point numbers, so it is rounded before fees are decided by it.
  const { lines, gross, net } = orderItems(purchase);
  const isCompounded = request_type === 'manipulado';
  // A coupon worth more than the order pays for the service fee, too.
  const vl_service_fee = roundToCents(Math.min(purchase.tax || 0, purchase.totalPrice));
  // `vl_service_fee` and `vl_total` split the total price: 100 with a tax of 5 gives 5 and 95,
  // while 3 with the same tax gives 3 and 0.
  return {
    ...place(purchase),
    st_coverage: purchase.hasCoverage ? 1 : 0,
    vl_delivery_fee_refund: purchase.vl_delivery_fee_refund,
    ...deliveryFee(purchase, roundToCents(net)),
    request_type_id: isCompounded ? COMPOUNDED_REQUEST : purchase.request_type_id,
    ...(isCompounded ? { tp_pgto: PaymentType.compounded } : paymentFields(purchase)),
    vl_commission: 0,
    vl_service_fee,
    itens: JSON.stringify([...lines, ...gifts(purchase)]),
    vl_total: roundToCents(purchase.totalPrice - vl_service_fee),
    parent_request_id: purchase.requestId,
    client_note: purchase.obs,
    total_economy: (purchase.total_economy ?? 0) + (coupon ? Number(purchase.coupomValue) || 0 : 0),
    st_allow_laboratory_change: purchase.checkLab ? 1 : 0,
    ...deliveryFields(purchase),
    ...prescriptionFields(purchase),
    ...discount(purchase, gross - net),
    ...(isScheduled && { nu_day_sc: purchase.scheduledDay, nu_months_sc: purchase.scheduledPeriod }),
    ...paidApart(purchase, roundToCents(net)),
  };
}

export type OrderBody = ReturnType<typeof orderRequest>;
