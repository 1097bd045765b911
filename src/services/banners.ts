/*
 * Asks the service for the stored user's banners at the given partners. Without a user id nothing
 * is requested; a failed request or a reply without banners gives the caller's fallback.
 */
import { getItem } from '../platform/keyValueStore';
import type { Banner } from '../types/home';
import type { Numeric } from '../types/values';
import { getLatestAppVersion } from '../utils/dates';
import { ApiV2 } from './clients';
import { reportError } from './errorReport';
import { readList } from './replies';
import { getUserId } from './userData';

/** The user's banners at these partners; `fallback` if they can't be loaded. */
export async function getBanners(partnerIds: Numeric[], fallback: Banner[] = []): Promise<Banner[]> {
  const [user_id, clientId, st_dependent] = await Promise.all([
    getUserId(),
    getItem('@Saluvia: user_ic'),
    getItem('@Saluvia: user_st_dependent'),
  ]);
  if (!user_id) return fallback;
  // A missing company id, 0 or a text that isn't a number all give false, since `parseInt` returns
  // 0 or NaN.
  const isOfCompany = Boolean(Number.parseInt(clientId ?? '0', 10));
  const params = {
    user_id,
    partner_id: partnerIds.join(','),
    version: isOfCompany ? getLatestAppVersion() : 0,
    // The service expects the text "null" for a missing value.
    st_dependent: st_dependent ?? 'null',
  };
  try {
    const { data } = await ApiV2.get('partner-v2/user-banners', { params });
    // An empty list is truthy, so it isn't replaced by the fallback.
    return data.success && data.data.banners ? readList(data.data.banners) : fallback;
  } catch (error) {
    reportError('Error no get dos banners', error);
    return fallback;
  }
}
