/*
 * Serves the pet club: its partners, regions and plans come from fixed data, while signatures are
 * kept in `state.signatures`. Signing checks the plan, the price, the pet and the user's card,
 * then stores a signature that holds a copy of the card's display fields. Paying again overwrites
 * that copy, and cancelling removes the signature from the list.
 */
import type { ClubOrderRequest } from '../src/types/club';
import { clubPartners, clubPlans, clubRegions, signatureOf } from './data/club';
import { failure, type Handler, Reply, success } from './routes';
import { nextId, type State } from './state';

/**
 * Place fields that are merged into a plan. A city id that matches no region leaves `nameCity`
 * undefined.
 */
const at = (query: Record<string, string>) => ({
  uf: query.uf,
  cityId: Number(query.city_id),
  nameCity: clubRegions.find(({ cityId }) => cityId === Number(query.city_id))?.cityName,
});

export const listPartners: Handler = (_, { query }) =>
  success(
    clubPartners
      .filter(({ places }) => places.includes(query.uf))
      .map(({ places: _places, ...partner }) => partner),
  );

export const listRegions: Handler = () => success(clubRegions);

export const listPlans: Handler = (_, { params, query }) => {
  // A partner that doesn't serve the state asked for gives an empty list, not a failure.
  const isOffered = clubPartners.some(
    ({ id, places }) => id === Number(params.partner) && places.includes(query.uf),
  );
  const plans = clubPlans.map(({ descriptionHtml: _, ...plan }) => ({ ...plan, ...at(query) }));
  return success(isOffered ? plans : []);
};

export const getPlan: Handler = (_, { params, query }) => {
  const plan = clubPlans.find(({ id }) => id === Number(params.plan));
  return plan ? success({ ...plan, ...at(query) }) : new Reply(404, failure('Plano não encontrado'));
};

/**
 * Cards are looked up among the given user's own, and the id is compared strictly, without
 * conversion. The result is undefined if there is no match.
 */
const cardOf = (state: State, userId: number, cardId: unknown) => {
  const card = state.cards[userId]?.find(({ id }) => id === cardId);
  return (
    card && {
      hashPayment: card.id,
      cardNumber: card.data.display_number,
      brandPaymentId: `Cartão de crédito ${card.data.brand}`,
    }
  );
};

export const signPlan: Handler = (state, { body }) => {
  const order: ClubOrderRequest = body;
  const plan = clubPlans.find(({ id }) => id === Number(order.product_id));
  const card = cardOf(state, order.user_id, order.payment_hash_id);
  // Exactly one pet with a name is accepted. Missing `pets` become an empty list, so `pet` is
  // undefined and the check below fails instead of throwing.
  const [pet, ...others] = order.pets ?? [];
  if (
    !plan ||
    !card ||
    !pet?.name ||
    others.length ||
    Number(order.vl_total) !== Number(plan.product_value)
  ) {
    return failure('Não foi possível assinar o plano');
  }
  const { uf, nameCity } = at({ uf: order.uf ?? '', city_id: String(order.city_id) });
  // The price was compared as a number above, so "49.90" matches 49.9.
  state.signatures.push(
    signatureOf(plan, {
      ...card,
      id: nextId(state),
      user_id: order.user_id,
      created: new Date().toLocaleDateString('pt-BR'),
      uf,
      nameCity,
      clientEmail: order.client_email,
      clientName: order.client_name,
      clientPhone: order.client_phone,
      personalId: order.personal_id,
      petName: pet.name,
      petGender: pet.gender,
      petBirthDate: pet.birth_date,
      petSpecie: pet.specie,
    }),
  );
  return success();
};

/**
 * The list leaves out the card fields and the long description; `getSignature` returns the whole
 * signature.
 */
export const listSignatures: Handler = (state, { params }) =>
  success(
    state.signatures
      .filter(({ user_id }) => user_id === Number(params.user))
      .map(({ descriptionHtml: _html, hashPayment: _card, cardNumber: _number, ...listed }) => listed),
  );

const find = (state: State, id: unknown) =>
  state.signatures.find(signature => Number(signature.id) === Number(id));

export const getSignature: Handler = (state, { params }) => {
  const signature = find(state, params.id);
  return signature ? success(signature) : new Reply(404, failure('Assinatura não encontrada'));
};

export const payPlan: Handler = (state, { params, body }) => {
  const signature = find(state, params.id);
  // The card must belong to the signature's user. An unknown signature ends in the same failure as
  // an unknown card.
  const card = signature && cardOf(state, signature.user_id, body.hash_payment);
  if (!card) return failure('Cartão não encontrado');
  // Replaces the three card fields in the stored signature and clears the earlier payment error.
  Object.assign(signature, card, { reasonPaymentError: '' });
  return success();
};

export const cancelPlan: Handler = (state, { body }) => {
  const signature = find(state, body.purchase_salu_club_id);
  // An unknown signature gives undefined here, which differs from any number, so it fails just
  // like another user's signature.
  if (signature?.user_id !== Number(body.user_id)) return failure('Assinatura não encontrada');
  state.signatures = state.signatures.filter(other => other !== signature);
  return success();
};
