/*
 * Calls route handlers directly, without starting a server. A request is built by hand, its route
 * is looked up with `findRoute`, and the handler's plain result is checked. One seeded state is
 * shared by all tests here and never seeded again, so stars and past searches written by one test
 * are still there for the next.
 */
import { accessToken } from './credentials';
import { findRoute } from './routes';
import { services } from './services';
import { seed } from './state';

const state = seed();

/**
 * The user comes only from the token, 101 by default. An unknown route gives undefined, and
 * `params` stays empty even for a path with placeholders.
 */
const ask = (service: string, method: string, path: string, body: object, user = 101, query = {}) => {
  const found = findRoute(services[service], method, path);
  const authorization = accessToken({ id: user });
  const origin = '';
  const request = { service, method, path, query, body, authorization, origin, params: {} };
  // biome-ignore lint/suspicious/noExplicitAny: each service has a reply of its own
  return found?.handler(state, request) as any;
};

/**
 * Three names at most are compared, so an expected list of one name also proves that nothing else
 * was found.
 */
const firstNames = (query: object) =>
  ask('/salu', 'POST', '/products-search', query)
    .products.slice(0, 3)
    .map(({ nome_medicamento }: { nome_medicamento: string }) => nome_medicamento);

test.each([
  [
    'a name by a part of it without its accent',
    { search: 'acido fol' },
    ['Ácido fólico', 'Ácido fólico', 'Ácido fólico'],
  ],
  [
    'an ingredient, cheapest product first',
    { search: 'dipirona', order_by: 1 },
    Array(3).fill('Dipirona monoidratada'),
  ],
  [
    'an ingredient, dearest product first',
    { search: 'dipirona', order_by: 2 },
    ['Dorvanil', 'Dipirona monoidratada', 'Dipirona monoidratada'],
  ],
  [
    'the products of an aisle',
    { group_cat_id: 11, order_by: 4 },
    ['Protetor solar FPS 50', 'Hidratante corporal sem perfume', 'Fralda geriátrica'],
  ],
  ['a product in its section', { partner_id: 2, search: 'ômega' }, ['Ômega 3']],
  ['nothing in another section', { partner_id: 1, search: 'ômega' }, []],
])('the search finds %s', (_, query, names) => {
  expect(firstNames(query)).toEqual(names);
});

test('a star belongs to the user of the token, whatever the body says', () => {
  // The token is that of user 101 while the body names 103; the star must land with 101.
  ask('/apiv2', 'POST', '/favorites', { user_id: 103, id_apresentacao: 1010, st_ativo: 1 });
  const favorites = (user: number) => ask('/apiv2', 'GET', '/favorites', {}, user).data.favorites;
  expect([favorites(101), favorites(103)]).toEqual([[expect.objectContaining({ ia: 1010 })], []]);
  const query = { id: '1010', pid: '1' };
  const stars = [101, 103].map(
    user =>
      ask('/api', 'GET', '/medicamento/listarapresentacoesmedicamentosidsaluvia', {}, user, query).dd[0]
        .st_favorito,
  );
  expect(stars).toEqual([1, 0]);
});
