import type { Position } from '../types/user';

/** A browser finds the position without any service to switch on. */
export const switchPositionOn = async () => {};

export function readPosition(timeoutMs: number, maxAgeMs: number): Promise<Position> {
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ lat: coords.latitude, lng: coords.longitude }),
      reject,
      { timeout: timeoutMs, maximumAge: maxAgeMs },
    ),
  );
}
