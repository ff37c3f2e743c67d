/*
 * Answers the customer's questions about car leases: the list, the details, the bookings, the
 * insurance, the drivers and the transfer of ownership. A handler takes the customer from the
 * request, finds the lease in the list that `leasesOf` remembers, and shapes it as JSON with the
 * helpers above the routes. The lease objects are shared and changed in place, so a removed driver
 * or a payment booked by `repay` shows in the next answer.
 */
import { type Request, Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

import { daysUntil, monthsAfter, noonOf } from './days.ts';
import { transactionsOf } from './loan-transactions.ts';
import { type Lease, sampleLeases } from './samples.ts';

/**
 * Months, and so instalments, that a lease runs. It is the same for all leases: the start date and
 * the current instalment are both counted from it.
 */
const TERM = 60;

/**
 * An owner whose sample has no leases gets an empty list, so a lookup by id ends in `notFound` and
 * one by name in a refusal.
 */
export const leasesOf = rememberedFor((owner: Person) => sampleLeases[owner.sample]?.() ?? []);

/** The lease that the path names as `:id`. */
export const leaseOf = (request: Request): Lease =>
  leasesOf(customer(request)).find(({ id }) => String(id) === request.params['id']) ?? notFound();

/** The lease that a body names. Its id and its number must belong together. */
export const leaseNamed = (owner: Person, id: unknown, number: unknown): Lease =>
  leasesOf(owner).find((lease) => lease.id === id && lease.number === number) ??
  refuse('UNKNOWN_LEASE', ['Choose one of your leases.', 'اختر أحد عقودك.']);

/** What stands in the way of transferring the car. */
export const obstaclesOf = ({ hasFines, needsInspection, needsRenewal }: Lease) => ({
  hasPeriodicCheckValidation: needsInspection,
  hasTrafficViolations: hasFines,
  needsRenewIstemara: needsRenewal,
});

/**
 * Rounded up, so that a smaller last instalment counts as one: 50_000 left at 1_850 is 27.03,
 * which gives 28. Nothing left gives 0.
 */
const installmentsLeft = ({ left, installment }: Lease) => Math.ceil(left / installment);
/**
 * A registration kept on the lease wins. Otherwise one is derived from the last seven digits of
 * the lease's number, so it stays the same between requests: 770000100001 gives 410100001. It ran
 * out 15 days ago if it needs renewal, and else has 400 days to go.
 */
export const registrationOf = ({ needsRenewal, number, registration }: Lease) =>
  registration ?? {
    istemaraNumber: `41${number.slice(-7)}`,
    istemaraExpiryDate: dayFromToday(needsRenewal ? -15 : 400),
  };
const insurerOf = (request: Request) => inLanguageOf(request, ['Orla Takaful', 'أورلا للتكافل']);

/**
 * Brand and model go out as the lease has them, not narrowed to one language. The arrears are a
 * bare number, while the other amounts pass through `money`.
 */
export const leaseJson = ({
  id,
  number,
  car: [carBrand, carModel, carModelYear],
  paid,
  left,
  drivers,
  arrears,
}: Lease) => ({
  id,
  number,
  carBrand,
  carModel,
  carModelYear,
  numberOfDrivers: drivers.length,
  alreadyPaidAmount: money(paid),
  remainingAmount: money(left),
  balance: money(left),
  installmentArrears: arrears,
});

/**
 * Worked out anew from the lease at each call, so it follows repayments. The instalment is capped
 * by what is left: with 1_000 left at 1_850 it says 1_000. Once nothing is left, the due date and
 * its days are null, though the lease still holds a date.
 */
export function assetDetailsJson(request: Request, lease: Lease) {
  const { car, drivers, dueDate, installment, left, maturityDate, number, paid, plate } = lease;
  const [carBrand, carModel, carYear] = car;
  // Taken once and spread twice below, so the top level and the vehicle show the same
  // registration.
  const registration = registrationOf(lease);
  // In the drivers, `id` comes after the spread and is the position in the list, from 0. It shifts
  // when an earlier driver is removed; `serialNumber` doesn't.
  return {
    ...registration,
    accountNumber: number,
    balloonPayment: money(installment),
    drivers: drivers.map((driver, id) => ({ idType: '0001', ...driver, id })),
    installmentAmount: money(Math.min(installment, left)),
    installmentDueDate: left ? dueDate : null,
    installmentDueDateDays: left ? daysUntil(dueDate) : null,
    insurance: { insuranceAmount: money(2_400), insuranceCompany: insurerOf(request) },
    loanStartDate: monthsAfter(maturityDate, -TERM),
    maturityDate,
    maturityDateDays: daysUntil(maturityDate),
    orgLoanTerm: TERM,
    remRepay: String(installmentsLeft(lease)),
    totalAmount: money(paid + left),
    vehicles: [
      {
        ...registration,
        carBrand,
        carModel,
        carYear,
        carChassisNumber: `JTN11HK${number.slice(-10)}`,
        plateNumber: plate,
      },
    ],
  };
}

/**
 * A lease is looked for only among those of the asking customer. Ids start at 0 for each owner, so
 * an id means nothing without its owner.
 */
export const leaseRoutes = Router()
  .get('/private/v1/autoLeasings', (request, response) => {
    response.json(leasesOf(customer(request)).map(leaseJson));
  })
  .get('/private/v1/autoLeasings/:id', (request, response) => {
    const lease = leaseOf(request);
    // The current instalment is the one after those already covered: 28 left of 60 gives 60 - 28 +
    // 1 = 33. A lease that is paid off would give 61, hence the cap at 60.
    response.json({
      id: lease.id,
      number: lease.number,
      installmentDue: money(lease.due),
      initialInstallments: String(TERM).padStart(3, '0'),
      currentInstallments: Math.min(TERM, TERM - installmentsLeft(lease) + 1),
    });
  })
  .post('/private/v1/autoLeasings/:id/transactions/search_by_date', (request, response) => {
    const { dateFrom, dateTo, amountFrom, amountTo } = request.body;
    // Today's payments and 40 older bookings, one every 7 days, so the search reaches back 280
    // days.
    const found = transactionsOf(request, leaseOf(request), 40, 7).filter(({ credit, debit, postingDate }) => {
      // A booking has either a credit or a debit, the other being null. Both hold positive values,
      // so the amounts asked for are compared without regard to direction.
      const [day, value] = [noonOf(postingDate), (credit ?? debit)?.value ?? 0];
      const isInPeriod = day >= noonOf(String(dateFrom)) && day <= noonOf(String(dateTo));
      // Both ends of the period and of the amounts are included. An amount that is not given
      // leaves its end open.
      return isInPeriod && value >= (amountFrom ?? 0) && value <= (amountTo ?? Infinity);
    });
    response.json(found);
  })
  .get('/private/v1/alAssetDetails/:id', (request, response) => {
    response.json(assetDetailsJson(request, leaseOf(request)));
  })
  .get('/private/v1/insurancePolicy/:id', (request, response) => {
    const lease = leaseOf(request);
    // The policy covers 365 days, of which 120 are over. Its number comes from the last six digits
    // of the lease's number, such as MP-100001.
    response.json({
      accountNumber: lease.number,
      company: insurerOf(request),
      companyWebsite: 'takaful.example.com',
      expiryDate: dayFromToday(245),
      issueDate: dayFromToday(-120),
      istemaraNumber: registrationOf(lease).istemaraNumber,
      plateNumber: lease.plate,
      policyNumber: `MP-${lease.number.slice(-6)}`,
    });
  })
  .post('/private/v1/manageDriver/manage', (request, response) => {
    const { accountId, replaceDriverIdName } = request.body;
    // Here the lease is named by its number, not its id. An unknown number gives an empty list,
    // and so the same refusal as an unknown driver.
    const drivers = leasesOf(customer(request)).find(({ number }) => number === accountId)?.drivers ?? [];
    const index = drivers.findIndex(({ serialNumber }) => serialNumber === replaceDriverIdName);
    // The samples give serial number 1 to the first driver of each lease, who has to stay. The
    // check must come before the splice, as an index of -1 would remove the last driver.
    if (index < 0 || replaceDriverIdName === '1')
      refuse('DRIVER', ["This driver can't be removed.", 'لا يمكن حذف هذا السائق.']);
    // Changes the lease's own array, so the driver is gone from later answers too.
    drivers.splice(index, 1);
    response.json({ status: 'OK' });
  })
  .get('/private/v1/ownershipTransfer/check/:id', (request, response) => {
    const lease = leaseOf(request);
    response.json({ ...obstaclesOf(lease), ownAlreadyExists: !!lease.transferStatus });
  })
  .get('/private/v1/ownershipTransfer/status/:id', (request, response) => {
    const { transferStatus } = leaseOf(request);
    // An empty list means that no transfer was asked for.
    response.json(transferStatus ? [{ key: 'STATUS', description: inLanguageOf(request, transferStatus) }] : []);
  });
