/*
 * Tests the account button in a small navigator with two screens, using the app's own store. The
 * connection status is switched in that store, and the same button is pressed once offline and
 * once online.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { store } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import { HeaderRight } from './HeaderRight';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

const { Navigator, Screen } = createNativeStackNavigator();

// Without animation, the menu can be expected right after the press.
test('without a connection the menu button shows an alert and opens nothing', () => {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="First">{() => <HeaderRight />}</Screen>
          <Screen name="UserMenus">{() => <Text>Menu da conta</Text>}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Inside `act`, so that the header has rendered with the new status before it is pressed.
  act(() => void store.dispatch(AppActions.setNetworkStatus(false)));
  fireEvent.press(screen.getByLabelText('Menu'));
  expect(showAlert).toHaveBeenCalledWith(
    'Saluvia',
    'Ops! Aparentemente você está sem conexão com a internet.',
  );
  expect(screen.queryByText('Menu da conta')).toBeNull();

  // The second half shows that the button does work online; otherwise the missing menu above could
  // have any cause.
  act(() => void store.dispatch(AppActions.setNetworkStatus(true)));
  fireEvent.press(screen.getByLabelText('Menu'));
  expect(screen.getByText('Menu da conta')).toBeVisible();
});
