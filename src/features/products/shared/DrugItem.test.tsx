/*
 * Checks against the real store that the buy button of a list card follows the product's pharmacy
 * instead of the selected section. It loads a generic for the second of two sections, presses the
 * button and looks at the cart.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { fetchGenericEquivalents } from '../../../services/relatedProducts';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import { DrugItem } from './DrugItem';

jest.mock('../../../utils/useNavigation', () => ({ useNavigation: jest.fn() }));
localServices();

test('a product is bought at the pharmacy whose price the list shows, even if another one is selected now', async () => {
  const sections = [
    { id: 1, partner_id: 1 },
    { id: 2, partner_id: 2 },
  ];
  store.dispatch(CartActions.setSections(sections));
  const [generic] = await fetchGenericEquivalents(
    1008,
    { delivery: null, section: sections[1], user: {} },
    {},
  );
  render(
    <Provider store={store}>
      <DrugItem drugItem={generic} />
    </Provider>,
  );
  // Index 0, partner 1, is still selected before the press, so a cart at index 1 afterwards can't
  // come from the selection.
  expect(store.getState().cart.sectionIndex).toBe(0);
  fireEvent.press(screen.getByText('Adicionar'));
  // The product reaches the cart asynchronously, hence the wait.
  await until(() => store.getState().cart.cart.length === 1);
  expect(store.getState().cart).toMatchObject({ sectionIndexCart: 1, cart: [{ origin_vl: generic.preco }] });
});
