import {
  getSpecialProductSubscriptions,
  postSpecialProductSubscription,
} from '../../services/specialProducts';
import type { SelectOption } from '../../types/forms';
import type { SpecialPartnerNucleo, SpecialProduct, SpecialProductCategory } from '../../types/treatments';
import type { Numeric } from '../../types/values';
import { formatDateBarToHyphen } from '../../utils/dates';

export type CentreOption = SelectOption<number> & SpecialPartnerNucleo;

/** What isn't known of the user is null, and isn't asked for. */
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
    name: `${centre.cidade} - ${centre.estado}, ${centre.logradouro}, ${centre.numero}`,
    value: centre.nucleo_id,
    ...centre,
  }));

export const hasEmptyField = ({ nucleo: _, ...texts }: EnrolmentForm) => Object.values(texts).includes('');

/**
 * The partner gets the whole records, too: treatment and category are laid over the fields before them, so that `id`
 * is the category's.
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

/**
 * Gives a function that sends an enrolment and answers its id. Called again after a failure, it finds the enrolment
 * that was recorded although its answer was lost, and doesn't send a second one.
 */
export function enrolOnce() {
  let known: Set<Numeric> | undefined;
  const findNew = async () => {
    const subscriptions = await getSpecialProductSubscriptions();
    known ??= new Set(subscriptions.map(({ id }) => id));
    return subscriptions.find(({ id }) => !known?.has(id))?.id;
  };
  return async (request: object): Promise<Numeric> => {
    const earlier = await findNew();
    if (earlier !== undefined) return earlier;
    try {
      return await postSpecialProductSubscription(request);
    } catch (cause) {
      const recorded = await findNew();
      if (recorded === undefined) throw cause;
      return recorded;
    }
  };
}
