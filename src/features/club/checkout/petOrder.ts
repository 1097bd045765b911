/*
 * Builds the order for one pet and its plan from data that all pets of the purchase share. Three
 * pets therefore need three calls, and each order has quantity 1 and a single entry in pets.
 */
import type { ClubOrderRequest } from '../../../types/club';
import type { ClubPet, ClubSignUpData } from '../../../types/clubSignUp';
import type { DeliveryChoice } from '../../../types/delivery';
import type { SavedCard } from '../../../types/payment';
import { orderPlace } from '../place';
import { verifyDate } from '../planRules';

/**
 * For example, '(11) 22-33' becomes '112233'.
 */
const digits = (text: string) => text.replace(/\D/g, '');

/**
 * '05/03/2020' becomes '2020-03-05'. Text without exactly three parts, such as an empty one, gives
 * undefined.
 */
const yearFirst = (date: string) => {
  const parts = date.split('/');
  return parts.length === 3 ? parts.reverse().join('-') : undefined;
};

type Purchase = {
  user: { id: number; cp: string };
  card: SavedCard;
  sendData: ClubSignUpData;
  delivery: DeliveryChoice | null;
};

/**
 * The state and city are the plan's, while the address comes from the delivery choice. The fields
 * of orderPlace are spread after them, so a key of the same name would win.
 */
export const petOrder = (
  { plan, ...pet }: ClubPet,
  { user, card, sendData, delivery }: Purchase,
  today = new Date(),
): ClubOrderRequest => ({
  user_id: user.id,
  partner_salu_club_id: plan.partnerSaluClubId,
  payment_hash_id: card.id,
  product_id: plan.id,
  total_installment: 1,
  vl_total: plan.price,
  quantity: 1,
  payment_day: verifyDate(today),
  method_payment_id: 3,
  uf: plan.uf,
  city_id: plan.cityId,
  client_email: sendData.client_email,
  client_name: sendData.client_name,
  client_phone: digits(sendData.client_phone),
  ...orderPlace(delivery),
  personal_id: digits(user.cp),
  pets: [
    {
      birth_date: yearFirst(pet.birthDate),
      gender: pet.gender.value,
      name: pet.name,
      plan_id: plan.value,
      specie: pet.specie.value,
    },
  ],
});
