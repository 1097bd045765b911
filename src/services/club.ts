import type { ClubPartner } from '../types/club';
import type { Numeric } from '../types/values';
import { ClubApi } from './clients';
import { ErrorHandling } from './errorReport';
import { readList } from './replies';

/** Partners with club plans at a place; none when they can't be loaded. */
export async function getSaluclubProducts(
  uf: string | undefined,
  cityId: Numeric | undefined,
): Promise<ClubPartner[]> {
  const params = { uf, city_id: cityId };
  try {
    return readList((await ClubApi.get('/partner/list-config', { params })).data.data);
  } catch (error) {
    // Reported like the free treatments, whose lists the error service counts together.
    ErrorHandling('Erro em listar lista de categorias produtos especiais', error, error);
    return [];
  }
}
