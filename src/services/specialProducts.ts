/*
 * Fetches treatment categories, products and the user's enrolments from the `partner` routes, and
 * posts new enrolments. The exported functions run their whole work inside `reporting`, so a
 * failed request and an unacceptable reply are both reported under the given name and still reach
 * the caller. The reads share `list`, which hands the unwrapped reply to `requireList`; the post
 * passes its reply to `readReply`.
 */
import type { SpecialProduct, SpecialProductCategory, SpecialProductSubscription } from '../types/treatments';
import type { Numeric } from '../types/values';
import { DrugstoreApi } from './clients';
import { reportError } from './errorReport';
import { readReply, requireList, withLists } from './replies';
import { getUserId } from './userData';

/** Reports a failure under the given name, then throws it to the caller. */
async function reporting<Value>(name: string, request: () => Promise<Value>): Promise<Value> {
  try {
    // The `await` keeps a rejection inside this `try`; a bare returned promise would fail past the
    // `catch`, unreported.
    return await request();
  } catch (error) {
    reportError(name, error);
    throw error;
  }
}

const list = async <Entry>(path: string, params = {}) =>
  requireList<Entry>((await DrugstoreApi.get(`partner/${path}`, { params })).data?.data?.data);

/** Fields of medicine with free treatments. */
export const getSpecialProductCategories = () =>
  reporting('Erro em listar lista de categorias produtos especiais', () =>
    list<SpecialProductCategory>('special-product-categories'),
  );

export const getSpecialProductsByCategory = (category_id: Numeric) =>
  reporting('Erro em listar lista de produtos especiais', async () =>
    (await list<SpecialProduct>('special-products', { category_id })).map(treatment =>
      withLists(treatment, 'usage_reasons', 'special_partner_nucleos'),
    ),
  );

/**
 * The user id is read inside the callback, so a failure to read it is reported too.
 */
export const getSpecialProductSubscriptions = () =>
  reporting('Error no get dos das inscrições de tratamentos longeva', async () =>
    list<SpecialProductSubscription>('special-product-subscription', {
      user_id: await getUserId(),
    }),
  );

/** Returns the new enrolment's id. */
export const postSpecialProductSubscription = (request: object) =>
  reporting('Erro ao enviar a inscrição em um tratamento', async () =>
    readReply<Numeric>((await DrugstoreApi.post('partner/special-product-subscription', request)).data),
  );
