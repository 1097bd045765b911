import type { SpecialProduct, SpecialProductCategory } from '../types/treatments';
import type { Numeric } from '../types/values';
import { DrugstoreApi } from './clients';
import { ErrorHandling } from './errorReport';
import { readList } from './replies';

/** Fields of medicine with free treatments; none when they can't be loaded. */
export async function getSpecialProductCategories(): Promise<SpecialProductCategory[]> {
  try {
    return readList((await DrugstoreApi.get('partner/special-product-categories')).data.data.data);
  } catch (error) {
    ErrorHandling('Erro em listar lista de categorias produtos especiais', error, error);
    return [];
  }
}

export async function getSpecialProductsByCategory(categoryId: Numeric): Promise<SpecialProduct[]> {
  const params = { category_id: categoryId };
  try {
    return readList((await DrugstoreApi.get('partner/special-products', { params })).data.data.data);
  } catch (error) {
    ErrorHandling('Erro em listar lista de produtos especiais', error, error);
    return [];
  }
}
