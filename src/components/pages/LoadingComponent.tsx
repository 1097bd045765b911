/*
 * Draws `LoadingScreen` with its defaults: the logo, and no message.
 */
import { LoadingScreen } from './LoadingScreen';

export function LoadingComponent() {
  return <LoadingScreen />;
}
