/*
 * Checks that notices about pets left without a plan appear on the screen of signed plans, and
 * that a closed one stays closed. The notices are written with noteExchange before the screen
 * opens, so they reach it through what is stored.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { noteExchange } from '../petsWithoutPlan';
import { SaluClubSignedPlans } from './SaluClubSignedPlans';

localServices();

/**
 * The pet's name is the first child of the notice's text, and the fixed sentence is the second.
 */
const notices = () => screen.queryAllByText(/está sem plano/).map(({ props }) => props.children[0]);
const open = async () => {
  openScreen(SaluClubSignedPlans);
  await screen.findByText('Seus Planos');
};

test('a pet without a plan is named until its notice is closed', async () => {
  await AsyncStorage.clear();
  store.dispatch({ type: 'user/SET_USER', payload: { user: { id: 101 } } });
  await noteExchange(1, 'Rex');
  await noteExchange(2, 'Bidu');
  await open();
  expect(notices()).toEqual(['Rex', 'Bidu']);

  fireEvent.press(screen.getAllByLabelText('Fechar')[0]);
  await waitFor(() => expect(notices()).toEqual(['Bidu']));
  // Opening the screen anew proves that the closing was stored and not just kept in the mounted
  // component.
  screen.unmount();
  await open();
  expect(notices()).toEqual(['Bidu']);
});
