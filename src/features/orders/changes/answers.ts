import { isKept, offerOf } from '../../../store/cartRules/changedOrder';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import type { OrderTotals } from '../../../types/checkout';
import { type NegotiationInfo, type NegotiationLine, OrderStatus } from '../../../types/orders';
import { PaymentType, type SelectedPayment } from '../../../types/payment';
import type { Flag, Numeric } from '../../../types/values';
import { isOn, roundToCents } from '../../../utils/amounts';
import type { DeliveryOption } from './deliveryOptions';
import type { Use } from './lineRules';

/** What the screen shows when the user confirms it. */
export type Shown = {
  purchaseId: Numeric | undefined;
  userId: string | null;
  info: NegotiationInfo;
  list: NegotiationLine[];
  totals: OrderTotals;
};

/** Splits the total into fee and value, whose sum is exactly the total shown to the user. */
function amounts(total: number, tax: number) {
  const fee = roundToCents(tax || 0);
  return { fee, value: roundToCents(Number(total.toFixed(2)) - fee) };
}

const isRefused = ({ action }: NegotiationLine) => action === 'R';

/** What a standing coupon takes off the lines that are paid. */
const standingDiscount = (list: NegotiationLine[]) =>
  roundToCents(
    list
      .filter(isKept)
      .map(offerOf)
      .reduce((sum, { realValue = 0, usedValue = 0, qtd = 0 }) => sum + (realValue - usedValue) * qtd, 0),
  );

type Installments = { installments: number | null; interestRate: number | null; hasCoverage: boolean };

/** The request that accepts the pharmacy's change, with the options that the user has chosen. */
export function changeAnswer({ purchaseId, userId, info, list, totals }: Shown, paid: Installments) {
  const { fee, value } = amounts(totals.total, totals.tax);
  const hasStandingCoupon = isStandingCoupon(info.coupon_info);
  return {
    requestId: purchaseId,
    orderValue: value,
    vlServiceFee: fee,
    deliveryFee: roundToCents(totals.tx_deliv_juros || totals.delivery_tx),
    percParcFee: (paid.interestRate ?? 0) * 100,
    vlParcFee: totals.juros,
    parc: paid.installments,
    discountValue: hasStandingCoupon ? standingDiscount(list) : totals.subsidyValue || totals.coupomValue,
    vlPartnerRefund: totals.subsidyValue,
    actionMessages: null,
    stCoverage: paid.hasCoverage ? 1 : 0,
    order: {
      userId: String(userId),
      descriptionAccept: '',
      stAccept: '1',
      itemsOptions: list.flatMap(line => {
        const option = line.item_options?.length && line.item_options[line.selectedOption ?? 0];
        if (!option) return [];
        return {
          originItemId: line.origin_item_id,
          vlDiscount: option.preco_discount,
          stRefund: option.st_refund,
          percCoPaymentPurchase: option.perc_co_payment_purchase,
          itemOptionsId: option.id,
          tpChange: line.tp_change,
          quantity: option.qtd,
          action: line.action ?? 'A',
        };
      }),
      // The order's coupon, if it had one, no longer applies.
      ...(!hasStandingCoupon && !Number(totals.coupomValue) && { couponId: 'delete' }),
    },
  };
}

/** The result of the sheet in which the user chose how to pay a quote. */
export type Settled = { total: number; discount?: number; couponId?: number | null };

type Confirmed = Use & {
  payment: SelectedPayment | null;
  delivery: DeliveryOption | undefined;
  twoSteps: Flag | undefined;
  settled: Settled;
};

/** Payment types that are paid outside the application, after the order is confirmed. */
const PAID_LATER: number[] = [PaymentType.pix, 14];

function statusAfter({ isPrescriptionProblem, isManipulate, payment }: Confirmed) {
  if (isPrescriptionProblem) return isManipulate ? OrderStatus.prescriptionSent : OrderStatus.placed;
  const isPaidLater = payment && !payment.data && PAID_LATER.includes(Number(payment.id));
  return isPaidLater ? OrderStatus.awaitsPayment : OrderStatus.confirmed;
}

/** Only compounded medicines are paid at this point; any other order keeps the payment that it was placed with. */
function paymentFields({ info }: Shown, { isManipulate, payment }: Confirmed) {
  if (!isManipulate) return { payment_hash: null, tp_pgto: info.tp_pgto ?? null };
  return payment?.data
    ? { payment_hash: payment.id, tp_pgto: PaymentType.card }
    : { payment_hash: null, tp_pgto: payment?.id ?? null };
}

/** The request that confirms a quote, or an order without the lines whose prescription was refused. */
export function confirmation(shown: Shown, confirmed: Confirmed) {
  const { purchaseId, userId, info, list, totals } = shown;
  const { settled, delivery, isPrescriptionProblem } = confirmed;
  const { fee, value } = amounts(settled.total, totals.tax);
  const isQuote = Boolean(confirmed.isManipulate) && !isPrescriptionProblem;
  const ownCoupon = Number(totals.coupomValue) ? info.coupon_info?.id : null;
  return {
    id: purchaseId,
    iu: userId,
    vl_service_fee: fee,
    order_value: value,
    st: statusAfter(confirmed),
    sub_st: isQuote ? (isOn(confirmed.twoSteps) ? 23 : 27) : null,
    delivery_fee: totals.delivery_tx,
    delivery_mode_id: delivery?.id,
    delivery_date: delivery?.dt_delivery,
    discount_value: settled.discount || totals.coupomValue,
    vl_partner_refund: totals.subsidyValue,
    coupon_id: settled.couponId ?? ownCoupon ?? null,
    ...paymentFields(shown, confirmed),
    refused_products: list.filter(isRefused).map(({ id }) => id),
    request_workflow_id: isQuote ? 2 : 1,
  };
}
