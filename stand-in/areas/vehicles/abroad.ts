/*
 * Handles two kinds of driving authorisation under one resource: letters without a fee, and
 * requests for other countries priced at 100 a month plus VAT. A record passes create first;
 * commit then gives it a reference and, for a request with a fee, adds an entry to the driver on
 * the lease. The routes work on the same transactions and drivers: one takes the fee of a
 * confirmed request, one writes the country into the driver's newest open entry, and one prints a
 * confirmed letter. The fee route finds a request only while its state is MFA.
 */
import { type Request, Router } from 'express';

import { BankError, notFound, refuse } from '#stand-in/bank/errors';
import { pay, payingAccount } from '#stand-in/bank/money';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { transactions, twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { leaseOf } from '../leases/leases.ts';
import {
  checkDocument,
  checkPrice,
  driverOf,
  feeFrom,
  type Fields,
  inside,
  labels,
  lastLocalAuthorisation,
  leaseNumbered,
  leaseWithPlate,
  newReference,
} from './checks.ts';
import { otherCountries } from './countries.ts';
import { daysAhead, isHijri, quoteFor } from './periods.ts';

const resource = '/private/v1/autova';
const TITLE = ['Driving authorisation abroad', 'تفويض قيادة خارج المملكة'] as const;

/**
 * Two months begun cost 200, plus 30 VAT, so the total is 230.
 */
const abroadQuote = (from: unknown, to: unknown) => quoteFor(100, 'gregorian', from, to);
/**
 * The comparison is strict: a record where the field is missing, or holds anything but the boolean
 * false, is priced as a request for another country.
 */
const isLetter = (record: Fields) => record['mfaTransaction'] === false;
const totalOf = (record: Fields) => inside(record['fee'], 'totalAmount');
const leaseIn = (owner: Person, record: Fields) =>
  leaseNumbered(owner, inside(record['alAssetDetails'], 'accountNumber'));
const driverIn = (owner: Person, record: Fields) => driverOf(leaseIn(owner, record), record['driverId']);
/**
 * Filtering by owner as well as resource keeps each customer to their own records, and the routes
 * below rely on that instead of checking ownership again.
 */
const authorisationsOf = (request: Request) =>
  transactions().filter((one) => one.resource === resource && one.owner === customer(request));
const received = () => ({ reference: newReference(), status: 'OK', statusDescription: 'Received' });

/** Authorisation letters, and requests for countries outside the GCC. */
export const abroadRoutes = Router()
  .post(`${resource}/fee/fetch/withPeriod`, (request, response) => {
    leaseNumbered(customer(request), request.body.accountNumber);
    const { fee, period, total, vat } = abroadQuote(request.body.fromDate, request.body.toDate);
    response.json({ fee, period, orlaVatAmount: vat, totalAmount: total, taxRate: '15' });
  })
  // It takes the fee each time that it is asked.
  .post(`${resource}/nonGcc/payLoan/:id`, (request, response) => {
    const [owner, lease] = [customer(request), leaseOf(request)];
    // Several requests can wait at once, so the last match in the list is taken. Leases are
    // compared as objects, which works because both lookups are expected to yield the same stored
    // lease.
    const open = authorisationsOf(request)
      .filter(({ record }) => record.state === 'MFA' && leaseIn(owner, record) === lease)
      .at(-1);
    if (!open || request.body.accountNumber !== lease.number)
      return refuse('NO_REQUEST', ['No request is waiting for this fee.', 'لا يوجد طلب بانتظار هذه الرسوم.']);
    // A request that exists but isn't confirmed gets a 403 of its own, so the caller can tell it
    // from having no request at all.
    if (!open.confirmed) throw new BankError(403, 'MFA_REQUIRED', 'The second factor is missing.');
    // The amount is held against the total stored in the record, not against a new quote. Since
    // create compared that total with the quote, a fee accepted then still matches here on a later
    // day.
    checkPrice(request.body.amount, Number(inside(totalOf(open.record), 'value')));
    open.record['feeJournalId'] = String(
      pay(owner, feeFrom(owner, open.record as Fields, request.body.amount, TITLE)).id,
    );
    response.json(received());
  })
  .post(`${resource}/uploadInsuranceCertificate`, (request, response) => {
    const { accountNumber, carPlateNumber, country, driverIdNumber, file } = request.body;
    // The plate is looked up in the one lease that the number names, so number, plate and driver
    // must all belong together.
    const driver = driverOf(
      leaseWithPlate([leaseNumbered(customer(request), accountNumber)], carPlateNumber),
      driverIdNumber,
    );
    checkDocument(file);
    // Only this certificate names the country of a request.
    const pending = driver.authorizationDetails
      .filter((entry) => entry['internationalAuthorizationCountries'] === '')
      .at(-1);
    // A code outside the list, or a driver without an open entry, changes nothing, and the answer
    // is the same. With JO, the entry gets Jordan in both languages.
    const named = otherCountries.find(({ code }) => code === country);
    if (pending && named) pending['internationalAuthorizationCountries'] = [named.name, named.nameArabic];
    response.json(received());
  })
  .post(`${resource}/uploadSalaryCertificate`, (request, response) => {
    const { accountNumber, driverIdNumber, requestFormFile, salaryCertificateFile } = request.body;
    driverOf(leaseNumbered(customer(request), accountNumber), driverIdNumber);
    // Both files must pass; the first that is missing or too large ends the request.
    [requestFormFile, salaryCertificateFile].forEach(checkDocument);
    response.json(received());
  })
  .get(`${resource}/download/abroadForm`, (_request, response) => {
    const fields = [
      labels.driver,
      labels.driverId,
      labels.plate,
      labels.country,
      ["Sponsor's signature", 'توقيع الكفيل'] as const,
    ];
    sendPdf(response, {
      title: ['Request to drive abroad', 'طلب قيادة خارج المملكة'],
      lines: fields.map((label) => [label, '.'.repeat(40)]),
    });
  })
  .get(`${resource}/:id/downloadAuthDrivePDF`, (request, response) => {
    // An id that belongs to another customer ends in notFound just like an unknown one, because
    // the search covers the customer's own records.
    const { owner, record } = authorisationsOf(request).find(({ id }) => id === request.params['id']) ?? notFound();
    if (record.state !== 'SUCCESS')
      refuse('NO_LETTER', ["This letter isn't confirmed yet.", 'لم يُعتمد هذا الخطاب بعد.']);
    sendPdf(response, {
      title: ['Authorisation letter', 'خطاب تفويض'],
      lines: [
        [labels.driver, driverIn(owner, record).driverName],
        [labels.driverId, record['driverId']],
        [labels.plate, leaseIn(owner, record).plate],
        [words.from, record['authorizationStartDate']],
        [words.to, record['authorizationEndDate']],
        [words.reference, record['docReference']],
      ],
      paragraphs: [
        [
          'Orla bank, as the owner of this car, authorises this driver to drive it in the Kingdom.',
          'يفوّض بنك أورلا، بصفته مالك السيارة، السائق المذكور بقيادتها داخل المملكة.',
        ],
      ],
    });
  });

twoPhase(abroadRoutes, resource, {
  create(owner, record) {
    const period = [record['authorizationStartDate'], record['authorizationEndDate']] as const;
    // Called for its refusals alone: the lease must be the customer's and the driver must be on it
    // before dates or prices are looked at.
    driverIn(owner, record);
    if (isLetter(record)) {
      // The day counts are dropped; the call matters because it refuses a date that doesn't exist
      // in its calendar. Only then is the calendar itself checked.
      period.forEach(daysAhead);
      if (!period.every(isHijri))
        refuse('DATE', ["Enter the letter's dates in the Hijri calendar.", 'أدخل تواريخ الخطاب بالتقويم الهجري.']);
      return;
    }
    // Building the quote also refuses a bad period, so a wrong date is reported before a wrong
    // price.
    checkPrice(totalOf(record), abroadQuote(...period).total.value);
    // The account is optional at this point. No money moves here; the fee is taken later by the
    // payLoan route.
    if (record['accountNumber']) payingAccount(owner, feeFrom(owner, record, totalOf(record), TITLE));
  },
  ready: (_owner, record) => isLetter(record),
  commit(owner, record) {
    const docReference = newReference();
    const driver = driverIn(owner, record);
    if (!isLetter(record)) {
      // The local fields are copied because readers look at the last entry. The countries field
      // gets the same value that the insurance upload searches for, so the two must change
      // together.
      driver.authorizationDetails.push({
        ...lastLocalAuthorisation(driver),
        internationalAuthorizationCountries: '',
        internationalAuthorizationService: docReference,
      });
    }
    // The receipt and the letter both read docReference from the record, so this name has to stay
    // the same in all three places.
    return { docReference };
  },
  receipt: (record) => ({
    title: TITLE,
    lines: [
      [labels.driver, inside(record['driver'], 'driverName')],
      [words.from, record['authorizationStartDate']],
      [words.to, record['authorizationEndDate']],
      [words.total, totalOf(record)],
      [words.account, record['accountNumber']],
      [words.reference, record['docReference']],
    ],
  }),
});
