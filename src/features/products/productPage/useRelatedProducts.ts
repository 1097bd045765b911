import { reportError } from '../../../services/errorReport';
import {
  fetchGenericEquivalents,
  fetchRelatedProducts,
  type Relation,
} from '../../../services/relatedProducts';
import { useAppSelector } from '../../../store';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import { useLoad } from '../../../utils/useLoad';

export type Kind = 'generics' | Relation;

/** Products related to the shown one; undefined while they are loading, an empty list if that fails. */
export function useRelatedProducts(kind: Kind, medicine: ProductDetail, forSale: boolean) {
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const section = useAppSelector(({ cart }) => cart.sections[cart.sectionIndex]);
  const user = useAppSelector(state => state.user);
  const { value, hasFailed } = useLoad<(ProductSummary | ProductDetail)[]>(async () => {
    const { id, partner_id = 0 } = medicine;
    try {
      return await (kind === 'generics'
        ? fetchGenericEquivalents(id, { delivery, section, user }, { partner_id, products_limit: 10 })
        : fetchRelatedProducts(kind, id, forSale ? partner_id : 0, delivery?.uf));
    } catch (cause) {
      const name = kind === 'generics' ? (cause as Error).name : 'Erro ao carregar produtos semelhantes';
      reportError(name, cause);
      throw cause;
    }
  });
  return hasFailed ? [] : value;
}
