export interface QuiPosition {
  lat: number;
  lng: number;
}

const EARTH_RADIUS = 6378137;
const toRadians = (degrees: number): number => (degrees * Math.PI) / 180;

/** The way between two places as the crow flies, in metres. */
export function measureDistance(from: QuiPosition, to: QuiPosition): number {
  const [latitude, longitude] = [toRadians(to.lat - from.lat), toRadians(to.lng - from.lng)];
  const part =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(toRadians(from.lat)) * Math.cos(toRadians(to.lat)) * Math.sin(longitude / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(part));
}

/** Kilometres with two decimals; nothing for a distance that is unknown or 0. */
export function toKilometres(metres: number): number | null {
  // The smallest step of a number lifts halves such as 1.005, which are stored a little too small.
  return metres ? Math.round(100 * (metres / 1000 + Number.EPSILON)) / 100 : null;
}
