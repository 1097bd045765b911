import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';

/** Keeps the splash screen until the component with `useFirstDrawing` is drawn. */
export function keepSplash() {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

export function useFirstDrawing() {
  useEffect(() => {
    SplashScreen.hideAsync().catch(() => undefined);
  }, []);
}
