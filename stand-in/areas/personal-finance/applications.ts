/*
 * Takes a priced draft through submission, the call to the customer and cancellation. The draft
 * comes from pricing.ts, checkedDraft compares the request with it, and submit files it as an
 * application, whose later status is kept by progress.ts. The loop at the end registers the same
 * routes for new finances and top-ups; only the path names and the type differ. Sending a number
 * again returns the application already filed under it.
 */
import { Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { Person } from '#stand-in/data/people';

import { documentsOf } from './documents.ts';
import { draftsOf } from './pricing.ts';
import {
  type Application,
  applicationOf,
  applicationsOf,
  currentApplication,
  fileApplication,
  isOpen,
  refuseWhilePending,
  type Status,
} from './progress.ts';
import { borrowerOf } from './samples.ts';

type Body = Record<string, unknown>;

const CALL_AFTER_MS = 8_000;
const withoutUploads = { salaryCertificate: null, commitmentLetter: null };

/**
 * The record is spread first, so the status and documents set here win over fields of the same
 * name that the customer sent.
 */
const applicationJson = (application: Application) => ({
  ...application.record,
  applicationStatus: application.status,
  firstCallbackAttempts: '3',
  documents: documentsOf(application),
});

const filedUnder = (owner: Person, { applicationNumber }: Body) =>
  applicationsOf(owner).find(({ pricing }) => pricing.applicationNumber === applicationNumber);

/** The draft that a request submits. Its figures must be those that were priced last. */
function checkedDraft(owner: Person, type: string, body: Body) {
  refuseWhilePending(owner);
  const draft = draftsOf(owner).get(String(body['applicationNumber']));
  if (draft && draft.pricing.netAmount.value <= 0)
    refuse('AMOUNT', ["This amount doesn't cover the fees.", 'هذا المبلغ لا يغطي الرسوم.']);
  // Makes a text of the ids in their order, such as '0,2', and an empty one for null, so a missing
  // list equals an empty one.
  const settledIds = (entries: unknown) => ((entries ?? []) as { id: number }[]).map(({ id }) => id).join();
  // The amount is compared with the priced principal, which can be lower than the amount asked
  // for: 600,000 cut to 500,000 must be submitted as 500,000. The tenor must match in type too, so
  // '60' is not 60.
  const isAsPriced =
    draft?.pricing.eligible &&
    draft.input.applicationType === type &&
    draft.input.tenor === body['tenor'] &&
    draft.pricing.principalAmount.value === valueOf(body['amount']) &&
    draft.pricing.totalLoanAmount.value === valueOf(body['totalLoanAmount']) &&
    settledIds(draft.pricing.settlements) === settledIds(body['settlements']);
  return isAsPriced
    ? draft
    : refuse('NOT_PRICED', [
        'These figures have changed. Please calculate again.',
        'تغيّرت هذه الأرقام. أعد حساب الأقساط.',
      ]);
}

/** One application for each number, however often it is sent. */
function submit(owner: Person, type: string, body: Body, status: Status) {
  const record = { ...body, ...withoutUploads };
  // checkedDraft runs only when nothing is filed under the number; a repeated request would
  // otherwise have to pass its pending check.
  return applicationJson(
    filedUnder(owner, body) ?? fileApplication(owner, { ...checkedDraft(owner, type, body), record }, status),
  );
}

function callDetails(owner: Person, { isCallAsked, status, until }: Application) {
  const nextCall = status === 'APPROVAL' || isCallAsked ? until : Date.now() + 60_000;
  return {
    currentCallCount: 1,
    maxAttemptsCount: 3,
    remainingAttempts: 2,
    nextCallTime: new Date(nextCall).toISOString(),
    phoneNumber: owner.mobile,
  };
}

export const applicationRoutes = Router()
  .get('/private/v1/lmp/loans/getPendingApplication', (request, response) => {
    const application = currentApplication(customer(request));
    response.json(application ? applicationJson(application) : {});
  })
  .post('/private/v1/commons/callback_new_pf', (request, response) => {
    const application = applicationOf(customer(request), request.body.appNumber);
    if (application.status !== 'ACTIVATION')
      refuse('NO_CALL_DUE', ['No call is due for this application.', 'لا يوجد اتصال مستحق لهذا الطلب.']);
    application.isCallAsked = true;
    // Math.min can only bring the time forward: with 3 seconds left it stays at 3, with 60 it
    // becomes 8.
    application.until = Math.min(application.until, Date.now() + CALL_AFTER_MS);
    response.json({ ...request.body, result: true });
  });

const kinds = [
  { type: 'NEW_PF', name: 'new_pf', family: 'new_topup' },
  { type: 'PF_TOPUP', name: 'topup', family: 'topup' },
];

for (const { type, name, family } of kinds) {
  const path = `/private/v1/lmp/loans/${name}`;
  twoPhase(applicationRoutes, path, {
    create(owner, body) {
      // A number already filed skips the check, so a repeated create isn't refused; submit then
      // finds the same application at commit.
      if (!filedUnder(owner, body)) checkedDraft(owner, type, body);
      return withoutUploads;
    },
    commit: (owner, record) => submit(owner, type, record, 'SUBMITTED'),
  });
  applicationRoutes
    .post(`${path}/submit`, (request, response) => {
      const owner = customer(request);
      if (!borrowerOf(owner).isTrusted)
        refuse('CERTIFICATE', ['We need your salary certificate.', 'نحتاج إلى تعريف الراتب.']);
      // Filed as PRE_APPROVED, so its documents can be signed at once, whereas the two-phase way
      // files it as SUBMITTED, which has none yet.
      response.json(submit(owner, type, request.body, 'PRE_APPROVED'));
    })
    .post(`/private/v1/lmp/commons/callback_${name}`, (request, response) => {
      const owner = customer(request);
      const application = applicationOf(owner, request.body.applicationNumber);
      if (application.status === 'ACTIVATION' && !application.isCallAsked)
        refuse('NO_CALL_YET', 'WAITING FOR FIRST CALL');
      response.json(callDetails(owner, application));
    })
    .post(`/private/v1/${family}/application/cancelApplication/:number`, (request, response) => {
      const owner = customer(request);
      const appNumber = String(request.params['number']);
      // Called for its effect: it brings the status up to date, so that isOpen below judges the
      // application as it is now.
      currentApplication(owner);
      const filed = filedUnder(owner, { applicationNumber: appNumber });
      if ((filed ?? draftsOf(owner).get(appNumber))?.input.applicationType !== type || (filed && !isOpen(filed)))
        notFound();
      draftsOf(owner).delete(appNumber);
      if (filed) applicationsOf(owner).splice(applicationsOf(owner).indexOf(filed), 1);
      response.json({ appNumber, status: 'CANCELLED' });
    });
}
