/*
 * Lists a customer's eSal invoices and payer IDs, takes payments for invoices, and adds or deletes
 * payer IDs. Payers and invoices are remembered for each person, and the routes and both twoPhase
 * resources work on these same lists. A payment is validated by checkedLines in check and again in
 * commit, which then lowers the due amounts. One payment can succeed for some invoices and fail
 * for others, and the receipt shows the outcome for each line.
 */
import { type Request, Router } from 'express';

import { goesThrough, nextNumber } from '#stand-in/areas/sadad/ledger';
import { charge, checkMethod, checkTotal, linesOf, paidFrom, totalOf } from '#stand-in/areas/sadad/payment-method';
import { dayFromToday } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { isInPeriod } from '#stand-in/bank/search';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { nameOf, type Person } from '#stand-in/data/people';

import { type Invoice } from './samples.ts';
import { sampleInvoices, samplePayers } from './samples.ts';

/**
 * Cloned because adding and deleting change the list in place, which would otherwise alter the
 * samples. A person without samples starts with an empty list.
 */
const payersOf = rememberedFor((owner: Person) => structuredClone(samplePayers[owner.sample] ?? []));
const invoicesOf = rememberedFor((owner: Person) => structuredClone(sampleInvoices[owner.sample] ?? []));

/**
 * Object() turns null or undefined into an empty object, so a missing payer is simply not found.
 */
const findPayer = (owner: Person, named: unknown) =>
  payersOf(owner).find(({ payerId }) => payerId === Object(named).payerId);
const payerOf = (owner: Person, named: unknown) =>
  findPayer(owner, named) ?? refuse('PAYER', ["This payer ID isn't one of yours.", 'رقم الدافع هذا غير مسجّل لديك.']);
/**
 * Looks through all of the customer's invoices, including those that carry no payer ID.
 */
const invoiceOf = (owner: Person, named: unknown) =>
  invoicesOf(owner).find(({ invoiceNumber }) => invoiceNumber === Object(named).invoiceNumber) ??
  refuse('INVOICE', [
    'There is no invoice with this number. Check it and try again.',
    'لا توجد فاتورة بهذا الرقم. تحقق منه وحاول مرة أخرى.',
  ]);

/**
 * An invoice counts as paid once nothing is due. The bill id keeps the digits alone, so GC-2026-88
 * becomes 77202688. The lower range never exceeds what is due: if 220 of 250 is paid with a least
 * of 50, the remaining 30 is both the lowest and the highest amount.
 */
const invoiceJson = (request: Request, { invoiceNumber, supplierId, supplier, due, dueInDays, least }: Invoice) => ({
  invoiceNumber,
  supplierId,
  supplierName: inLanguageOf(request, supplier),
  buyerName: nameOf(customer(request)),
  sadadBillId: `77${invoiceNumber.replace(/\D/g, '')}`,
  invoiceStatus: due ? 'UNPAID' : 'PAID',
  dueAmount: money(due),
  dueDate: dayFromToday(dueInDays),
  partialPayment: !!least,
  lowerRange: money(Math.min(least ?? due, due)),
  upperRange: money(due),
});

/**
 * Returns the live invoices, not copies, so that commit can lower their due amounts. It refuses at
 * the first bad line, before anything is changed.
 */
function checkedLines(owner: Person, record: Record<string, unknown>) {
  const { invoicesDetail, totalAmount } = Object(record['sadadEsalInvoices']);
  const lines = linesOf(invoicesDetail).map((sent) => {
    const invoice = invoiceOf(owner, sent);
    // A payment amount counts only when the line is marked as partial; otherwise the due amount
    // that was sent is the value.
    const value = valueOf((sent['partialPayment'] && sent['paymentAmount']) || sent['dueAmount']);
    if (!invoice.due) refuse('PAID', ['This invoice is already paid.', 'هذه الفاتورة مدفوعة بالفعل.']);
    if (value > invoice.due)
      refuse('TOO_MUCH', [
        'This is more than the amount due. Enter a lower amount.',
        'المبلغ أكبر من المستحق. أدخل مبلغاً أقل.',
      ]);
    // Together with the upper bound this means 50 to 250 for an invoice of 250 with a least of 50.
    // Without a least, both bounds meet at the full amount.
    if (value < Math.min(invoice.least ?? invoice.due, invoice.due))
      refuse('TOO_LITTLE', [
        'This is less than the supplier accepts. Enter a higher amount.',
        'المبلغ أقل من الحد الذي يقبله المورد. أدخل مبلغاً أكبر.',
      ]);
    return { sent, invoice, value, text: invoice.supplier };
  });
  checkTotal(
    totalAmount,
    lines.map(({ value }) => value),
    lines.map(({ invoice }) => invoice),
  );
  checkMethod(owner, record, valueOf(totalAmount));
  return lines;
}

const resource = '/private/v1/sadad/esal';

