import { localServices } from '../testing/localServices';
import { ratePrice } from './evaluations';

const services = localServices();
const place = { lat: -23.5, lng: -46.6 };
const evaluation = { dsBeneficio: 'Farmácia Alfa', tpHumor: 4, comentario: '', drug_id: 0 };
const refused = { st: 1, ms: 'Tente mais tarde' };

test.each([
  [[{ body: refused, times: 3 }], 4, true],
  [[{ body: refused }], 10, false],
  [[{ body: { st: -1, ms: '' } }], 10, false],
  // The service often accepts a rating without a message in `ms`.
  [[{ body: { st: 0 } }], 10, true],
  [[{ body: '<html>' }], 10, false],
])('replies %j: %d posts, taken: %s', async (faults, posts, isTaken) => {
  for (const fault of faults) {
    services.current.addFault({ service: 'api', path: 'usuario/avaliacaobeneficio', ...fault });
  }
  expect(await ratePrice(evaluation, place, () => true)).toBe(isTaken);
  expect(services.current.requests).toHaveLength(posts);
});

test('a refused rating isn’t sent again once the screen is closed', async () => {
  services.current.addFault({ service: 'api', path: 'usuario/avaliacaobeneficio', body: refused });
  await ratePrice(evaluation, place, () => services.current.requests.length < 2);
  expect(services.current.requests).toHaveLength(2);
});
