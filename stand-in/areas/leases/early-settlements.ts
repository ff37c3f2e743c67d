/*
 * Settles a car lease early, either by paying from an account at once or through a quote that is
 * paid separately. Paying from an account checks the papers and settles within the transaction. A
 * quote moves from quoted through askedOnce to paid as the payment route is asked, and the
 * documents route then checks the papers and settles. Settlements are kept per customer by lease
 * id, and an existing entry blocks a new request for that lease.
 */
import { randomInt } from 'node:crypto';

import { type Request, Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { type TransactionRecord, twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { leaseNamed, leaseOf, obstaclesOf } from './leases.ts';
import { repay } from './payments.ts';
import { IN_PROGRESS, type Lease } from './samples.ts';

/** The rest is profit that the bank gives up. */
const SHARE_TO_PAY = 0.964;
const TRANSFER_FEE = 500;
/**
 * A sum, not a rate: it is added as it stands and doesn't follow TRANSFER_FEE.
 */
const VAT = 75;

interface Settlement {
  record: TransactionRecord;
  /** The first question after a quote finds nothing, the second finds the money. */
  stage: 'quoted' | 'askedOnce' | 'paid' | 'settled';
}

const path = '/private/v1/earlySettlement';
const settlementsOf = rememberedFor((_owner: Person) => new Map<number, Settlement>());
const settledLease = (owner: Person, { accountIndex, accountNumber }: Record<string, unknown>) =>
  leaseNamed(owner, accountIndex, accountNumber);

/**
 * Leaves out a settled entry, so for that lease the status route answers false and preload works
 * out figures instead of returning the record.
 */
function openQuote(request: Request): Settlement | undefined {
  const settlement = settlementsOf(customer(request)).get(leaseOf(request).id);
  return settlement?.stage === 'settled' ? undefined : settlement;
}

/**
 * With 100,000 left, the principal is 96,400, and 500 plus 75 bring the total to 96,975.
 */
function figuresOf({ id, number, left }: Lease) {
  const principal = money(left * SHARE_TO_PAY);
  const amount = money(principal.value + TRANSFER_FEE + VAT);
  const feesDto = {
    earlySettlementAmount: principal.display,
    earlySettlementCurrency: principal.currency,
    ownerShipTransferFees: money(TRANSFER_FEE).display,
    ownerShipTransferFeesVAT: money(VAT).display,
    totalAmountToBePaid: amount.display,
    totalAmountToBePaidCurrency: amount.currency,
  };
  return { accountIndex: id, accountNumber: number, amount, feesDto };
}

function checkPapers(
  { needsInspection }: Lease,
  { complaintUpdateRequest, deliveryAddress }: Record<string, unknown>,
): void {
  const files: unknown[] = Object(complaintUpdateRequest).filesBase64 ?? [];
  // Other kinds of file don't count: two PDFs and a photo are too few for a lease that needs
  // inspection, which takes three PDFs.
  const pdfs = files.filter((file) => String(Object(file).description).startsWith('data:application/pdf'));
  if (pdfs.length < (needsInspection ? 3 : 2)) refuse('DOCUMENTS', ['A document is missing.', 'أحد المستندات ناقص.']);
  if (!Object(deliveryAddress).city) refuse('ADDRESS', ['Enter a delivery address.', 'أدخل عنوان التوصيل.']);
}

function settle(lease: Lease): void {
  repay(lease, lease.left);
  lease.transferStatus = IN_PROGRESS;
}

export const earlySettlementRoutes = Router()
  .get(`${path}/check/:id`, (request, response) => {
    const lease = leaseOf(request);
    // The flag is true for a settled lease as well, unlike the status route, which looks for an
    // open quote.
    response.json({ ...obstaclesOf(lease), earlyAlreadyExists: settlementsOf(customer(request)).has(lease.id) });
  })
  .get(`${path}/preload/:id`, (request, response) => {
    response.json(openQuote(request)?.record ?? figuresOf(leaseOf(request)));
  })
  .get(`${path}/status/:id`, (request, response) => void response.json(!!openQuote(request)))
  .get(`${path}/payment/:id`, (request, response) => {
    const quote = openQuote(request);
    // Asking moves the quote on: the first request makes it askedOnce and answers false, the
    // second makes it paid and answers true, and later ones leave it at paid.
    if (quote) quote.stage = quote.stage === 'quoted' ? 'askedOnce' : 'paid';
    response.json(quote?.stage === 'paid');
  })
  .post(`${path}/:id/documents`, (request, response) => {
    const owner = customer(request);
    // The id here is the record's, while the other routes find the lease through leaseOf. Settled
    // entries are searched too, so that a repeated request still gets its record.
    const settlement =
      [...settlementsOf(owner).values()].find(({ record }) => record.id === request.params['id']) ?? notFound();
    // Sent again after a lost response, it changes nothing.
    if (settlement.stage !== 'settled') {
      if (settlement.stage !== 'paid') refuse('UNPAID', ["Your payment hasn't reached us yet.", 'لم تصلنا دفعتك بعد.']);
      const lease = settledLease(owner, settlement.record);
      // The papers are checked before anything changes, so after a refusal the stage is still paid
      // and the documents can be sent again.
      checkPapers(lease, request.body);
      settle(lease);
      settlement.stage = 'settled';
    }
    response.json(settlement.record);
  });

twoPhase(earlySettlementRoutes, path, {
  create: (owner, record) => ({ feesDto: figuresOf(settledLease(owner, record)).feesDto }),
  check(owner, record) {
    const lease = settledLease(owner, record);
    // A quote that hasn't been paid blocks a new request too, since it already has an entry.
    if (!lease.left || settlementsOf(owner).has(lease.id)) {
      refuse('ALREADY_SETTLED', ['This lease is already being settled.', 'يوجد طلب سداد مبكر لهذا العقد.']);
    }
    if (lease.hasFines || lease.needsRenewal)
      refuse('CAR', ["This car can't be transferred yet.", 'لا يمكن نقل ملكية هذه السيارة بعد.']);
    // The total is worked out again from what is left now, so figures from before a change are
    // refused.
    if (valueOf(record['amount']) !== figuresOf(lease).amount.value) {
      refuse('FIGURES', [
        'The settlement amount has changed. Go back to see the new one.',
        'تغيّر مبلغ السداد المبكر. ارجع للاطلاع على المبلغ الجديد.',
      ]);
    }
    // Without an account to pay from, the papers come later through the documents route.
    if (record['accountFrom']) checkPapers(lease, record);
  },
  debit: (_owner, { accountFrom, amount }) =>
    accountFrom
      ? {
          account: accountFrom,
          value: valueOf(amount),
          text: ['Car lease settlement', 'سداد مبكر للتمويل التأجيري'],
          type: 'TRANSFER',
        }
      : undefined,
  commit(owner, record) {
    const lease = settledLease(owner, record);
    const isPaid = !!record['accountFrom'];
    if (isPaid) settle(lease);
    // The record is kept with its stage so that preload and the documents route can return it.
    // Paying from an account skips the stages in between.
    settlementsOf(owner).set(lease.id, { record, stage: isPaid ? 'settled' : 'quoted' });
    // randomInt excludes its upper bound, so the reference has ten digits and starts with 1.
    return { siebelReference: String(randomInt(1e9, 2e9)), sadadBiller: isPaid ? null : ['Orla 207', 'أورلا 207'] };
  },
  receipt: ({ accountFrom, accountNumber, amount, siebelReference }) => ({
    title: ['Early settlement', 'السداد المبكر'],
    lines: [
      [words.from, Object(accountFrom).number],
      [['Car lease', 'التمويل التأجيري'], accountNumber],
      [words.total, money(valueOf(amount))],
      [words.reference, siebelReference],
    ],
  }),
});
