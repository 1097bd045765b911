/*
 * Gathers the delivery place, cart section, user and search filters from the store and requests up
 * to 100 equivalents of the product. The loaded list and the buyer then go into `genericSaving`,
 * and its result is returned together with the loading state.
 */
import { useMemo } from 'react';
import { reportError } from '../../../services/errorReport';
import { fetchGenericEquivalents } from '../../../services/relatedProducts';
import { useAppSelector } from '../../../store';
import type { ProductSummary } from '../../../types/catalogue';
import type { GenericsParams } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { productId } from '../shared/productCardRules';
import { sectionFor } from '../shared/sectionOf';
import { useBuyer } from '../shared/useItemPrice';
import { genericSaving } from './genericSaving';

/**
 * One shared array, because a new `[]` on each render would make the `useMemo` below calculate
 * again every time.
 */
const none: ProductSummary[] = [];

/** The generics that can replace a product, and the saving with the cheapest one. */
export function useGenerics(reference: GenericsParams) {
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const section = useAppSelector(({ cart }) => sectionFor(cart, reference.partner_id));
  const user = useAppSelector(state => state.user);
  const { searchTerm, expressDelivery, selectedCorridor } = useAppSelector(state => state.promotionsSearch);
  const {
    value: products = none,
    isLoading,
    hasFailed,
    reload,
  } = useLoad(async () => {
    try {
      return await fetchGenericEquivalents(
        productId(reference),
        { delivery, section, user },
        {
          treatment: reference.newTreatment ? 1 : 0,
          products_limit: 100,
          search: searchTerm,
          st_delivery_express: expressDelivery,
          history_limit: 10,
          group_cat_id: selectedCorridor?.id ?? null,
        },
      );
    } catch (cause) {
      // Reports the failure and throws it again. Without the second step the loader would take the
      // request as successful, and the screen would show an empty list instead of the retry page.
      reportError((cause as Error).name, cause);
      throw cause;
    }
  });

  const buyer = useBuyer();
  const saving = useMemo(() => genericSaving(reference, products, buyer), [reference, products, buyer]);
  return { products, isLoading, hasFailed, reload, ...saving };
}
