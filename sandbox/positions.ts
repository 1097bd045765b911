import { streets } from './data/places';

export type Position = { lat: number; lng: number };

const kilometresPerDegree = 111;

/** Distance in kilometres, exact enough within a city. */
export const distance = (a: Position, b: Position) =>
  Math.hypot(a.lat - b.lat, (a.lng - b.lng) * Math.cos((a.lat * Math.PI) / 180)) * kilometresPerDegree;

export const nearest = <Place extends Position>(places: Place[], position: Position) =>
  [...places].sort((a, b) => distance(a, position) - distance(b, position));

export const positionOf = ({ lat, lng }: Record<string, unknown>): Position => ({
  lat: Number(lat) || 0,
  lng: Number(lng) || 0,
});

/** Returns the city at a position; `undefined` if no known street is within 50 km. */
export function cityNear(query: Record<string, unknown>): string | undefined {
  const position = positionOf(query);
  const [street] = nearest(streets, position);
  return distance(street, position) < 50 ? street.city : undefined;
}
