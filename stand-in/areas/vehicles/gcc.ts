/*
 * Issues driving authorisations for GCC countries, at 50 a month plus VAT. The customer first asks
 * for an Absher code for one driver, which is remembered per customer together with a correlation
 * id. The two-phase service checks driver, country and price. Its commit then needs that same id,
 * driver and code before it adds the authorisation to the driver, so the code has to be requested
 * before the commit.
 */
import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { sendCode, takeCode } from '#stand-in/bank/codes';
import { refuse } from '#stand-in/bank/errors';
import { valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { leasesOf } from '../leases/leases.ts';
import {
  checkPrice,
  driverOf,
  type Fields,
  inside,
  labels,
  lastLocalAuthorisation,
  leaseNumbered,
  leaseWithPlate,
  newReference,
} from './checks.ts';
import { gccCountries, otherCountries } from './countries.ts';
import { quoteFor } from './periods.ts';

const TITLE = ['Driving authorisation for the GCC', 'تفويض قيادة في دول الخليج'] as const;

/**
 * Two months begun cost 100, plus 15 VAT, so the total is 115.
 */
const gccQuote = (from: unknown, to: unknown) => quoteFor(50, 'gregorian', from, to);
/** The last code that Absher has sent for a customer; a new one ends the old. */
const absherOf = rememberedFor((_owner: Person) => ({ correlationID: '', driverId: '' }));

/**
 * The car is found by its plate among all the customer's leases, since no lease number is read
 * from this record.
 */
const driverIn = (owner: Person, record: Fields) =>
  driverOf(leaseWithPlate(leasesOf(owner), inside(record['vehicle'], 'plateNumber')), record['driverIdNumber']);
const countryIn = (record: Fields) =>
  gccCountries.find(({ code }) => code === inside(record['country'], 'code')) ??
  refuse('COUNTRY', ['Choose a GCC country.', 'اختر إحدى دول الخليج.']);

export const gccRoutes = Router()
  .get('/private/v1/gccCountries', (_request, response) => void response.json(gccCountries))
  .get('/private/v1/noGccCountries', (_request, response) => void response.json(otherCountries))
  .post('/private/v1/alDrivingGccCountryAuthFee/withPeriod', (request, response) => {
    // Called for its refusal only; the quote itself depends on the dates alone.
    leaseNumbered(customer(request), request.body.accountNumber);
    response.json(gccQuote(request.body.fromDate, request.body.toDate));
  })
  .get('/private/v1/drivingAuthOTP/:mobile/:driverId', (request, response) => {
    const owner = customer(request);
    // The number is written as twelve digits without a plus sign: 9665 and eight more.
    if (!/^9665\d{8}$/.test(request.params.mobile))
      refuse('MOBILE', ['Enter a Saudi mobile number.', 'أدخل رقم جوال سعودياً.']);
    // Object.assign writes into the remembered object itself, so commit later sees this id and
    // driver. Both are replaced together, which ties the code to the driver it was asked for.
    const { correlationID } = Object.assign(absherOf(owner), {
      correlationID: randomUUID(),
      driverId: request.params.driverId,
    });
    // The key must match the one that takeCode uses in commit.
    sendCode(`absher/${owner.id}`, { atOnce: true });
    response.json({ correlationID, otpExpireTime: 120 });
  });

twoPhase(gccRoutes, '/private/v1/gccCountryIssueDrivingAuth', {
  check(owner, record) {
    driverIn(owner, record);
    countryIn(record);
    checkPrice(record['totalFee'], gccQuote(record['startDate'], record['endDate']).total.value);
  },
  // A record without an account yields no debit. The fee used here has already been compared with
  // the quote in check.
  debit: (_owner, { account, totalFee }) =>
    account ? { account, value: valueOf(totalFee), text: TITLE, type: 'BILL' } : undefined,
  commit(owner, record, body) {
    const { correlationID, driverId } = absherOf(owner);
    // This comes before takeCode, so an outdated id or another driver is refused without trying
    // the code.
    if (body['correlationId'] !== correlationID || record['driverIdNumber'] !== driverId) {
      refuse('ABSHER', ['Ask for a new Absher code.', 'اطلب رمزاً جديداً من أبشر.']);
    }
    // Whatever makes takeCode throw, the customer gets the same Absher refusal.
    try {
      takeCode(`absher/${owner.id}`, body['otpCode']);
    } catch {
      refuse('ABSHER', [
        "The Absher code isn't right. Check it and try again.",
        'رمز أبشر غير صحيح. تحقق منه وحاول مرة أخرى.',
      ]);
    }
    const authorizationNumber = newReference();
    // Nothing is added until both Absher checks have passed. The local fields are copied first, so
    // the last entry still shows the local authorisation beside the new one.
    driverIn(owner, record).authorizationDetails.push({
      ...lastLocalAuthorisation(driverIn(owner, record)),
      internationalAuthorizationCountries: [countryIn(record).name, countryIn(record).nameArabic],
      internationalAuthorizationStartDate: String(record['startDate']),
      internationalAuthorizationExpiryDate: String(record['endDate']),
      internationalAuthorizationService: authorizationNumber,
    });
    return { authorizationNumber };
  },
  // The country names are looked up again by code, so the receipt shows the listed names and not
  // those sent.
  receipt: (record) => ({
    title: TITLE,
    lines: [
      [labels.driver, record['driverName']],
      [labels.country, [countryIn(record).name, countryIn(record).nameArabic]],
      [words.from, record['startDate']],
      [words.to, record['endDate']],
      [words.total, record['totalFee']],
      [words.reference, record['authorizationNumber']],
    ],
  }),
});
