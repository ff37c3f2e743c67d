/*
 * Takes applications to transfer a leased car to the customer. The preload route supplies the
 * lease and registration numbers for the form. The check then demands a lease that is paid off,
 * free of fines and not yet applied for, with a current total, the documents and an address. The
 * commit marks the lease as in progress, which is what makes a second application fail.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { accountsOf } from '#stand-in/data/accounts';

import { leaseNamed, leaseOf, registrationOf } from '../leases/leases.ts';
import { IN_PROGRESS } from '../leases/samples.ts';
import { checkAddress, checkAttachments, inside, newReference, preloadJson } from './checks.ts';
import { feesJson } from './fees.ts';

const resource = '/private/v1/ownershipTransfer';

/** Of all the fees in the request, those of the transfer itself. */
const chosenFees = (fees: unknown) =>
  Number(inside(fees, 'ownerShipTransferFees')) + Number(inside(fees, 'ownerShipTransferFeesVAT'));

export const ownershipRoutes = Router().get(`${resource}/preload/:id`, (request, response) => {
  // Only part of the shared preload is passed on; the plate and asset details are left out, and
  // the registration number is added.
  const { accountIndex, accountNumber, complaint } = preloadJson(request);
  response.json({
    accountIndex,
    accountNumber,
    complaint,
    istemaraNumber: registrationOf(leaseOf(request)).istemaraNumber,
  });
});

twoPhase(ownershipRoutes, resource, {
  check(owner, record) {
    const lease = leaseNamed(owner, record['accountIndex'], record['accountNumber']);
    if (lease.left > 0) refuse('NOT_PAID', ['Pay off your lease first.', 'سدّد عقدك بالكامل أولاً.']);
    if (lease.hasFines) refuse('VIOLATIONS', ["Pay the car's traffic fines first.", 'سدّد المخالفات المرورية أولاً.']);
    if (lease.transferStatus)
      refuse('EXISTS', ["You've already applied for this car.", 'سبق أن قدّمت طلباً لهذه السيارة.']);
    // The totals are compared as display texts, so even a difference in format is refused. The sum
    // covers all fees of the lease: 943 with the default amounts, although the receipt shows just
    // the transfer's 575.
    if (inside(record['feesDto'], 'totalAmountToBePaid') !== feesJson(lease).totalAmountToBePaid) {
      refuse('PRICE', ['The fee has changed. Please start again.', 'تغيّرت الرسوم. ابدأ من جديد.']);
    }
    // Two documents are needed as a base, one more if the car needs an inspection and one more if
    // the customer has no account, so between two and four.
    checkAttachments(
      record['complaintUpdateRequest'],
      2 + Number(lease.needsInspection) + Number(!accountsOf(owner).length),
    );
    checkAddress(record['deliveryAddress']);
  },
  commit(owner, record) {
    // This changes the stored lease, and the check reads the same field.
    leaseNamed(owner, record['accountIndex'], record['accountNumber']).transferStatus = IN_PROGRESS;
    return { siebelReference: newReference() };
  },
  receipt: (record) => ({
    title: ['Ownership transfer', 'نقل الملكية'],
    lines: [
      [['Lease number', 'رقم العقد'], record['accountNumber']],
      [words.total, money(chosenFees(record['feesDto']))],
      [words.reference, record['siebelReference']],
    ],
  }),
});
