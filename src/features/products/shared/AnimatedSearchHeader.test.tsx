/*
 * Moves the scroll position of a rendered header by hand and checks what follows from it: the
 * colour of the status bar, the visibility of the place and logo, and how far the header shifts.
 * `openHeader` supplies the store, the safe area and the navigation, and hands back the animated
 * value that the tests set.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { AnimatedSearchHeader } from './AnimatedSearchHeader';

jest.mock('../../places/shared/ChooseLocation', () => ({ ChooseLocation: () => null }));

/** Returns the scroll position that the header follows. */
function openHeader({ showLogo = false, statusBarHeight = 0 }) {
  const scrollOffset = new Animated.Value(0);
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext.Provider value={{ top: statusBarHeight, right: 0, bottom: 0, left: 0 }}>
        <NavigationContainer>
          <AnimatedSearchHeader showLogo={showLogo} scrollOffset={scrollOffset} />
        </NavigationContainer>
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
  return scrollOffset;
}

// No layout event is sent, so the header ends at its default of 62, or 162 with the logo. It turns
// blue above that end, at 63 or 163, and white only below 62. Hence 162 is white on the way down,
// though 62 is still blue on the way back.
test.each([
  ['without a logo', 0, [62, 'white', 63, 'blue', 62, 'blue', 61, 'white']],
  ['with a logo', 1, [162, 'white', 163, 'blue', 62, 'blue', 61, 'white', 162, 'white']],
])(
  '%s the status bar turns blue after the header has scrolled away, and white only once it is back',
  (_, hasLogo, steps) => {
    act(() => void store.dispatch(UserActions.setUser({ st_show_logo_in_app: hasLogo })));
    const style = jest.spyOn(StatusBar, 'setBarStyle');
    const scrollOffset = openHeader({ showLogo: true });
    // A number scrolls there and is kept as it is; a colour is replaced by the one last set, so
    // that both lists can be compared whole.
    const seen = steps.map(step => {
      if (typeof step === 'number') act(() => scrollOffset.setValue(step));
      return typeof step === 'number'
        ? step
        : style.mock.lastCall?.[0] === 'light-content'
          ? 'blue'
          : 'white';
    });
    expect(seen).toEqual(steps);
  },
);

test('the logo is there again as soon as scrolling back brings it into view', () => {
  act(() => void store.dispatch(UserActions.setUser({ st_show_logo_in_app: 1 })));
  const scrollOffset = openHeader({ showLogo: true });
  // The logo uses 162 for both directions, so 161 shows it again while the band is still blue.
  const seen = [0, 163, 161].map(offset => {
    act(() => scrollOffset.setValue(offset));
    // The outer animated view is the header itself; the second holds the place and the logo.
    const [, placeAndLogo] = screen.UNSAFE_getAllByType(Animated.View);
    return StyleSheet.flatten(placeAndLogo.props.style).visibility;
  });
  expect(seen).toEqual([undefined, 'hidden', undefined]);
});

test('after scrolling down, the search stays visible below the status bar', () => {
  const scrollOffset = openHeader({ statusBarHeight: 40 });
  const [header, place] = screen.UNSAFE_getAllByType(Animated.View);
  fireEvent(place, 'layout', { nativeEvent: { layout: { height: 110 } } });
  act(() => scrollOffset.setValue(1000));
  // `translateY` is an animated node, and turning it into JSON yields its current number. The
  // offset of 1000 is clamped to the end of the range.
  const [{ translateY }] = StyleSheet.flatten(header.props.style).transform;
  // The place's row is 110 high, 40 of them behind the status bar: only the other 70 scroll away.
  expect(JSON.parse(JSON.stringify(translateY))).toBe(-70);
});