export const esalRoutes = Router()
  .get(`${resource}/payer/list`, (request, response) => void response.json(payersOf(customer(request))))
  .post(
    `${resource}/invoice`,
    (request, response) => void response.json(invoiceJson(request, invoiceOf(customer(request), request.body))),
  )
  .post(`${resource}/invoices`, (request, response) => {
    // Refuses a payer ID the customer hasn't saved before any invoice is looked at.
    const { payerId } = payerOf(customer(request), request.body);
    const { amounts, dates, supplierName } = request.body;
    // Missing amounts leave the range open, from 0 to Infinity. Names are compared after
    // conversion to JSON, because the search text must match the supplier's name in the language
    // of the request. Invoices without a payer ID don't show up here.
    const content = invoicesOf(customer(request))
      .filter((invoice) => invoice.payerId === payerId)
      .filter(({ due }) => due >= (amounts?.amountFrom ?? 0) && due <= (amounts?.amountTo ?? Infinity))
      .map((invoice) => invoiceJson(request, invoice))
      .filter(
        (json) =>
          isInPeriod(json.dueDate, dates) &&
          json.supplierName.toLowerCase().includes(supplierName?.toLowerCase() ?? ''),
      );
    // Everything fits on one page, so the count serves for the page and the total.
    const count = content.length;
    response.json({
      page: {
        content,
        number: 0,
        first: true,
        last: true,
        numberOfElements: count,
        totalElements: count,
        totalPages: 1,
      },
    });
  });

twoPhase(esalRoutes, `${resource}/payments`, {
  check: (owner, record) => void checkedLines(owner, record),
  commit(owner, record, _body, request) {
    // Validated afresh, since an invoice may have been paid between check and commit.
    const lines = checkedLines(owner, record);
    // The outcome is decided once for each line, and the charge, the due amounts and the answer
    // all use this list.
    const paid = lines.filter(({ invoice }) => goesThrough(invoice.invoiceNumber));
    charge(owner, record, paid);
    // Paying 50 of 250 leaves 200 due. Lines that failed keep their due amount and can be paid
    // again.
    for (const { invoice, value } of paid) invoice.due = totalOf([invoice.due, -value]);
    const error = inLanguageOf(request, ["The supplier didn't accept this payment.", 'لم يقبل المورد هذه العملية.']);
    const invoicesDetail = lines.map((line) =>
      paid.includes(line)
        ? { ...line.sent, paymentStatus: 'success', response: { paymentReference: String(nextNumber()) } }
        : { ...line.sent, paymentStatus: 'failed', response: { error } },
    );
    // Sends the lines back with a status added to each, which the receipt reads to tell paid from
    // unpaid.
    return { sadadEsalInvoices: { ...Object(record['sadadEsalInvoices']), invoicesDetail } };
  },
  receipt: (record) => ({
    title: ['eSal payment', 'سداد فواتير «إيصال»'],
    lines: [[words.from, paidFrom(record)]],
    table: {
      columns: [{ heading: words.to, share: 2 }, { heading: words.status }, { heading: words.amount, isAmount: true }],
      rows: linesOf(Object(record['sadadEsalInvoices']).invoicesDetail).map((line) => [
        `${line['supplierName']} ${line['invoiceNumber']}`,
        line['paymentStatus'] === 'success' ? ['Paid', 'مدفوعة'] : ['Not paid', 'غير مدفوعة'],
        line['paymentAmount'] ?? line['dueAmount'],
      ]),
    },
  }),
});

twoPhase(esalRoutes, `${resource}/payer`, {
  check(owner, { action, payer, payers }) {
    // Every payer to be deleted must be one of the customer's own; the rules for a new ID below
    // don't apply.
    if (action === 'D') return linesOf(payers).forEach((named) => payerOf(owner, named));
    // A missing payer ID fails the pattern too, as does any action other than A or D.
    if (action !== 'A' || !/^\d{12}$/.test(Object(payer).payerId))
      refuse('PAYER', ['A payer ID has 12 digits.', 'يتكون رقم الدافع من 12 رقماً.']);
    if (findPayer(owner, payer))
      refuse('SAVED', ['You have already added this payer ID.', 'سبق أن أضفت رقم الدافع هذا.']);
  },
  commit(owner, { action, payer, payers }) {
    // payerOf refuses an unknown ID before splice runs. Without that, indexOf would give -1 and
    // splice would remove the last payer instead.
    const own = payersOf(owner);
    if (action === 'A') own.push({ payerId: Object(payer).payerId, shortName: Object(payer).shortName });
    else for (const named of linesOf(payers)) own.splice(own.indexOf(payerOf(owner, named)), 1);
  },
  // Adding sends one payer and deleting sends a list, so the single one is wrapped to share the
  // same lines.
  receipt: ({ action, payer, payers }) => ({
    title: action === 'A' ? ['Payer ID added', 'إضافة رقم دافع'] : ['Payer IDs deleted', 'حذف أرقام الدافعين'],
    lines: linesOf(payers ?? [payer]).map(
      (line) => [['Payer ID', 'رقم الدافع'], `${line['shortName']} ${line['payerId']}`] as const,
    ),
  }),
});
