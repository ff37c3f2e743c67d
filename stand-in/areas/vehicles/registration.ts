/*
 * Serves what a customer needs to renew or replace a car's registration card: fees, preload data,
 * a PDF letter and the two-phase request itself. The hooks given to `twoPhase` share nothing but
 * the owner and the request's record, so `check` and `commit` each look the lease up by its plate
 * number. Both tell a replacement from a renewal by whether `complaintUpdateRequest` is there.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';

import { monthsAfter } from '../leases/days.ts';
import { leaseOf, leasesOf, registrationOf } from '../leases/leases.ts';
import {
  checkAddress,
  checkAttachments,
  checkPrice,
  feeFrom,
  inside,
  labels,
  leaseNumbered,
  leaseWithPlate,
  needsNoCode,
  newReference,
  preloadJson,
} from './checks.ts';
import { feesJson, registrationPrice } from './fees.ts';

const resource = '/private/v2/istemara';

export const registrationRoutes = Router()
  .get('/private/v1/autoLeasings/fees/:id', (request, response) => void response.json(feesJson(leaseOf(request))))
  .get(`${resource}/preload/retrieveDeliveryMethods`, (request, response) => {
    // Express tries routes in the order they are added, so this one must stay ahead of
    // `/preload/:id`, which would otherwise take `retrieveDeliveryMethods` for an id.
    response.json([
      { key: 'BRANCH', description: inLanguageOf(request, words.branch) },
      { key: 'Wassel', description: inLanguageOf(request, ['By post', 'بالبريد']) },
    ]);
  })
  .get(`${resource}/preload/:id`, (request, response) => void response.json(preloadJson(request)))
  .get(`${resource}/lost/selfService/:number/pdf`, (request, response) => {
    const owner = customer(request);
    sendPdf(response, {
      title: ['Replacement of a lost registration', 'بدل فاقد لرخصة السير'],
      lines: [
        [words.customer, owner.fullName],
        [labels.plate, leaseNumbered(owner, request.params['number']).plate],
      ],
      paragraphs: [
        [
          'Orla bank agrees that the customer collects a new registration card for this car.',
          'لا مانع لدى بنك أورلا من استلام العميل رخصة سير جديدة لهذه السيارة.',
        ],
      ],
    });
  });

twoPhase(registrationRoutes, resource, {
  check(owner, { amount, complaintUpdateRequest: report, deliveryAddress, plateNumber }) {
    // The price is worked out anew from the lease and from whether there is a delivery address, so
    // the amount in the request is never the only source.
    checkPrice(amount, registrationPrice(leaseWithPlate(leasesOf(owner), plateNumber), !!deliveryAddress));
    if (deliveryAddress) checkAddress(deliveryAddress);
    // A renewal has nothing more to check; the report's number and attachments matter only for a
    // replacement.
    if (!report) return;
    if (!inside(report, 'complaintNumber')) refuse('REPORT', ['Enter the number of the report.', 'أدخل رقم البلاغ.']);
    checkAttachments(report, 1);
  },
  debit: (owner, record) => feeFrom(owner, record, record['amount'], ['Car registration', 'رخصة سير']),
  ready: (_owner, { amount }) => needsNoCode(amount),
  commit(owner, { complaintUpdateRequest: report, plateNumber }) {
    const lease = leaseWithPlate(leasesOf(owner), plateNumber);
    const registration = registrationOf(lease);
    // A replacement changes the number and keeps the expiry date. A renewal does the reverse, and
    // counts its 12 months from the old expiry date, not from today.
    if (report) registration.istemaraNumber = `42${newReference()}`;
    else registration.istemaraExpiryDate = monthsAfter(registration.istemaraExpiryDate, 12);
    // Only a renewal clears `needsRenewal`: a lease that was due stays due after a replacement, as
    // true && true is true.
    Object.assign(lease, { registration, latePenalty: 0, needsRenewal: lease.needsRenewal && !!report });
    return { siebelReference: newReference() };
  },
});
