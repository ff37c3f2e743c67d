/*
 * Lists the contract documents of a finance or an application, delivers them as PDF or zip, and
 * takes the customer's signature. Signing starts as a two-phase transaction, whose check compares
 * the documents named with those of the application; once it is confirmed, each document is signed
 * by its position. The last signature moves the application to ACTIVATION. Positions in
 * contractDocuments tie the lists, the signed set and the signing path together, so the order of
 * that array matters.
 */
import { Router } from 'express';

import { BankError, notFound, refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { type PdfContent, pdfOf, sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { transactions, twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { nameOf, type Person } from '#stand-in/data/people';

import { financeNumber, financeOf, financesOf } from './finances.ts';
import { type Application, applicationOf, currentApplication, moveTo } from './progress.ts';
import { contractDocuments } from './samples.ts';
import { zipOf } from './zip.ts';

const DOCUMENTS = '/private/v1/lmp/loans/documents';

const documentsFor = (dmsReferenceId: string, isSigned: (position: number) => boolean) =>
  contractDocuments.map(([documentCode, [english, arabic]], position) => ({
    documentCode,
    dmsReferenceId,
    documentNameDefault: english,
    documentNameEnglish: english,
    documentNameArabic: arabic,
    signed: isSigned(position),
  }));

/** There are none while the bank checks the certificate. */
export function documentsOf({ pricing, signed, status }: Application) {
  if (status === 'SUBMITTED' || status === 'DECLINED') return [];
  // Only in PRE_APPROVED does the signed set decide; in the statuses that remain, each document
  // counts as signed.
  return documentsFor(pricing.applicationNumber, (position) => status !== 'PRE_APPROVED' || signed.has(position));
}

/** `reference` is the number of an application or of a finance. */
function documentContent(owner: Person, code: unknown, reference: unknown): PdfContent {
  const [, title] = contractDocuments.find(([known]) => known === code) ?? notFound();
  // Finance numbers are tried first; a reference that matches none is looked up as an application,
  // whose priced total is shown instead.
  const finance = financesOf(owner).find((_, id) => financeNumber(owner, id) === reference);
  const total = finance ? money(finance.amount) : applicationOf(owner, reference).pricing.totalLoanAmount;
  return {
    title,
    lines: [
      [['Customer', 'العميل'], nameOf(owner)],
      [words.reference, reference],
      [['Total to repay', 'إجمالي مبلغ السداد'], total],
    ],
  };
}

export const financeDocumentRoutes = Router()
  .get('/private/v1/lmp/loans/:id/documents', (request, response) => {
    const owner = customer(request);
    // The result is dropped: the call is there to answer not found for an unknown id before a
    // number is built from it.
    financeOf(owner, request.params['id']);
    response.json(documentsFor(financeNumber(owner, Number(request.params['id'])), () => true));
  })
  .get('/private/v1/lmp/loans/application/:number/documents', (request, response) => {
    response.json(documentsOf(applicationOf(customer(request), request.params['number'])));
  })
  .get(`${DOCUMENTS}/download/:code/:reference`, (request, response) => {
    sendPdf(response, documentContent(customer(request), request.params['code'], request.params['reference']));
  })
  .get(`${DOCUMENTS}/zip`, (request, response) => {
    const owner = customer(request);
    const files = documentsOf(currentApplication(owner) ?? notFound()).map(({ documentCode, dmsReferenceId }) => ({
      name: `${dmsReferenceId}-${documentCode}.pdf`,
      bytes: pdfOf(response, documentContent(owner, documentCode, dmsReferenceId)),
    }));
    response.type('application/zip').send(zipOf(files));
  })
  .get(`${DOCUMENTS}/signature/:id/sign_document/:index`, (request, response) => {
    const owner = customer(request);
    const { record } =
      transactions().find((one) => one.owner === owner && one.id === request.params['id']) ?? notFound();
    if (record.state !== 'SUCCESS') throw new BankError(403, 'MFA_REQUIRED', 'The signature is not confirmed.');
    const application = applicationOf(owner, record['applicationNumber']);
    const position = Number(request.params['index']);
    // Must precede the add: a position out of range, or one for an application without documents,
    // would otherwise count towards the size compared below.
    if (!documentsOf(application)[position]) notFound();
    application.signed.add(position);
    // Signing a document twice counts once, as signed is a set. The status test keeps a repeated
    // signature from moving a later application back to ACTIVATION.
    if (application.status === 'PRE_APPROVED' && application.signed.size === contractDocuments.length)
      moveTo(owner, application, 'ACTIVATION');
    response.json({ ...record, documents: documentsOf(application) });
  });

twoPhase(financeDocumentRoutes, `${DOCUMENTS}/signature`, {
  check(owner, { applicationNumber, documents }) {
    const names = (list: unknown) =>
      ((list ?? []) as Record<string, string>[]).map((one) => `${one['documentCode']} ${one['dmsReferenceId']}`).join();
    // Both lists become text made of code and reference and must match in order too. An empty list
    // is refused on its own, because it would equal that of an application that has no documents
    // yet.
    if (!names(documents) || names(documents) !== names(documentsOf(applicationOf(owner, applicationNumber)))) {
      refuse('DOCUMENTS', ["These aren't the documents of your application.", 'هذه ليست مستندات طلبك.']);
    }
  },
});
