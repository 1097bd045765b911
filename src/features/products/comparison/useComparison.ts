import { useEffect, useEffectEvent, useState } from 'react';
import { type CompetitorPrice, getDrugstoresPrices } from '../../../services/competitorPrices';
import { useAppSelector } from '../../../store';
import type { ProductDetail } from '../../../types/catalogue';

/** What other pharmacies charge for a product in the state of the delivery place; nothing while they load. */
export function useComparison(medicine: ProductDetail) {
  const uf = useAppSelector(state => state.persistedCart.delivery?.uf);
  const [competitors, setCompetitors] = useState<CompetitorPrice[]>();
  const load = useEffectEvent(async () => {
    const data = (await getDrugstoresPrices(medicine.ean, uf))?.data;
    setCompetitors(Array.isArray(data) ? data : []);
  });
  useEffect(() => {
    load();
  }, []);
  return competitors;
}
