import type { FeatureNews } from '../types/home';
import { MainApi } from './clients';
import { ErrorHandling } from './errorReport';
import { readList } from './replies';

/** The announcements listed under a path of the oldest service; none when they can't be loaded. */
export async function fetchFeatureNews(path: string): Promise<FeatureNews[]> {
  try {
    return readList((await MainApi.get(path)).data?.dd);
  } catch (error) {
    ErrorHandling('Erro ao fazer requisição para abrir news', error, error);
    return [];
  }
}
