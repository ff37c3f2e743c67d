/*
 * Pins how metres are rounded to kilometres and checks one distance between two cities.
 */
import { measureDistance, toKilometres } from './distance';

it.each([
  [1234.5, 1.23],
  [2345, 2.35],
  [1005, 1.01],
  [0, null],
  [NaN, null],
])('writes %d metres as %s kilometres', (metres, kilometres) => expect(toKilometres(metres)).toBe(kilometres));

it('follows the curve of the earth', () => {
  const [riyadh, jeddah] = [
    { lat: 24.7136, lng: 46.6753 },
    { lat: 21.4858, lng: 39.1925 },
  ];
  // Minus one digit allows an error of 5 km.
  expect(measureDistance(riyadh, jeddah) / 1000).toBeCloseTo(849, -1);
});
