/*
 * Runs the hook against local services with a mocked position, and checks paging, filtering and
 * failures through the page shown and the queries sent.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import { usePartnerStores } from './usePartnerStores';

const services = localServices();

const mockPosition = jest.fn();
// Jest hoists this call above the imports, so `mockPosition` may be touched only when
// `geoLocation` is called, hence the arrow function around it.
jest.mock('../../../services/position', () => ({
  requestPosition: async () => 'authorized',
  geoLocation: () => mockPosition(),
}));

// Empties the shared request log and replaces a rejecting position left by an earlier test.
beforeEach(() => {
  services.current.requests.length = 0;
  mockPosition.mockResolvedValue({ lat: -23.55, lng: -46.65 });
});

const open = async (clientId: string) => {
  await setItem('@Saluvia: user_ic', clientId);
  const { result } = renderHook(usePartnerStores);
  // The hook starts with "noPosition", so any other value means that the first load has ended.
  await until(() => result.current.page !== 'noPosition');
  return result;
};
const queries = () => services.current.requests.map(({ query }) => query);

test('loads that overlap append no page twice, and a later failure hides no store', async () => {
  const result = await open('0');
  expect(result.current.title).toBe('Farmácias');
  expect(result.current.page).toHaveLength(5);
  services.current.addFault({
    service: 'api',
    path: 'beneficio/lojas-parceiras',
    body: {
      dd: [
        { id: 9, nm: 'Drogaria', distmt: '900' },
        { id: 10, nm: 'Sem distância', distmt: '' },
      ],
    },
    times: 2,
  });
  // Both loads start from the same known stores and ask for page 2, so the later result replaces
  // the earlier. The five stores gain only number 9, as number 10 has no distance: six in all.
  await act(async () => {
    await Promise.all([result.current.load(), result.current.load()]);
  });
  expect(queries().map(({ pg, free }) => [pg, free])).toEqual([
    ['1', '1'],
    ['2', '1'],
    ['2', '1'],
  ]);
  mockPosition.mockRejectedValue(new Error('Off'));
  await act(async () => result.current.load());
  expect(result.current.page).toHaveLength(6);
});

test('a company’s employees see its collection points, or an error page if the service fails', async () => {
  services.current.addFault({ service: 'api', path: 'beneficio/lojas-parceiras', times: 1 });
  const result = await open('10');
  expect(result.current).toMatchObject({ title: 'Pontos de Coleta', page: 'failed' });
  expect(queries()[0]).not.toHaveProperty('free');
});
