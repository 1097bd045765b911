import { render, screen } from '@testing-library/react-native';
import { accessToken } from '../../sandbox/credentials';
import { App } from '../App';
import { Home } from '../features/home/Home';
import { setItem } from '../platform/keyValueStore';
import { store } from '../store';
import { Creators as DeliveryActions } from '../store/persistedCart';

const place = {
  address_id: 3001,
  address: 'Rua Augusta, 1508',
  lat: -23.5535,
  lng: -46.6546,
  uf: 'SP',
  pid: 1,
};

/** The first screens also wait until much of the code has loaded, which takes long on a busy machine. */
export const SLOW_MS = 45_000;

/** Draws the whole application for a user who has chosen where to deliver; returns the home's navigation. */
export async function openHome(id: number) {
  await setItem('@Saluvia: access_token', accessToken({ id }));
  await setItem('@Saluvia: user_id', String(id));
  store.dispatch(DeliveryActions.setDelivery(place));
  render(<App />);
  await screen.findByText('Minha Carteira', {}, { timeout: SLOW_MS });
  return screen.UNSAFE_getByType(Home).props.navigation;
}
