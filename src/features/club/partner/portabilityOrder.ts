/*
 * Maps a held plan and a chosen one to the request that `exchangePlan` sends. Client, pet and card
 * are taken from the held plan, product and price from the chosen one. Nothing is checked here, so
 * `obstacleTo` must have accepted the held plan before.
 */
import type { ClubOrderRequest, ClubPlan, ClubSignatureDetail } from '../../../types/club';
import type { DeliveryChoice } from '../../../types/delivery';
import { orderPlace } from '../place';
import { verifyDate } from '../planRules';

/**
 * `delivery` may be null: state, city and address are then undefined in the order.
 */
type Choice = { userId: number; delivery: DeliveryChoice | null; held: ClubSignatureDetail; plan: ClubPlan };

/** The order of a plan that replaces the plan `held`, for the same pet and paid with the same card. */
export const portabilityOrder = ({ userId, delivery, held, plan }: Choice): ClubOrderRequest => ({
  user_id: userId,
  partner_salu_club_id: 1,
  payment_hash_id: held.hashPayment,
  product_id: plan.id,
  total_installment: 1,
  vl_total: plan.product_value,
  quantity: 1,
  payment_day: verifyDate(),
  method_payment_id: 3,
  uf: delivery?.uf,
  city_id: delivery?.city_id,
  client_email: held.clientEmail,
  client_name: held.clientName,
  client_phone: held.clientPhone,
  ...orderPlace(delivery),
  personal_id: held.personalId,
  pets: [
    {
      gender: held.petGender || undefined,
      name: held.petName,
      birth_date: held.petBirthDate || undefined,
      plan_id: plan.externalId,
      specie: held.petSpecie || undefined,
    },
  ],
});
