import { act, screen } from '@testing-library/react-native';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { Negotiation } from './Negotiation';

const services = localServices();

test('a delivery that the company pays is marked as free, and isn’t part of the total', async () => {
  await setItem('@Saluvia: user_id', '108');
  store.dispatch(UserActions.setUser({ st_company_delivery_fee: 1 }));
  const delivery_modes = [{ id: 1, dt_delivery: '2027-01-31', nu_value: 18.5 }];
  openScreen(Negotiation, { params: { purchaseId: 5102, isManipulate: true, delivery_modes } });
  expect(await screen.findByText('Isento')).toBeVisible();
  await act(() => services.current.settled());
  expect(screen.queryByText('Taxa de entrega')).toBeNull();
  // Products for R$ 30,90 and the service fee.
  expect(screen.getByText('R$ 32,40')).toBeVisible();
});
