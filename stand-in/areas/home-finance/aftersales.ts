/*
 * Handles what a customer can do with a running home loan: settle it early, request an
 * authorisation letter, and download letters and contract documents. `loanNamed` resolves the loan
 * in a transaction record and `figuresOf` works out what a settlement costs; the details route and
 * the settlement share the latter, so the app can send back the amounts it was shown. A committed
 * settlement changes the remembered loan itself, which the loan routes then show as paid off.
 * Letters are kept as transactions and found again there when the PDF is requested.
 */
import { randomInt } from 'node:crypto';

import { Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { transactions, twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { loanOf, loansOf } from './loans.ts';
import { letterTypes, type Loan, sampleDocuments } from './samples.ts';

const settlements = '/private/v1/aftersales/applyEarlySettlement';
/**
 * Besides being a path, this identifies letters among the stored transactions, so the registration
 * at the end and the PDF lookup must use the same constant.
 */
const letters = '/private/v1/aftersales/request_authorization_letter';
const HOME_FINANCE = ['Home finance', 'التمويل العقاري'] as const;

/** The home loan that a body names. Its id and its number must belong together. */
function loanNamed(owner: Person, { loanAccount }: Record<string, unknown>): Loan {
  // `Object` makes a missing account an empty object, which matches no loan. The id is compared as
  // a number here, so "1" isn't accepted, whereas `loanOf` compares path text. A personal finance
  // contract is refused even when its id and number agree.
  const { id, number } = Object(loanAccount);
  const loan = loansOf(owner).find(
    (own) => own.id === id && own.number === number && own.loanType === 'RESIDENTIAL_FINANCE',
  );
  return loan ?? refuse('UNKNOWN_LOAN', ['Choose one of your home finance contracts.', 'اختر أحد تمويلاتك العقارية.']);
}

/**
 * With 68,000 left and a markup of 2,150.50, the total is 70,150.50. A loan with nothing left is
 * refused, which also stops a second settlement, since the commit sets `left` to 0.
 */
function figuresOf(owner: Person, { left, markup }: Loan) {
  if (!left) refuse('FULLY_PAID', ['This finance is already paid off.', 'هذا التمويل مسدَّد بالكامل.']);
  return {
    customerDetails: { idNumber: owner.id, fullName: owner.fullName },
    earlySettlementAmount: money(left),
    markupAmount: money(markup),
    totalAmount: money(left + markup),
  };
}

const documentsOf = (owner: Person) => sampleDocuments[owner.sample] ?? [];

export const aftersalesRoutes = Router()
  .get(`${settlements}/details/rfAccount/:id`, (request, response) => {
    response.json(figuresOf(customer(request), loanOf(request)));
  })
  .get(`${letters}/auth_letters`, (request, response) => {
    // The position in `letterTypes` serves as the id, and comes back as `letterIndex` in the
    // request for a letter.
    response.json(letterTypes.map((narrative, id) => ({ id, narrative: inLanguageOf(request, narrative) })));
  })
  .get(`${letters}/:id/pdfAuthLetter`, (request, response) => {
    const owner = customer(request);
    // The owner and the resource must match as well as the id, so another customer's letter, or a
    // settlement's id, is answered as not found.
    const { record } =
      transactions().find(
        (one) => one.id === request.params['id'] && one.resource === letters && one.owner === owner,
      ) ?? notFound();
    // A transaction exists before it is confirmed, so finding one isn't enough to hand out its
    // letter.
    if (record.state !== 'SUCCESS')
      refuse('UNCONFIRMED', ["This request hasn't been confirmed.", 'لم يتم تأكيد هذا الطلب.']);
    sendPdf(response, {
      title: ['Authorisation letter', 'خطاب تفويض'],
      lines: [
        [words.customer, owner.fullName],
        [HOME_FINANCE, loanNamed(owner, record).number],
        [words.description, letterTypes[Number(record['letterIndex'])]],
      ],
      paragraphs: [
        [
          'The bank authorises the customer to act for the property in this matter.',
          'يفوّض البنك العميل بإنهاء معاملات العقار في هذا الشأن.',
        ],
      ],
    });
  })
  .get('/private/v1/downloadContractList/docs', (request, response) => {
    // `index` is the position in the customer's own list; the download route below looks it up in
    // the same list.
    response.json(
      documentsOf(customer(request)).map((title, index) => ({
        index,
        documentNameDisplay: inLanguageOf(request, title),
      })),
    );
  })
  .get('/private/v1/downloadContractList/download_document_pdf/:index', (request, response) => {
    const owner = customer(request);
    // Text that isn't a number becomes NaN, which like a position past the end finds nothing.
    const title = documentsOf(owner)[Number(request.params['index'])] ?? notFound();
    sendPdf(response, { title, lines: [[words.customer, owner.fullName]] });
  });

twoPhase(aftersalesRoutes, settlements, {
  // Just the customer's details are taken over, but working out the figures already refuses a loan
  // that is paid off.
  create: (owner, record) => ({ customerDetails: figuresOf(owner, loanNamed(owner, record)).customerDetails }),
  check(owner, record) {
    const figures = figuresOf(owner, loanNamed(owner, record));
    const names = ['earlySettlementAmount', 'markupAmount', 'totalAmount'] as const;
    // All three amounts must equal those of the loan as it stands now, not merely the total.
    if (names.every((name) => valueOf(record[name]) === figures[name].value)) return;
    refuse('FIGURES', [
      'The settlement amount has changed. Go back to see the new one.',
      'تغيّر مبلغ السداد المبكر. ارجع للاطلاع على المبلغ الجديد.',
    ]);
  },
  debit: (_owner, { currentAccount, totalAmount }) => ({
    account: currentAccount,
    value: valueOf(totalAmount),
    text: ['Home finance settlement', 'سداد مبكر للتمويل العقاري'],
    type: 'TRANSFER',
  }),
  // The new values are worked out in full before `Object.assign` writes them, so both uses of
  // `loan.left` still see the old amount. For 782,000 paid and 68,000 left, `paid` becomes 850,000
  // and `payments` holds 68,000. The markup is debited but doesn't count as paid.
  commit(owner, record) {
    const loan = loanNamed(owner, record);
    Object.assign(loan, { paid: money(loan.paid + loan.left).value, left: 0, payments: [loan.left] });
    // The upper bound is exclusive, so the number has exactly eight digits.
    return { journalId: `RF${randomInt(1e7, 1e8)}` };
  },
  receipt: ({ currentAccount, journalId, loanAccount, totalAmount }) => ({
    title: ['Early settlement', 'السداد المبكر'],
    lines: [
      [words.from, Object(currentAccount).number],
      [HOME_FINANCE, Object(loanAccount).number],
      [words.total, money(valueOf(totalAmount))],
      [words.reference, journalId],
    ],
  }),
});

twoPhase(aftersalesRoutes, letters, {
  check(owner, record) {
    loanNamed(owner, record);
    // Testing the entry instead of the index lets letter 0 through and refuses an index outside
    // the list.
    if (!letterTypes[valueOf(record['letterIndex'])]) refuse('LETTER', ['Choose a letter.', 'اختر نوع الخطاب.']);
  },
});
