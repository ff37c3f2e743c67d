/*
 * Checks that missing parts leave no comma behind and that Arabic script changes it.
 */
import { withCommas } from './with-commas';

it.each([
  [['Al Olaya', undefined, '7421'], 'Al Olaya, 7421'],
  [['العليا', '7421', ''], 'العليا، 7421'],
  [[undefined], ''],
])('writes %j as "%s"', (parts, text) => {
  expect(withCommas(parts)).toBe(text);
});
