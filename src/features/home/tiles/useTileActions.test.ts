/*
 * Presses tiles by id through the hook and checks the outcome: the navigation calls, the filters
 * left in the store, or an alert. Navigation, alerts, sharing and outside addresses are mocks; the
 * store is real and keeps its state from one test to the next, apart from the connection and the
 * user, which are set again before each test.
 */
import { renderHook } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { openAddress } from '../../../platform/openAddress';
import { share } from '../../../platform/share';
import { store } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import { Creators as UserActions } from '../../../store/user';
import type { Section } from '../../../types/delivery';
import { useTileActions } from './useTileActions';

/**
 * The name has to begin with "mock": Jest moves `jest.mock` calls to the top and lets their
 * factories refer only to outside variables named like this.
 */
const mockNavigation = { navigate: jest.fn() };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../../../platform/alert');
jest.mock('../../../platform/openAddress');
jest.mock('../../../platform/share');

const { navigate } = mockNavigation;
/**
 * Renders the hook anew for each press and returns the promise of the tap, so awaiting it also
 * waits for the action.
 */
const press = (id: string, url?: string) =>
  renderHook(() => useTileActions()).result.current.navigateToScreen({ id, url });
const list = ['Search', { screen: 'UserMyDrugsItems' }];
const noConnection = ['Saluvia', 'Ops! Aparantemente você está sem conexão com a internet'];

beforeEach(() => {
  jest.clearAllMocks();
  // The last test switches the connection off; without one, a tile other than the one for sharing
  // only shows the alert.
  store.dispatch(AppActions.setNetworkStatus(true));
  store.dispatch(UserActions.setUser({ id: 101, ic: 10, uf: 'SP' }));
});

test.each([
  ['consultation', ['EspecialityChoose']],
  ['saluclub', ['SaluClubMain']],
  ['request', ['Orders', { screen: 'UserMyPurchases' }]],
  ['more_health', ['Feeds', { url: expect.stringMatching(/^http.*\?app=true$/) }]],
  ['purchase', list],
  ['sponsor_7_Alfa', list],
  ['open-category_2', list],
  ['open-section_2', list],
])('%s opens its screen', async (id, screen) => {
  await press(id);
  // Exactly one navigation is expected, with exactly these arguments.
  expect(navigate.mock.calls).toEqual([screen]);
});

test('tiles of an aisle, a section and a sponsor set the filters of the product list', async () => {
  store.dispatch(SearchActions.setCategories({ 2: 'Coração' }));
  // The section with id 2 is at position 1, which is the index expected below.
  store.dispatch(CartActions.setSections([{ id: 1 }, { id: 2 }] as Section[]));
  await press('open-category_2');
  await press('open-section_2');
  expect(store.getState().promotionsSearch.selectedCorridor).toEqual({
    id: '2',
    no_category_group: 'Coração',
  });
  expect(store.getState().cart.sectionIndex).toBe(1);
  // Pressed last, because opening the list from an aisle or a section clears the sponsor again.
  await press('sponsor_7_Alfa');
  expect(store.getState().cart.sponsor).toEqual({ id: '7', name: 'Alfa' });
});

test('compounded medicines open only where they can be delivered', async () => {
  // No delivery place is chosen here, so `openCompounded` decides from the cart's list without a
  // request. That list is still empty.
  await press('compounded_medication');
  expect(navigate).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledWith('Atenção', expect.stringContaining('Medicamentos Manipulados'));
  // One delivery type is enough, since only the length of the list counts.
  store.dispatch(CartActions.setCompoundedDeliveryTypeItems([{ id: 1 }]));
  await press('compounded_medication');
  expect(navigate).toHaveBeenCalledWith('CompoundedMedication');
});

test('the user’s id is filled into addresses that open inside and outside the application', async () => {
  await press('url', 'https://saluvia.test/?u=[user_id]');
  await press('url_link', 'whatsapp://send?text=[user_id]');
  expect(navigate).toHaveBeenCalledWith('Feeds', { url: 'https://saluvia.test/?u=101' });
  expect(openAddress).toHaveBeenCalledWith('whatsapp://send?text=101');
});

test('without a connection only sharing works; other tiles, and unknown ones, show the connection alert', async () => {
  // Pressed while still connected, so this alert comes from the unknown id and not from the
  // connection.
  await press('from-the-future');
  store.dispatch(AppActions.setNetworkStatus(false));
  await press('exam');
  await press('invite_friend');
  // One alert for the unknown tile and one for "exam"; sharing adds none.
  expect(jest.mocked(showAlert).mock.calls).toEqual([noConnection, noConnection]);
  expect(navigate).not.toHaveBeenCalled();
  expect(share).toHaveBeenCalledTimes(1);
});
