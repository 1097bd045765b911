/*
 * Runs useLeaflet against local test services and checks two results together: whether a leaflet
 * is available, and how many alerts were shown.
 */
import { renderHook } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { ProductDetail } from '../../../types/catalogue';
import { useLeaflet } from './useLeaflet';

jest.mock('../../../platform/alert');

const services = localServices();

test.each([
  ['is shown', undefined, true, 0],
  ['that can’t be read shows an alert', { success: true, data: 'Bula' }, false, 1],
  ['that is missing shows no alert', { success: true, data: [] }, false, 0],
])('a leaflet %s', async (_what, body, isShown, alerts) => {
  // The first row has no body, so the local service's normal answer is used; the others replace it
  // for product 1001.
  if (body) services.current.addFault({ service: 'apiv3', path: 'medicine/bula/1001', body });
  const { result } = renderHook(() => useLeaflet({ id: 1001, nm: 'Dorfim' } as ProductDetail));
  await until(() => !result.current.loading);
  expect(Boolean(result.current.leaflet?.length)).toBe(isShown);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  // Resets the call count, so that an alert from one row isn't counted in the next.
  jest.mocked(showAlert).mockClear();
});
