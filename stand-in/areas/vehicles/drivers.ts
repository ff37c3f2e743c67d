/*
 * Adds drivers to a lease and renews their authorisations for the Kingdom, at 10 a Hijri month
 * plus VAT. The GET routes supply the lease details and the quote that a form starts from. Both
 * two-phase services then repeat the quote in check, name the account to debit, and change the
 * driver in commit. They share checkPeriod and authorise, which take the driver's papers
 * separately because the two requests keep them in different places.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { leaseNamed, leaseOf } from '../leases/leases.ts';
import type { Driver } from '../leases/samples.ts';
import {
  checkPrice,
  driverOf,
  feeFrom,
  type Fields,
  inside,
  labels,
  leaseNumbered,
  leaseWithPlate,
  needsNoCode,
  newReference,
  preloadJson,
} from './checks.ts';
import { daysAhead, quoteFor } from './periods.ts';

const MOST_DRIVERS = 3;

/**
 * Three months cost 30, plus 4.50 VAT, so the total is 34.50.
 */
const localQuote = (from: unknown, to: unknown) => quoteFor(10, 'hijri', from, to);
/**
 * The fee may sit under either name; the first that isn't null or undefined wins.
 */
const totalOf = (record: Fields) => inside(record['fetchFeeRest'] ?? record['feeFetchRest'], 'total');
const renewedLease = (owner: Person, record: Fields) =>
  leaseNumbered(owner, inside(record['alAssetDetails'], 'accountNumber'));

/**
 * The papers are the record itself for a new driver and its driverDetail for a renewal. The quote
 * comes first and refuses an impossible period, so the later lines can rely on valid dates of
 * authorisation.
 */
function checkPeriod(record: Fields, papers: unknown): void {
  checkPrice(totalOf(record), localQuote(record['authorizationStartDate'], record['authorizationEndDate']).total.value);
  // An ID that expires today still passes. A missing expiry date is refused by daysAhead as an
  // invalid date.
  if (daysAhead(inside(papers, 'idExpiryDate')) < 0)
    refuse('ID_EXPIRED', ["The driver's ID has expired.", 'هوية السائق منتهية.']);
  // Both dates are turned into days from today, so a Gregorian licence date can be compared with a
  // Hijri end date. A licence that expires on the last day itself is enough.
  if (daysAhead(inside(papers, 'licenseExpiryDate')) < daysAhead(record['authorizationEndDate'])) {
    refuse('LICENCE', ['The driving licence expires before the last day.', 'تنتهي رخصة القيادة قبل نهاية التفويض.']);
  }
}

/**
 * The driver's own fields are overwritten with the current period, while the list of
 * authorisations grows by one entry. The new entry must go last, because lastLocalAuthorisation
 * copies from there.
 */
function authorise(driver: Driver, record: Fields, papers: unknown): void {
  const [start, end] = [String(record['authorizationStartDate']), String(record['authorizationEndDate'])];
  driver.driverAuthorizationStartDate = start;
  driver.authExpiryDate = end;
  driver.idExpiryDate = String(inside(papers, 'idExpiryDate'));
  driver.licenseExpiryDate = String(inside(papers, 'licenseExpiryDate'));
  driver.authorizationDetails.push({
    localAuthorizationStartDate: start,
    localAuthorizationExpiryDate: end,
    localAuthorizationService: newReference(),
  });
}

/** New drivers, and the renewal of their authorisations for the Kingdom. */
export const driverRoutes = Router();

for (const path of ['addRemoveDriver/preload', 'istemara/preload', 'autova/load']) {
  driverRoutes.get(`/private/v1/${path}/:id`, (request, response) => void response.json(preloadJson(request)));
}

for (const path of ['manage/driver', 'istemara']) {
  driverRoutes.get(`/private/v1/${path}/fees/:id/:from/:to`, (request, response) => {
    // The result isn't used: the price depends on the two dates alone, not on the lease.
    leaseOf(request);
    response.json(localQuote(request.params['from'], request.params['to']));
  });
}

twoPhase(driverRoutes, '/private/v1/manage/driver', {
  check(owner, record) {
    const lease = leaseNamed(owner, record['accountIndex'], record['accountId']);
    const { drivers } = leaseWithPlate([lease], record['plateNumber']);
    // This runs before the new driver is added, so a lease with two drivers passes and one with
    // three is refused.
    if (drivers.length >= MOST_DRIVERS)
      refuse('DRIVERS', ['A car can have three drivers at most.', 'الحد الأقصى ثلاثة سائقين للسيارة.']);
    // Either match is enough: the same ID number, or a serial number already in use on this lease.
    if (
      drivers.some(
        ({ driverId, serialNumber }) =>
          driverId === record['driverIdNumber'] || serialNumber === record['serialNumber'],
      )
    ) {
      refuse('DRIVER_KNOWN', ['This driver is already on your lease.', 'هذا السائق مسجّل في عقدك بالفعل.']);
    }
    // Only the refusal matters; it rejects a date of birth that doesn't exist.
    daysAhead(record['driverDateOfBirth']);
    checkPeriod(record, record);
  },
  // This request names its account in a field of its own, so it is mapped to the name feeFrom
  // expects. No index is passed, and the number alone decides.
  debit: (owner, record) =>
    feeFrom(owner, { accountNumber: record['debitAccountNumber'] }, totalOf(record), ['New driver', 'إضافة سائق']),
  ready: (_owner, record) => needsNoCode(totalOf(record)),
  commit(owner, record) {
    const { drivers } = leaseNumbered(owner, record['accountId']);
    // The order of the fields matters: id and authorizationDetails come after the spread, so they
    // replace whatever the request sent. The fresh array is also what authorise pushes into.
    const driver: Driver = { ...Object(record['driverDetail']), id: undefined, authorizationDetails: [] };
    authorise(driver, record, record);
    drivers.push(driver);
    // Sorts the lease's own array in place. Serial numbers are compared as text, so "10" would
    // come before "2".
    drivers.sort((one, other) => one.serialNumber.localeCompare(other.serialNumber));
    return { journalId: newReference() };
  },
  receipt: (record) => ({
    title: ['New driver', 'إضافة سائق'],
    lines: [
      [labels.driver, record['driverName']],
      [labels.plate, record['plateNumber']],
      [words.from, record['authorizationStartDate']],
      [words.to, record['authorizationEndDate']],
      [words.total, totalOf(record)],
      [words.account, record['debitAccountNumber']],
      [words.reference, record['journalId']],
    ],
  }),
});

twoPhase(driverRoutes, '/private/v1/istemara', {
  check(owner, record) {
    // One chain checks that the lease is the customer's, the plate is that lease's and the driver
    // is on it.
    driverOf(leaseWithPlate([renewedLease(owner, record)], record['plateNumber']), record['driverIdNumber']);
    // Exactly one day ahead is accepted; today and the day after tomorrow are both refused.
    if (daysAhead(record['authorizationStartDate']) !== 1)
      refuse('START', ['A renewal starts tomorrow.', 'يبدأ التجديد من الغد.']);
    checkPeriod(record, record['driverDetail']);
  },
  debit: (owner, record) => feeFrom(owner, record, totalOf(record), ['Driving authorisation', 'تفويض قيادة']),
  ready: (_owner, record) => needsNoCode(totalOf(record)),
  // The driver is looked up again so that the change lands on the stored entry and not on the copy
  // in the record.
  commit: (owner, record) =>
    authorise(driverOf(renewedLease(owner, record), record['driverIdNumber']), record, record['driverDetail']),
});
