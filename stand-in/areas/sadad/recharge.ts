/*
 * Lets a customer list and save mobile numbers, delete them, and top up several in one payment.
 * The saved numbers live in the array that mobilesOf returns, and the add and delete handlers
 * change that array in place. A top-up goes through checkedLines when it is created and again when
 * it is committed, so the amounts shown and the amounts paid come from the same calculation. VAT
 * is worked out per line, on top of the chosen amount.
 */
import { Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';
import { type Person } from '#stand-in/data/people';

import { billsReceipt, mobilesOf, nextNumber, paidOf, payLines } from './ledger.ts';
import { checkMethod, checkTotal, linesOf, totalOf } from './payment-method.ts';

/**
 * The keys also decide which billers a customer may save, and the values are what the app sends as
 * the type of a list or a top-up.
 */
const operators: Record<string, string> = {
  '001': 'SAWA',
  '005': 'MOBILY',
  '151': 'VIRGIN',
  '184': 'LEBARA',
  '044': 'ZAIN',
};
const VAT_RATE = 0.15;

/**
 * Object() turns null or undefined into an empty object, so a malformed entry simply matches
 * nothing instead of throwing. Both biller and subscription have to agree.
 */
const findMobile = (owner: Person, named: unknown) =>
  mobilesOf(owner).find(
    ({ biller, subscription }) => biller === Object(named).biller && subscription === Object(named).subscription,
  );
const mobileOf = (owner: Person, named: unknown) =>
  findMobile(owner, named) ??
  refuse('UNKNOWN_NUMBER', ['This number is not among your saved ones.', 'هذا الرقم ليس ضمن أرقامك المحفوظة.']);

function checkedLines(owner: Person, record: Record<string, unknown>) {
  const lines = linesOf(record['bills']).map((sent) => {
    const mobile = mobileOf(owner, sent);
    const name = operators[mobile.biller];
    // One top-up covers one operator: the first number with another one stops the whole request.
    if (name !== record['mobilityType'])
      refuse('OPERATOR', ['All numbers must be with the same operator.', 'يجب أن تكون الأرقام كلها لدى المشغّل نفسه.']);
    const chosen = valueOf(sent['amount']);
    // A chosen amount of 50 gives 7.5 of VAT, so this line costs 57.5.
    const vat = money(chosen * VAT_RATE).value;
    // The order of the spreads matters: the saved number overrides what the client sent, and the
    // calculated amounts override both.
    const json = {
      ...sent,
      ...mobile,
      billerDescription: name,
      rechargeAmount: money(chosen),
      vatAmount: money(vat),
      amount: money(chosen),
      dueDate: dayFromToday(0),
    };
    return {
      json,
      chosen,
      value: totalOf([chosen, vat]),
      subscription: mobile.subscription,
      biller: { id: mobile.biller, name: [name, name] as const },
    };
  });
  // checkTotal gets the chosen amounts without VAT, while checkMethod below gets the sum with it.
  // For top-ups of 50 and 100 that is 150 here and 172.5 there.
  checkTotal(
    record['amount'],
    lines.map(({ chosen }) => chosen),
    lines.map(({ subscription }) => subscription),
  );
  checkMethod(owner, record, totalOf(lines.map(({ value }) => value)));
  return lines;
}

const resource = '/private/v1/bills/mobility';

export const rechargeRoutes = Router()
  .get(`${resource}/list`, (request, response) => {
    response.json(mobilesOf(customer(request)).filter(({ biller }) => operators[biller] === request.query['type']));
  })
  .get(
    `${resource}/amounts`,
    (_request, response) => void response.json([20, 50, 100, 200].map((value) => money(value))),
  );

twoPhase(rechargeRoutes, `${resource}/add`, {
  check(owner, { bill }) {
    // The number must be 12 digits in international form, 9665 and eight more; the local form
    // starting with 05 is refused.
    if (!operators[Object(bill).biller] || !/^9665\d{8}$/.test(Object(bill).subscription))
      refuse('NUMBER', ['Enter a Saudi mobile number.', 'أدخل رقم جوال سعودياً.']);
    if (findMobile(owner, bill)) refuse('SAVED', ['You have already saved this number.', 'سبق أن حفظت هذا الرقم.']);
  },
  commit(owner, { bill }) {
    const { biller, subscription, nickname, fullname } = Object(bill);
    const mobile = { id: nextNumber(), biller, subscription, nickname, fullname };
    mobilesOf(owner).push(mobile);
    return { bill: { ...Object(bill), ...mobile } };
  },
});

twoPhase(rechargeRoutes, `${resource}/delete`, {
  // Looks every number up just to refuse an unknown one before commit removes anything.
  check: (owner, { bills }) => linesOf(bills).forEach((bill) => mobileOf(owner, bill)),
  commit: (owner, { bills }) =>
    linesOf(bills).forEach((bill) => mobilesOf(owner).splice(mobilesOf(owner).indexOf(mobileOf(owner, bill)), 1)),
});

twoPhase(rechargeRoutes, `${resource}/recharge`, {
  create(owner, record) {
    const lines = checkedLines(owner, record);
    return {
      bills: lines.map(({ json }) => json),
      totalRechargeAmount: money(valueOf(record['amount'])),
      totalRechargeAmountWithTotalVat: money(totalOf(lines.map(({ value }) => value))),
    };
  },
  // Outcomes are matched to lines by position. The amount is then replaced by the one with VAT, so
  // a line that create showed as 50 comes back as 57.5.
  commit(owner, record, _body, request) {
    const lines = checkedLines(owner, record);
    const bills = payLines(request, record, lines).map((outcome, index) => ({
      ...lines[index].json,
      ...outcome,
      amount: money(lines[index].value),
    }));
    return { bills, paidSuccessAmount: paidOf(lines) };
  },
  receipt: billsReceipt(['Mobile top-up', 'شحن الجوال']),
});
