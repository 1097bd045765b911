/*
 * Lists a user's enrolments in treatments and adds new ones, which are kept in state.enrolments
 * together with the user they belong to.
 */
import type { SpecialProductSubscription } from '../src/types/treatments';
import { treatments } from './data/treatments';
import { failure, type Handler, success } from './routes';
import { nextId } from './state';

export type Enrolment = SpecialProductSubscription & { user_id: number };

export const listEnrolments: Handler = ({ enrolments }, { query }) =>
  success({ data: enrolments.filter(({ user_id }) => user_id === Number(query.user_id)) });

export const enrol: Handler = (state, { body }) => {
  const treatment = treatments.find(({ id }) => id === Number(body.product_id));
  if (!treatment) return failure('Este tratamento não está mais disponível.');
  const { nm_product, nm_product_category } = treatment;
  const id = nextId(state);
  const created = new Date().toISOString();
  // Placed in front, so the list runs from the newest to the oldest. The names are copied from the
  // treatment and its id isn't kept. Nothing stops a second enrolment in the same treatment.
  state.enrolments.unshift({ id, user_id: Number(body.user_id), nm_product, nm_product_category, created });
  return success(id);
};
