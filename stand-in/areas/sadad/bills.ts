import { type Request, Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { fitsCriterion, isInPeriod } from '#stand-in/bank/search';
import { customer } from '#stand-in/bank/session';
import { twoPhase, type TwoPhaseResource } from '#stand-in/bank/two-phase';
import { type Person } from '#stand-in/data/people';

import { billerOf, describeBiller } from './billers.ts';
import { billsOf, billsReceipt, mobilesOf, nextNumber, paidOf, payLines, paymentsOf } from './ledger.ts';
import { checkMethod, checkTotal, linesOf, totalOf } from './payment-method.ts';
import { type Bill } from './samples.ts';

const JUSTICE = '169';
const statuses: Record<string, Wording> = {
  UNPAID: ['Unpaid', 'غير مدفوعة'],
  PARTIALLY_PAID: ['Partly paid', 'مدفوعة جزئياً'],
  PAID: ['Paid', 'مدفوعة'],
};

/** The bill that a request names. Every subscriber but "000" has one. */
function billOf(owner: Person, named: unknown): Bill {
  const { subscription } = Object(named);
  const biller = billerOf(Object(named).biller).id;
  if (!/^\d+$/.test(subscription) || subscription === '000') {
    refuse('SUBSCRIBER', [
      "The biller doesn't recognise this subscriber number. Check it and try again.",
      'رقم المشترك غير مسجّل لدى المفوتر. تحقق منه وحاول مرة أخرى.',
    ]);
  }
  const known = billsOf(owner).find((bill) => bill.biller === biller && bill.subscription === subscription);
  const bill = known ?? { biller, subscription, due: biller === JUSTICE ? 500 : 340, dueInDays: 10 };
  if (!known) billsOf(owner).push(bill);
  return bill;
}

function billJson(request: Request, { id, biller, subscription, nickname, due, dueInDays, isPartlyPaid }: Bill) {
  const status = due === 0 ? 'PAID' : isPartlyPaid ? 'PARTIALLY_PAID' : 'UNPAID';
  return {
    id,
    biller,
    billerDescription: describeBiller(request, billerOf(biller)),
    subscription,
    nickname,
    status,
    statusDescription: inLanguageOf(request, statuses[status]),
    dueDate: dayFromToday(dueInDays),
    amountBill: money(due),
    paymentTypeList: [{ id: 'POST' }],
  };
}

const withFee = ({ biller, due }: Bill) => (due ? totalOf([due, billerOf(biller).fee ?? 0]) : 0);

/** What a payment asks for, checked against what the bank knows to be due. */
function checkedLines(owner: Person, record: Record<string, unknown>) {
  const isSingle = !record['bills'];
  const lines = linesOf(isSingle ? [record['bill']] : record['bills']).map((sent) => {
    const bill = billOf(owner, sent);
    const value = valueOf((isSingle ? record : sent)['amount']);
    if (bill.due === 0) refuse('PAID', ['This bill is already paid.', 'هذه الفاتورة مدفوعة بالفعل.']);
    if (value > (isSingle ? withFee(bill) : bill.due))
      refuse('TOO_MUCH', [
        'This is more than the amount due. Enter a lower amount.',
        'المبلغ أكبر من المستحق. أدخل مبلغاً أقل.',
      ]);
    return { sent, bill, value, biller: billerOf(bill.biller), subscription: bill.subscription };
  });
  checkTotal(
    record['amount'],
    lines.map(({ value }) => value),
    lines.map(({ bill }) => bill),
  );
  checkMethod(owner, record, valueOf(record['amount']));
  return lines;
}

const payment: TwoPhaseResource = {
  check: (owner, record) => void checkedLines(owner, record),
  commit(owner, record, _body, request) {
    const lines = checkedLines(owner, record);
    const bills = payLines(request, record, lines).map((outcome, index) => {
      const { sent, bill, value } = lines[index];
      if (outcome.referenceId)
        Object.assign(bill, { due: Math.max(0, totalOf([bill.due, -value])), isPartlyPaid: true });
      return { ...sent, ...outcome };
    });
    return { ...(record['bills'] ? { bills } : { bill: bills[0] }), paidSuccessAmount: paidOf(lines) };
  },
  receipt: billsReceipt(['Bill payment', 'سداد الفواتير']),
};

const resource = '/private/v1/bills';

export const billRoutes = Router()
  .get(resource, (request, response) => {
    const { billerGroupId, billerId, subscribeNumber } = request.query;
    const found = billsOf(customer(request)).filter(
      ({ id, biller, subscription }) =>
        id &&
        fitsCriterion(billerGroupId, billerOf(biller).group) &&
        fitsCriterion(billerId, biller) &&
        fitsCriterion(subscribeNumber, subscription),
    );
    response.json(found.map((bill) => billJson(request, bill)));
  })
  .post(`${resource}/:billIndex/updateNickname`, (request, response) => {
    const owner = customer(request);
    const saved =
      [...billsOf(owner), ...mobilesOf(owner)].find(({ id }) => String(id) === request.params['billIndex']) ??
      notFound();
    saved.nickname =
      String(request.body?.nickname ?? '').trim() ||
      refuse('NAME_MISSING', ['Enter a short name.', 'أدخل اسماً مختصراً.']);
    response.json({});
  })
  .post(`${resource}/payments/inquiryBill`, (request, response) => {
    const bill = billOf(customer(request), request.body);
    response.json({ ...billJson(request, bill), totalAmount: money(withFee(bill)) });
  })
  .post(`${resource}/history`, (request, response) => {
    const asked = request.body ?? {};
    const found = paymentsOf(customer(request)).filter(
      ({ biller, channel, subscription, time }) =>
        fitsCriterion(asked.billerGroupId, biller.group) &&
        fitsCriterion(asked.billerId, biller.id) &&
        fitsCriterion(asked.channel, channel) &&
        fitsCriterion(asked.subscribeNumber, subscription) &&
        isInPeriod(time, asked),
    );
    response.json(
      found.map(({ biller, channel, reference, subscription, time, value }) => ({
        billAmount: money(value),
        billerId: biller.id,
        billerDescription: describeBiller(request, biller),
        channel,
        paymentDate: time,
        paymentTypeDesc: inLanguageOf(
          request,
          channel === 3 ? ['ATM', 'صراف آلي'] : ['Online banking', 'الخدمات المصرفية الإلكترونية'],
        ),
        sadadRefNum: String(reference),
        subscriberNumber: subscription,
      })),
    );
  });

twoPhase(billRoutes, `${resource}/payments`, payment);
twoPhase(billRoutes, `${resource}/multiPayments`, payment);

twoPhase(billRoutes, `${resource}/management`, {
  check(owner, { bill }) {
    if (billOf(owner, bill).id) refuse('SAVED', ['You have already saved this bill.', 'سبق أن حفظت هذه الفاتورة.']);
  },
  commit: (owner, { bill }) =>
    void Object.assign(billOf(owner, bill), { id: nextNumber(), nickname: Object(bill).nickname }),
});

twoPhase(billRoutes, `${resource}/delete`, {
  check(owner, { bill, type }) {
    if (type !== 'DELETE_BILL' || !billOf(owner, bill).id)
      refuse('NOT_SAVED', ['This bill is not among your saved ones.', 'هذه الفاتورة ليست ضمن فواتيرك المحفوظة.']);
  },
  commit: (owner, { bill }) => void Object.assign(billOf(owner, bill), { id: undefined, nickname: undefined }),
});
