import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../store';

const { Navigator, Screen } = createNativeStackNavigator();

/** Draws a screen above the first one of its stack, which shows "First"; `others` are empty pages. */
export const openScreen = (
  // biome-ignore lint/suspicious/noExplicitAny: each screen states its own parameters
  component: ComponentType<any>,
  { others = [], params }: { others?: string[]; params?: object } = {},
) =>
  render(
    <Provider store={store}>
      <NavigationContainer
        initialState={{ index: 1, routes: [{ name: 'First' }, { name: 'Opened', params }] }}
      >
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="First">{() => <Text>First</Text>}</Screen>
          <Screen name="Opened" component={component} />
          {others.map(name => (
            <Screen key={name} name={name}>
              {() => null}
            </Screen>
          ))}
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
