/*
 * Computes great-circle distances with the haversine formula, treating the Earth as a sphere.
 */
import type { Numeric } from '../types/values';

type Point = { lat?: Numeric | null; lng?: Numeric | null };

const earthRadiusKm = 6371;
/**
 * A missing coordinate counts as 0 degrees, so a missing point lies on the equator at longitude 0;
 * unreadable text gives NaN.
 */
const radians = (degrees: Numeric | null | undefined) => (Number(degrees ?? 0) * Math.PI) / 180;

/** Distance between two points in a straight line, in kilometres. */
export function coordinateDistance(from: Point | null | undefined, to: Point | null | undefined) {
  const [lat1, lat2] = [radians(from?.lat), radians(to?.lat)];
  const lng = radians(to?.lng) - radians(from?.lng);
  const h = Math.sin((lat2 - lat1) / 2) ** 2 + Math.sin(lng / 2) ** 2 * Math.cos(lat1) * Math.cos(lat2);
  // One degree of longitude along the equator gives about 111.2 km.
  return earthRadiusKm * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
}
