/*
 * Checks how minimum and installed versions compare, and which values are refused as versions.
 */
import { isNewer, versionOf } from './version';

// The row 1.10.0 against 1.9.0 would fail if the parts were compared as text.
it.each([
  ['3.2.0', '3.1.9', true],
  ['10.0.0', '9.9.9', true],
  ['1.10.0', '1.9.0', true],
  ['3.1.9', '3.1.9', false],
  ['3.1.9', '3.2.0', false],
  ['2.1', '2.0', true],
  ['2.0.1', '2.0', false],
  ['1.2', '1.2.0', false],
])('an app that must be at least %s: is %s too old? %s', (minimum, installed, isTooOld) => {
  expect(isNewer(versionOf(minimum)!, versionOf(installed)!)).toBe(isTooOld);
});

it.each(['3.1.9-beta', '3..1', '.3', '', undefined, 3])('takes %s for no version', (text) => {
  expect(versionOf(text)).toBeUndefined();
});
