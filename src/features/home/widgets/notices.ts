/*
 * Turns the counts and coupons known about a user into the list of notices for the home, with
 * texts and the route that each opens. `listNotices` starts from the list that `couponNotice`
 * returns, which holds at most one entry, and appends payments, prescriptions and the scheduled
 * purchase, so the order of the pushes is the order on the screen. Nothing is stored here: the
 * same sources give an equal list.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { CouponIllustration } from '../../../components/illustrations/CouponIllustration';
import { PaymentIllustration } from '../../../components/illustrations/PaymentIllustration';
import { ScheduledPurchasePicture } from '../../../components/illustrations/ScheduledPurchasePicture';
import type { CouponKind } from '../../../store/cartRules/couponChoice';
import type { Coupon } from '../../../types/coupons';
import type { HomeInfo, HomeNotices } from '../../../types/home';

export type NewsNotice = {
  Picture: ComponentType<SvgProps>;
  title: string;
  description: string;
  route: string;
  params: object;
};
/** A coupon in the cart, by its destination: products, exams, vaccines or consultations. */
export type HeldCoupon = { coupon: CouponKind };
/**
 * The two kinds are told apart by the key `coupon`, which a `NewsNotice` doesn't have; a held
 * coupon carries no text or route.
 */
export type Notice = NewsNotice | HeldCoupon;

export type NoticeSources = {
  homeInfo: HomeInfo;
  /** Loaded after `homeInfo`, whose own notices they replace. */
  newer?: HomeNotices;
  coupons_qtd?: number | null;
  showCoupons?: boolean;
  coupon?: Coupon | null;
  exam_coupon?: Coupon | null;
  vaccine_coupon?: Coupon | null;
  appointment_coupon?: Coupon | null;
};

function couponNotice(sources: NoticeSources): Notice[] {
  const {
    coupons_qtd: count,
    showCoupons,
    coupon,
    exam_coupon,
    vaccine_coupon,
    appointment_coupon,
  } = sources;
  // A count above zero wins over the coupons in the cart. With 0, null or undefined the chosen
  // coupons are looked at instead.
  if (count) {
    return [
      {
        Picture: CouponIllustration,
        title: `Você tem ${count} ${count === 1 ? 'cupom disponível!' : 'cupons disponíveis!'}`,
        description: 'Confira agora!',
        route: 'Coupons',
        params: {},
      },
    ];
  }
  // The keys are the destinations that `HeldCoupon` passes on.
  const chosen = { V: coupon, E: exam_coupon, I: vaccine_coupon, C: appointment_coupon };
  // The array fixes the priority: with both an exam and a vaccine coupon, "E" comes before "I" and
  // is the one shown. The search stops there, so if that first entry is marked `no_coupon`, the
  // result is empty even when a later destination has a coupon.
  const first = (['V', 'E', 'I', 'C'] as const).find(destination => chosen[destination]);
  return showCoupons && first && !chosen[first]?.no_coupon ? [{ coupon: first }] : [];
}

/** Opens the order's page, or the list of orders if there are several; both are in the tab "Orders". */
const inOrders = (count: number, purchaseId: number | undefined) => ({
  route: 'Orders',
  params: {
    screen: count > 1 ? 'UserMyPurchases' : 'UserDrugstorsStatus',
    params: { purchaseId },
    initial: false,
  },
});

/**
 * Gives "3 pedidos" for 3, but for 1 the text `one` alone, which already contains its "um".
 */
const counted = (count: number, one: string, many: string) => (count > 1 ? `${count} ${many}` : one);

/** The notices that need the user's attention, in the order in which the home shows them. */
export function listNotices(sources: NoticeSources): Notice[] {
  const notices = couponNotice(sources);
  // One source is taken whole, without merging: a count missing from `newer` becomes 0 and isn't
  // looked up in `homeInfo`.
  const config = sources.newer ?? sources.homeInfo.config ?? {};
  const { qt_open_payments: unpaid = 0, qt_problem_prescription: problems = 0 } = config;
  if (unpaid > 0) {
    notices.push({
      Picture: PaymentIllustration,
      title: `Voce tem ${counted(unpaid, 'um pagamento', 'pagamentos')} em aberto`,
      description: 'Confira agora!',
      ...(unpaid > 1
        ? inOrders(unpaid, config.reqid_open_payment)
        : { route: 'UserDrugstorsStatus', params: { purchaseId: config.reqid_open_payment } }),
    });
  }
  if (problems > 0) {
    notices.push({
      Picture: PaymentIllustration,
      title: `Voce tem ${counted(problems, 'um pedido', 'pedidos')} com problema na receita`,
      description: 'Confira agora!',
      ...inOrders(problems, config.reqid_problem_prescription),
    });
  }
  if ((config.qt_schedule_purchase ?? 0) > 0) {
    notices.push({
      Picture: ScheduledPurchasePicture,
      title: 'Sua compra programada será efetuada amanhã!',
      description: 'Confira seu agendamento!',
      route: 'ScheduledPurchases',
      params: {},
    });
  }
  return notices;
}
