import { makeChange } from '../../services/changes';
import {
  getSpecialProductSubscriptions,
  postSpecialProductSubscription,
} from '../../services/specialProducts';
import type { SelectOption } from '../../types/forms';
import type { SpecialPartnerNucleo, SpecialProduct, SpecialProductCategory } from '../../types/treatments';
import type { Numeric } from '../../types/values';
import { formatDateBarToHyphen } from '../../utils/dates';
import { validBirthDate } from '../../utils/validators';

export type CentreOption = SelectOption<number> & SpecialPartnerNucleo;

/** Values that the user's record lacks are null, and aren't required. */
export type EnrolmentForm = {
  client_name?: string | null;
  client_email?: string | null;
  client_phone?: string | null;
  /** DD/MM/YYYY. */
  client_birth_date?: string | null;
  client_uf?: string | null;
  nucleo?: CentreOption;
};

export const formatSpecialPartnerNucleos = (centres: SpecialPartnerNucleo[]): CentreOption[] =>
  centres.map(centre => ({
    name: [[centre.cidade, centre.estado].filter(Boolean).join(' - '), centre.logradouro, centre.numero]
      .filter(Boolean)
      .join(', '),
    value: centre.nucleo_id,
    ...centre,
  }));

export const hasEmptyField = ({ nucleo: _, ...texts }: EnrolmentForm) => Object.values(texts).includes('');

export const hasWrongDate = ({ client_birth_date: date }: EnrolmentForm) =>
  Boolean(date && !validBirthDate(date));

/**
 * The request also holds all fields of the treatment and the category. They overwrite the fields before them, so that
 * `id` is the category's.
 */
export const subscriptionRequest = (
  user_id: string | null,
  { nucleo, ...form }: EnrolmentForm,
  treatment: SpecialProduct,
  category?: SpecialProductCategory,
) => ({
  user_id,
  product_id: treatment.id,
  client_email: form.client_email,
  client_name: form.client_name,
  client_phone: form.client_phone,
  client_birth_date: formatDateBarToHyphen(form.client_birth_date),
  client_uf: form.client_uf,
  nucleo_id: nucleo?.nucleo_id,
  ...treatment,
  ...category,
});

export const ENROLMENT = 'enrolment for a treatment';

/** Enrols the user. `id` is the new enrolment's, or a made-up one if the response was lost. */
export async function enrol(request: object) {
  let id: Numeric = Date.now();
  const outcome = await makeChange({
    about: ENROLMENT,
    contents: request,
    traces: async () => (await getSpecialProductSubscriptions()).map(each => each.id),
    send: async () => {
      id = await postSpecialProductSubscription(request);
    },
  });
  return { outcome, id };
}
