import * as Location from 'expo-location';
import { Platform } from 'react-native';
import type { Position } from '../types/user';

/** On Android, has the user switch the phone's position service on; fails when they refuse. */
export const switchPositionOn = () => Location.enableNetworkProviderAsync();

/**
 * The current position, or one read up to `maxAgeMs` ago; fails when there is none within `timeoutMs`. Never asks the
 * user: it also runs at each return to the application, and a question would cause the next return.
 */
export async function readPosition(timeoutMs: number, maxAgeMs: number): Promise<Position> {
  const accuracy = Platform.OS === 'ios' ? Location.Accuracy.High : Location.Accuracy.Balanced;
  const recent = await Location.getLastKnownPositionAsync({ maxAge: maxAgeMs });
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Tempo esgotado ao pegar localização')), timeoutMs);
  });
  try {
    const { coords } =
      recent ??
      (await Promise.race([
        Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }),
        tooLate,
      ]));
    return { lat: coords.latitude, lng: coords.longitude };
  } finally {
    clearTimeout(timer);
  }
}
