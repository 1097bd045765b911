import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { findAccount } from '../../../../sandbox/state';
import { login } from '../../../services/signIn';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import type { ScreenProps } from '../../../types/navigation';
import { MyProfile } from './MyProfile';

const services = localServices();
const { Navigator, Screen } = createNativeStackNavigator();

/** In a stack that has what the onboarding has for an account without a company. */
const open = () =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="MyProfile">
            {props => <MyProfile {...(props as unknown as ScreenProps<'MyProfile'>)} />}
          </Screen>
          <Screen name="SelectCompany">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );

beforeEach(async () => {
  await AsyncStorage.clear();
  await login('publico@saluvia.test', digest(seedPassword));
});

test('a record that could not be loaded can neither be edited nor saved, but signing out works', async () => {
  services.current.addFault({ service: 'api', path: 'usuario/getuser', times: 1 });
  open();
  const retry = await screen.findByText('Tentar de novo');
  expect(screen.queryByText('Salvar')).toBeNull();
  expect(screen.queryByText('Alterar senha')).toBeNull();
  expect(screen.getByText('Sair do aplicativo')).toBeVisible();

  fireEvent.press(retry);
  expect(await screen.findByDisplayValue('Marina Campos Rocha')).toBeVisible();
  expect(screen.getByDisplayValue('728.461.935-09')).toBeEnabled();
});

test('without a CPF the company is still to be chosen', async () => {
  const account = findAccount(services.current.state, 104);
  if (account) account.record.cp = '';
  open();
  expect(await screen.findByText('Continuar')).toBeVisible();
  expect(screen.queryByText('Salvar')).toBeNull();
});
