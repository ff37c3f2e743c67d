/*
 * Checks the rules for driver authorisations and lease figures at their limits: the last day of a
 * permit, the edges of the warning periods, and amounts or dates that are missing or unreadable.
 */
import { Account } from '#api/records/accounts/account';
import { DriverDetail } from '#api/records/leases/auto-leases';
import { amountOf } from '#shared/money/money';

import { hasAskedToDriveAbroad, isAuthorisedLocally } from './driver-authorisations';
import { repaymentOf, urgencyOf, WARNING_DAYS } from './lease-figures';

const driverWith = (...authorizationDetails: object[]) => new DriverDetail({ authorizationDetails });

describe('the authorisations of a driver', () => {
  // 1 Ramadan 1446
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2025, 2, 1, 12) }));
  afterEach(() => void vi.useRealTimers());

  // Today is 2025-03-01, which is 1446-09-01 in the Hijri calendar. A permit ending today no
  // longer holds in either calendar, one ending tomorrow does. A day that does not exist and a
  // text that is no date count as not authorised.
  it.each([
    ['2025-03-01', false],
    ['2025-03-02', true],
    ['1446-09-01', false],
    ['1446-09-02', true],
    ['2030-02-31', false],
    ['soon', false],
  ])('the latest one, ending on %s, still holds: %s', (localAuthorizationExpiryDate, holds) => {
    // The earlier entry runs until 2099, so the rows that expect false would fail if any entry but
    // the last were read.
    const driver = driverWith({ localAuthorizationExpiryDate: '2099-01-01' }, { localAuthorizationExpiryDate });
    expect(isAuthorisedLocally(driver)).toBe(holds);
  });

  it('counts a request abroad that names no country yet', () => {
    const drivers = [driverWith({}), driverWith({ internationalAuthorizationCountries: '' })];
    expect(drivers.map(hasAskedToDriveAbroad)).toEqual([false, true]);
  });
});

describe('the figures of a lease', () => {
  it.each([
    ['installment', 0, 'passed'],
    ['installment', 10, 'near'],
    ['installment', 11, 'far'],
    ['maturity', 5, 'near'],
    ['maturity', 6, 'far'],
  ] as const)('%s in %i days is %s', (date, days, urgency) => {
    expect(urgencyOf(days, WARNING_DAYS[date])).toBe(urgency);
  });

  it('never calls a lease paid off whose remainder is unknown', () => {
    expect(repaymentOf(new Account({ alreadyPaidAmount: amountOf(100) }))).toBeUndefined();
  });
});
