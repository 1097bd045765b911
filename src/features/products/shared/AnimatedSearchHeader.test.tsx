import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Animated, StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { AnimatedSearchHeader } from './AnimatedSearchHeader';

jest.mock('../../places/shared/ChooseLocation', () => ({ ChooseLocation: () => null }));

test.each([
  ['without a logo', 0, [62, 'white', 63, 'blue', 62, 'blue', 61, 'white']],
  ['with a logo', 1, [162, 'white', 163, 'blue', 62, 'blue', 61, 'white', 162, 'white']],
])('%s the status bar follows the scrolling late, and back later', (_, hasLogo, steps) => {
  act(() => void store.dispatch(UserActions.setUser({ st_show_logo_in_app: hasLogo })));
  const style = jest.spyOn(StatusBar, 'setBarStyle');
  const scrollOffset = new Animated.Value(0);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <AnimatedSearchHeader showLogo scrollOffset={scrollOffset} />
      </NavigationContainer>
    </Provider>,
  );
  const seen = steps.map(step => {
    if (typeof step === 'number') act(() => scrollOffset.setValue(step));
    return typeof step === 'number' ? step : style.mock.lastCall?.[0] === 'light-content' ? 'blue' : 'white';
  });
  expect(seen).toEqual(steps);
});
