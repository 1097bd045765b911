import type { AxiosResponse } from 'axios';
import { fetchPresentation } from '../../../services/products';
import { store } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';
import type { AppNavigation } from '../../../types/navigation';
import type { Flag, Numeric } from '../../../types/values';
import { isOn } from '../../../utils/amounts';

type Lookup = Partial<AxiosResponse<{ dd?: ProductDetail[] }>>;

/**
 * Loads a presentation for the product page, from the given partner or else from the one that serves the delivery place.
 * Never throws: if it fails, the result has no `data`.
 */
export async function getId(id: Numeric, _origin: string, partnerId?: Numeric | null): Promise<Lookup> {
  const { delivery } = store.getState().persistedCart;
  try {
    if (!delivery) throw new Error('No delivery place is chosen');
    return await fetchPresentation(id, partnerId, delivery);
  } catch (failure) {
    return failure as Lookup;
  }
}

type Product = {
  id: Numeric;
  partner_id?: Numeric | null;
  /** 0 for a product that can't be bought at the partner. */
  st_compra?: Flag;
  request_type_id?: number;
  navigation: Pick<AppNavigation, 'navigate'>;
};

/** Opens the product page and returns 1; returns 0 if the product can't be loaded. */
export async function navigateToDescription({
  id,
  partner_id,
  st_compra = 1,
  request_type_id = 1,
  navigation,
}: Product): Promise<0 | 1> {
  const partnerId = isOn(st_compra) ? partner_id : 0;
  const medicine = (await getId(id, 'HistoricSearch', partnerId)).data?.dd;
  if (!medicine?.length) return 0;
  navigation.navigate('Description', {
    medicine,
    fromProm: st_compra,
    partner_id: partnerId,
    request_type_id,
  });
  return 1;
}
