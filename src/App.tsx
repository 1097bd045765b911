/*
 * Sets up the app around its routes. Loading the module already runs the preparations that must
 * come before the first drawing; `App` then waits for the first fonts and the stored state before
 * it draws `Frame`. `Frame` owns the navigation container and listens to it: any change of its
 * state renews the back steps, while only a change of route name renews the title and is tracked.
 * Headers send their colour through the store to the band behind the iOS status bar.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type Theme,
} from '@react-navigation/native';
import { lazy, useEffect, useRef } from 'react';
import { Dimensions, Platform, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { HeaderParts } from './components/headers/headerParts';
import { appTheme } from './components/theme/appTheme';
import { loadLaterFonts, useFirstFonts } from './components/theme/loadFonts';
import { HeaderRight } from './features/account/shared/HeaderRight';
import { followNavigation } from './platform/backButton';
import { doubleTapRule } from './platform/doubleTaps';
import { KeyboardProvider } from './platform/keyboard';
import { followScreenTitle } from './platform/screenTitle';
import { keepSplash, useFirstDrawing } from './platform/splashScreen';
import { noteTouch } from './platform/windows';
import { GlobalSheets } from './routes/GlobalSheets';
import { expectSignedIn } from './routes/loadSignedInStack';
import { Routes } from './routes/Routes';
import { stepsBack } from './routes/stepsBack';
import { tracker } from './services/tracking';
import { persistor, store, useAppSelector } from './store';
import { Creators as AppActions } from './store/app';
import type { RouteParams } from './types/navigation';
import { installFormatMoney } from './utils/formatMoney';

// This call and the two after it run while the module loads, ahead of any component's first
// drawing.
installFormatMoney();
// Nothing awaits this early start, so a failure is dropped here; otherwise it would surface as an
// unhandled rejection.
expectSignedIn().catch(() => undefined);
keepSplash();

const theme: Theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: appTheme.white } };

/** On Android the headers reach under the status bar themselves. */
const clearOfBars = Platform.select({ ios: undefined, default: ['bottom', 'left', 'right'] as const });

/** Browsers measure the window later: without these first values nothing would be drawn until then. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The band behind the iOS status bar, in the colour of the header in view. */
function StatusBar() {
  const backgroundColor = useAppSelector(state => state.app.statusBarColor);
  // The band takes no room in the layout, and as the first sibling it lies beneath the screens. It
  // may therefore be taller than the status bar: the screens cover the rest.
  return Platform.OS === 'ios' ? <View style={[styles.band, { backgroundColor }]} /> : null;
}

/** Shows every shared component, at /components of a development build; release builds don't hold it. */
const ComponentPage =
  __DEV__ && Platform.OS === 'web' && window.location.pathname.startsWith('/components')
    ? lazy(() => import('./componentPage/ComponentPage'))
    : undefined;

/**
 * Made once, outside the components, so that `HeaderParts` gets the same object whenever `App`
 * draws again.
 */
const headerParts = {
  AccountMenu: HeaderRight,
  // Dispatches on the store itself, because this object is made outside any component, where hooks
  // can't be used.
  onColor: (color: string) => store.dispatch(AppActions.setStatusBarColor(color)),
};

export function App() {
  // Returning early is possible because no other hook follows in this component; one added below
  // this line would break React's order of hooks.
  if (!useFirstFonts()) return null;
  // `PersistGate` holds its children back until the saved state is restored, so the selectors and
  // effects below it don't start from the reducers' defaults.
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <HeaderParts value={headerParts}>{ComponentPage ? <ComponentPage /> : <Frame />}</HeaderParts>
      </PersistGate>
    </Provider>
  );
}

function Frame() {
  const navigation = useRef<NavigationContainerRef<RouteParams>>(null);
  // The name that was last handled. It is a ref because changing it needn't draw anything.
  const lastRoute = useRef<string>(undefined);

  useFirstDrawing();
  useEffect(() => {
    loadLaterFonts().catch(() => undefined);
  }, []);

  // Counts the steps back from the navigation state of the moment. The second function reads the
  // ref only when it is called, so it acts on the container as it is then.
  const followHistory = () =>
    followNavigation(stepsBack(navigation.current?.getRootState()), () => navigation.current?.goBack());

  // The first route is remembered but not tracked, so tracking begins with the first move away
  // from it.
  const onReady = () => {
    lastRoute.current = navigation.current?.getCurrentRoute()?.name;
    followHistory();
    followScreenTitle();
  };
  const onStateChange = () => {
    // Comes before the check of the name, because the history can grow while the name stays, as
    // when a screen opens another one of the same route.
    followHistory();
    const route = navigation.current?.getCurrentRoute()?.name;
    // Changed parameters also arrive here as a new state. Going from Search to Cart is tracked
    // once, as Cart; new parameters for Cart are not, nor is a second Cart on top of the first.
    if (!route || route === lastRoute.current) return;
    lastRoute.current = route;
    followScreenTitle();
    tracker(route, {}, {}, 'screen');
  };

  return (
    <SafeAreaProvider initialMetrics={firstMetrics} {...doubleTapRule} onTouchStart={noteTouch}>
      <KeyboardProvider>
        <StatusBar />
        <SafeAreaView style={styles.screen} edges={clearOfBars}>
          <NavigationContainer
            ref={navigation}
            theme={theme}
            documentTitle={{ enabled: false }}
            // If neither the calling screen's stack nor the outer ones have a route, it is looked for in the tabs'
            // stacks, too.
            navigationInChildEnabled
            // Some links name routes that don't exist: they change nothing.
            onUnhandledAction={() => undefined}
            onReady={onReady}
            onStateChange={onStateChange}
          >
            <Routes />
          </NavigationContainer>
        </SafeAreaView>
        <GlobalSheets />
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: { position: 'absolute', top: 0, left: 0, width: '100%', height: 100 },
});
