/*
 * Lists the standing orders of an account by state and prints one as a PDF. orderJson also serves
 * orders that have no schedule: it works out dates from today and the order's id and presents them
 * as monthly, so those dates move on with the calendar.
 */
import { type Request, Router } from 'express';

import { accountJson, accountOf } from '#stand-in/areas/accounts/accounts';
import { dayOf } from '#stand-in/bank/dates';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPdf } from '#stand-in/bank/pdf';
import { words } from '#stand-in/bank/words';
import type { BankAccount, StandingOrder } from '#stand-in/data/accounts';

import { frequencies } from './new-standing-orders';

export function orderJson(request: Request, account: BankAccount, order: StandingOrder) {
  // An order without a currency of its own is in that of its account.
  const { id, to, value, currency = account.currency, schedule, templateId, hasNoReference } = order;
  const today = new Date();
  // Places the order in the coming month on the day after its id: id 4 falls on the 5th. Date
  // carries over what doesn't fit, so December leads to January and a large id to a later month.
  const next = new Date(today.getFullYear(), today.getMonth() + 1, id + 1);
  // A schedule holds the wording of its frequency and not the code, so the code is found by
  // comparing the English text; changing that text in frequencies would make orders already stored
  // fall back to M.
  return {
    id,
    fromAccount: accountJson(request, account),
    toAccount: { nickName: inLanguageOf(request, to) },
    amount: money(value, currency),
    startDate: schedule?.startDate ?? dayOf(next),
    endDate: schedule?.endDate ?? dayOf(new Date(next.getFullYear() + 1, next.getMonth(), next.getDate())),
    frequencyCode: Object.keys(frequencies).find((code) => frequencies[code][0] === schedule?.frequency[0]) ?? 'M',
    frequencyDescription: inLanguageOf(request, schedule?.frequency ?? ['Every month', 'كل شهر']),
    referenceNumber: hasNoReference ? null : `SO${1000 + id}`,
    templateId,
  };
}

export const standingOrderRoutes = Router()
  .get('/private/v3/accounts/:id/standingorders', (request, response) => {
    const account = accountOf(request);
    const inState = (state: StandingOrder['state']) =>
      account.standingOrders
        .filter((order) => order.state === state)
        .map((order) => orderJson(request, account, order));
    response.json({
      active: inState('active'),
      inactive: inState('inactive'),
      tundraInactive: inState('tundraInactive'),
    });
  })
  .post('/private/v1/accounts/standingorders/schedule/pdf', (request, response) => {
    // Expects the shape that orderJson gives, though toAccount may have a number in place of a
    // nickName. The startDate is printed as the next payment.
    const { referenceNumber, amount, startDate, frequencyDescription, toAccount } = request.body;
    sendPdf(response, {
      title: ['Standing order', 'أمر مستديم'],
      lines: [
        [words.beneficiary, toAccount?.nickName ?? toAccount?.number],
        [words.amount, amount],
        [['Next payment', 'الدفعة القادمة'], startDate],
        [['Repeat', 'التكرار'], frequencyDescription],
        [words.reference, referenceNumber],
      ],
    });
  });
