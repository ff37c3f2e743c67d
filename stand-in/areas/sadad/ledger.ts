import { type Request } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { type PdfContent } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { counter, rememberedFor } from '#stand-in/bank/state';
import { words } from '#stand-in/bank/words';
import { type Person } from '#stand-in/data/people';

import { charge, linesOf, paidFrom, totalOf } from './payment-method.ts';
import { type PastPayment, samplePayments } from './samples.ts';
import { sampleBills, sampleMobiles } from './samples.ts';

/** Every bill that the customer has saved or asked about. */
export const billsOf = rememberedFor((owner: Person) => structuredClone(sampleBills[owner.sample] ?? []));
export const mobilesOf = rememberedFor((owner: Person) => structuredClone(sampleMobiles[owner.sample] ?? []));
/** Newest first. */
export const paymentsOf = rememberedFor((owner: Person) => samplePayments(owner.sample));

/** For ids and references alike. */
export const nextNumber = counter(800_000);

type Line = Pick<PastPayment, 'biller' | 'subscription' | 'value'>;

/** A number that ends in 99 is refused by its biller. */
export const goesThrough = (number: unknown): boolean => !String(number).endsWith('99');

/** Debits the lines that go through, notes them in the history, and answers how each has ended. */
export function payLines(request: Request, record: Record<string, unknown>, lines: readonly Line[]) {
  const owner = customer(request);
  const paid = lines.filter(({ subscription }) => goesThrough(subscription));
  charge(
    owner,
    record,
    paid.map(({ biller, value }) => ({ value, text: biller.name })),
  );
  return lines.map((line) => {
    if (!paid.includes(line)) {
      const reason = inLanguageOf(request, ["The biller didn't accept this payment.", 'لم يقبل المفوتر هذه العملية.']);
      return { executionStatus: 'FAILURE', errorDescription: reason };
    }
    const reference = nextNumber();
    const now = new Date();
    paymentsOf(owner).unshift({
      ...line,
      time: `${dayOf(now)}T${now.toTimeString().slice(0, 8)}`,
      channel: 5,
      reference,
    });
    return { executionStatus: 'SUCCESS', referenceId: reference };
  });
}

/** The receipt of a payment with one `bill` or several `bills`. */
export const billsReceipt =
  (title: Wording) =>
  (record: Record<string, unknown>): PdfContent => ({
    title,
    lines: [
      [words.date, dayOf(new Date(String(record['timestamp'])))],
      [words.from, paidFrom(record)],
      [words.total, record['paidSuccessAmount']],
    ],
    table: {
      columns: [
        { heading: words.to, share: 2 },
        { heading: words.reference },
        { heading: words.status },
        { heading: words.amount, isAmount: true },
      ],
      rows: linesOf(record['bills'] ?? [{ ...Object(record['bill']), amount: record['amount'] }]).map((bill) => [
        `${bill['billerDescription']} ${bill['subscription']}`,
        bill['referenceId'] ?? '-',
        bill['executionStatus'] === 'SUCCESS' ? ['Paid', 'مدفوعة'] : ['Not paid', 'غير مدفوعة'],
        bill['amount'],
      ]),
    },
  });

export const paidOf = (lines: readonly Line[]) =>
  money(totalOf(lines.filter(({ subscription }) => goesThrough(subscription)).map(({ value }) => value)));
