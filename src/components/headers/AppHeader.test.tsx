/*
 * Checks the header inside real navigators: its arrow, what stands in its centre, the marker of
 * test builds, and how it treats the status bar. Most tests call `open`, which starts on the
 * second of two screens so that there is one to go back to. The status bar tests look at the last
 * style set, because several headers may set it in turn.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Platform, StatusBar, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ScreenStackItem as NativeScreen } from 'react-native-screens';
import { settings } from '../../utils/settings';
import { AppHeader } from './AppHeader';

const { Navigator, Screen } = createNativeStackNavigator();

/** The header on a screen that was opened from another one with a white header. */
const open = (props: ComponentProps<typeof AppHeader>) =>
  render(
    <NavigationContainer
      initialState={{ index: 1, routes: [{ name: 'First' }, { name: 'Second' }] }}
      onUnhandledAction={() => undefined}
    >
      <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Screen name="First">
          {() => (
            <>
              <AppHeader />
              <Text>Primeira tela</Text>
            </>
          )}
        </Screen>
        <Screen name="Second">{() => <AppHeader {...props} />}</Screen>
      </Navigator>
    </NavigationContainer>,
  );

test('the arrow goes back, or only runs the given function', () => {
  const leftFunc = jest.fn();
  open({ back: true, leftFunc });
  fireEvent.press(screen.getByLabelText('Voltar'));
  expect(leftFunc).toHaveBeenCalledTimes(1);
  // The first screen's text is missing, so the function ran in place of going back, not before it.
  expect(screen.queryByText('Primeira tela')).toBeNull();
  screen.unmount();

  // With `null` the arrow falls back to the navigator's `goBack`.
  open({ back: true, leftFunc: null });
  fireEvent.press(screen.getByLabelText('Voltar'));
  expect(screen.getByText('Primeira tela')).toBeVisible();
});

const Own = () => <Text>Centro</Text>;

test('an own centre wins over the title, and the title over the logo', () => {
  open({ CustomCenter: Own, customText: 'Carteira' });
  expect(screen.getByText('Centro')).toBeVisible();
  expect(screen.queryByText('Carteira')).toBeNull();
  screen.unmount();
  open({ customText: 'Carteira' });
  expect(screen.getByText('Carteira')).toBeVisible();
  expect(screen.queryByLabelText('Saluvia')).toBeNull();
  screen.unmount();
  // An empty title counts as none, so the logo appears instead of a blank header.
  open({ customText: '' });
  expect(screen.getByLabelText('Saluvia')).toBeVisible();
});

// Only the exact text "true" hides the marker; other capitals or an empty value let it show.
test.each([
  ['true', false],
  ['TRUE', true],
  ['', true],
])('with PRODUCTION %j the marker of test builds shows: %s', (value, shows) => {
  const before = settings.PRODUCTION;
  // The header reads the setting while it renders, so the value must be in place before `open`.
  // The object is shared, hence the old value is put back at the end.
  settings.PRODUCTION = value;
  open({});
  expect(screen.queryAllByText('Stage!').length > 0).toBe(shows);
  settings.PRODUCTION = before;
});

test('the status bar follows the header of the screen in view', () => {
  const style = jest.spyOn(StatusBar, 'setBarStyle');
  open({ back: true, color: '#002984' });
  expect(style.mock.lastCall?.[0]).toBe('light-content');
  fireEvent.press(screen.getByLabelText('Voltar'));
  // Going back brings the focus to the first screen, whose header has no colour and therefore asks
  // for dark text.
  expect(style.mock.lastCall?.[0]).toBe('dark-content');
});

test('once a window with a white header has closed, the status bar suits the coloured header below again', () => {
  const style = jest.spyOn(StatusBar, 'setBarStyle');
  // Both headers belong to one focused screen, so closing the window causes no change of focus.
  // The style returns only because `useStatusBar` runs the next entry of its list when the last
  // one leaves.
  const draw = (isOpen: boolean) => (
    <NavigationContainer>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="First">
          {() => (
            <>
              <AppHeader color="#002984" />
              {isOpen && <AppHeader modal />}
            </>
          )}
        </Screen>
      </Navigator>
    </NavigationContainer>
  );
  render(draw(true));
  expect(style.mock.lastCall?.[0]).toBe('dark-content');
  screen.rerender(draw(false));
  expect(style.mock.lastCall?.[0]).toBe('light-content');
});

/**
 * A navigator within a navigator: the header sits in the inner screen, but the style has to reach
 * the outer one.
 */
const Inner = () => (
  <Navigator screenOptions={{ headerShown: false }}>
    <Screen name="Inner">{() => <AppHeader color="#002984" />}</Screen>
  </Navigator>
);

test('on an iPhone, the outermost screen gets the style of the status bar', () => {
  // On other platforms `useStatusBar` stops before it sets any screen options.
  const platform = jest.replaceProperty(Platform, 'OS', 'ios');
  render(
    <NavigationContainer>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Outer" component={Inner} />
      </Navigator>
    </NavigationContainer>,
  );
  const styles = screen.UNSAFE_getAllByType(NativeScreen).map(({ props }) => props.statusBarStyle);
  // The outer screen comes first in the tree. The inner one stays `undefined`, as the options go
  // to the outermost navigation only.
  expect(styles).toEqual(['light', undefined]);
  platform.restore();
});

// The header's own space is 10; outside a modal the status bar's 24 is added, which makes 34.
test.each([
  [false, 34],
  [true, 10],
])(
  'the header keeps clear of the status bar once its height is known, but not in a modal (%s), which lies below it',
  (modal, room) => {
    const header = (top: number) => (
      <SafeAreaInsetsContext.Provider value={{ top, right: 0, bottom: 0, left: 0 }}>
        <NavigationContainer>
          <Navigator screenOptions={{ headerShown: false }}>
            <Screen name="First">{() => <AppHeader customText="Carteira" modal={modal} />}</Screen>
          </Navigator>
        </NavigationContainer>
      </SafeAreaInsetsContext.Provider>
    );
    // The first render knows no height yet, and the second one brings it, so the header must
    // follow a later change.
    render(header(0));
    screen.rerender(header(24));
    // Climbs from the title to the box that carries the padding. The number of steps depends on
    // how `AppHeader` nests its views, so another layer there needs another step here.
    const box = screen.getByText('Carteira').parent?.parent?.parent?.parent;
    expect(StyleSheet.flatten(box?.props.style).paddingTop).toBe(room);
  },
);
