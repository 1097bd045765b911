import type { FeatureNews } from '../types/home';
import { MainApi } from './clients';
import { reportError } from './errorReport';
import { readList } from './replies';

/** The announcements listed under a path of the oldest service; none when they can't be loaded. */
export async function fetchFeatureNews(path: string): Promise<FeatureNews[]> {
  try {
    return readList((await MainApi.get(path)).data?.dd);
  } catch (error) {
    reportError('Erro ao fazer requisição para abrir news', error);
    return [];
  }
}
