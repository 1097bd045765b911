import { clubPartners } from '../data/treatments';
import type { Route } from '../routes';

/** Club plans. */
export const saluclube: Route[] = [
  [
    'GET',
    '/partner/list-config',
    (_, { query }) => ({
      data: clubPartners.filter(({ uf }) => uf.includes(query.uf)).map(({ uf: _, ...partner }) => partner),
    }),
  ],
];
