import type { FeatureNews } from '../types/home';
import { MainApi } from './clients';
import { reportError } from './errorReport';
import { readList, withLists } from './replies';

export const readNews = (list: unknown) => readList<FeatureNews>(list).map(news => withLists(news, 'steps'));

/** The announcements that the oldest service lists under `path`; an empty list if they can't be loaded. */
export async function fetchFeatureNews(path: string): Promise<FeatureNews[]> {
  try {
    return readNews((await MainApi.get(path)).data?.dd);
  } catch (error) {
    reportError('Erro ao fazer requisição para abrir news', error);
    return [];
  }
}
