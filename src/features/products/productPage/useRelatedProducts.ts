import { useEffect, useEffectEvent, useState } from 'react';
import { reportError } from '../../../services/errorReport';
import {
  fetchGenericEquivalents,
  fetchRelatedProducts,
  type Relation,
} from '../../../services/relatedProducts';
import { useAppSelector } from '../../../store';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';

export type Kind = 'generics' | Relation;

/** Other products that belong to the one shown; nothing while they load, an empty list when that fails. */
export function useRelatedProducts(kind: Kind, medicine: ProductDetail, forSale: boolean) {
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const user = useAppSelector(state => state.user);
  const [products, setProducts] = useState<(ProductSummary | ProductDetail)[]>();

  const fetchProducts = () => {
    const { id, partner_id = 0 } = medicine;
    return kind === 'generics'
      ? fetchGenericEquivalents(id, { delivery, section, user }, { partner_id, products_limit: 10 })
      : fetchRelatedProducts(kind, id, forSale ? partner_id : 0, delivery?.uf);
  };
  const load = useEffectEvent(async () => {
    try {
      setProducts(await fetchProducts());
    } catch (cause) {
      reportError(
        kind === 'generics' ? (cause as Error).name : 'Erro ao carregar produtos semelhantes',
        cause,
      );
      setProducts([]);
    }
  });
  useEffect(() => {
    load();
  }, []);
  return products;
}
