import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { accessToken } from '../../../../sandbox/credentials';
import { setItem } from '../../../platform/keyValueStore';
import { fetchClubPlans, fetchSignature } from '../../../services/club';
import { getUserDataFromServer, logout } from '../../../services/userData';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import { giveUpSignature } from '../terms/changePlan';
import { usePartnerPage } from './usePartnerPage';

jest.mock('../../../platform/alert');
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));
const services = localServices();

test('who signs out while their plan is exchanged still gets the new one', async () => {
  const token = accessToken({ id: 101 });
  await setItem('@Saluvia: access_token', token);
  await getUserDataFromServer();
  const portability = await fetchSignature(701);
  const [plan] = await fetchClubPlans(1, { uf: 'SP' });
  const { result } = renderHook(
    () =>
      usePartnerPage({
        item: { id: 1, partnerName: 'Petvira' },
        portability,
        postCancelSignature: () => giveUpSignature(101, 701, ''),
      } as never),
    { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> },
  );
  act(() => result.current.onPressItem(plan));
  services.current.addFault({
    service: 'saluclube',
    path: 'order/cancelation',
    late: true,
    delayMs: 300,
    body: {},
  });
  act(() => void result.current.onConfirmPortability());
  const sent = (path: string) => services.current.requests.filter(request => request.path === path);
  await until(() => sent('/order/cancelation').length);
  await act(logout);
  await until(() => sent('/order').length);
  expect(sent('/order')[0]).toMatchObject({
    authorization: token,
    body: { user_id: 101, product_id: plan.id },
  });
});
