/*
 * Sends two kinds of messages from users: a product they couldn't find, and a pharmacy's wish to
 * sell here. Both return the body of the reply, and a `success` of false doesn't throw, so callers
 * have to look at it.
 */
import { getItem } from '../platform/keyValueStore';
import { ApiV2, reading } from './clients';
import { getUserId } from './userData';

/**
 * The position is only an extra to the report: if it is missing or unreadable, 0,0 is sent instead
 * of failing.
 */
async function lastPosition(): Promise<{ lat: number; lng: number }> {
  try {
    const { latitude, longitude } = JSON.parse((await getItem('last_location')) ?? '{}');
    return { lat: latitude ?? 0, lng: longitude ?? 0 };
  } catch {
    return { lat: 0, lng: 0 };
  }
}

/** Reports a product that the user didn't find. `storeId` is the searched pharmacy's, if there is one. */
export async function reportMissingProduct(
  ds_product: string,
  storeId?: string | null,
): Promise<{ success?: boolean }> {
  const user_id = await getUserId();
  // An `undefined` store id drops out of the JSON body, while `null` is sent as `null`.
  const body = { user_id, ds_product, ...(await lastPosition()), store_id: storeId };
  return (await ApiV2.post('/users/product-not-found', body, reading)).data;
}

/** A pharmacy that wants to sell here. */
export type SupplierLead = { name: string; email: string; phone: string; state: string; city: string };

export async function sendSupplierLead({
  name,
  email,
  phone,
  state,
  city,
}: SupplierLead): Promise<{ success?: boolean }> {
  // The one name given serves as both the company's and the contact's.
  const lead = {
    email_from: 'Aplicativo Saluvia',
    user_id: await getUserId(),
    company_name: name,
    email,
    name,
    state,
    city,
    phone,
  };
  return (await ApiV2.post('users/supplier-lead', lead, reading)).data;
}
