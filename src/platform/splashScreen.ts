import * as SplashScreen from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplash` is called. */
export function keepSplash() {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

/** Call in the layout effect of the first drawing, which is on the screen a frame later. */
export function hideSplash() {
  requestAnimationFrame(() => SplashScreen.hideAsync().catch(() => undefined));
}
