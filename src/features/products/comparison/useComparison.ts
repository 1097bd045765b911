import { getDrugstoresPrices } from '../../../services/competitorPrices';
import { useAppSelector } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';
import { useLoad } from '../../../utils/useLoad';

/** The prices of other pharmacies in the state of the delivery place; undefined while they are loading. */
export function useComparison(medicine: ProductDetail) {
  const uf = useAppSelector(state => state.persistedCart.delivery?.uf);
  return useLoad(async () => (await getDrugstoresPrices(medicine.ean, uf))?.data ?? []).value;
}
