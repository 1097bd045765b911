/*
 * Maps image names to the functions that build their animations. The values are functions, so
 * loading the table builds nothing, and a caller should await the result because the hourglass
 * returns a promise while others return directly.
 */
import type { Animation } from '../lottie';
import { arrowUp, chevron, plusAndMinus } from './controls';
import { hourglass } from './hourglass';
import { cancelled, completed, lorryOnTheRoad, parcel, sheetWithCheck, trolleyAnimation } from './orders';
import { awaitingPayment, clockAnimation, lock, paymentFailed, talk } from './payment';
import { awaitingAnswer, doctor, grinding, openCapsule, prescriptionAnalysis } from './prescriptions';

/** By the animation's name in the image table. */
export const animations: Record<string, () => Animation | Promise<Animation>> = {
  arrow_up: arrowUp,
  awaiting_confirmation: awaitingAnswer,
  awaiting_payment: awaitingPayment,
  cancelled,
  cart_animation: trolleyAnimation,
  completed_check: completed,
  compounded_in_progress: openCapsule,
  compounded_prescription_analysis: prescriptionAnalysis,
  confirm_order: sheetWithCheck,
  doctor_prescription: doctor,
  lock_blue: lock,
  // Wrapped because the table's functions take no argument. The bar starts lying and stands
  // upright from frame 39 to 61.
  minus_to_plus: () => plusAndMinus('minus'),
  mortar_pestle: grinding,
  moving_truck: lorryOnTheRoad,
  negotiate: talk,
  payment_failed: paymentFailed,
  // The opposite start: upright at first, lying from 39 to 61.
  plus_to_minus: () => plusAndMinus('plus'),
  sand_timer: hourglass,
  shipment: parcel,
  time: clockAnimation,
  v_to_line: chevron,
};
