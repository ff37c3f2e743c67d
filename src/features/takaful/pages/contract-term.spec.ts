/*
 * Checks which unit is derived from a bare term and two dates, and that a missing value or a poor
 * fit gives undefined.
 */
import { unitOfTerm } from './contract-term';

// The first pair of dates is 699 days apart, and 699 / 30.44 is 22.96 months: 24 is within 1.5 of
// that, 2 * 12 is within 12, but 7 * 12 = 84 is not.
it.each([
  [2, '2026-01-15', '2027-12-15', 'years'],
  [24, '2026-01-15', '2027-12-15', 'months'],
  [10, '2026-01-01', '2035-12-31', 'years'],
  [7, '2026-01-15', '2027-12-15', undefined],
  [2, undefined, undefined, undefined],
  [undefined, '2026-01-15', '2026-12-15', undefined],
])('a term of %s from %s to %s counts %s', (programTerm, startOfProgram, endOfProgram, unit) =>
  expect(unitOfTerm({ programTerm, startOfProgram, endOfProgram })).toBe(unit),
);
