/*
 * Checks `initialsOf` with a count of two. An empty word uses up a place: "Water  Company" gives
 * "W", an empty initial and "C", and the first two of these join to "W".
 */
import { initialsOf } from './initials';

it.each([
  ['Water (Bills) Company', 'WC'],
  ['Mobile', 'Mo'],
  ['A', 'A'],
  ['(Bills)', ''],
  ['Water  Company', 'W'],
  [' Water Company', 'W'],
  ['water company', 'wc'],
  ['شركة المياه', 'ش'],
  ['المياه', 'م'],
  [undefined, ''],
])('shows the initials of "%s" as "%s"', (name, initials) => expect(initialsOf(name, 2)).toBe(initials));
