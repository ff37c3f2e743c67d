/*
 * Lets a customer look at share offerings, subscribe to one and sell a holding. Offerings and
 * holdings come from investmentsOf and are found by index through withIndex. Subscribing sets
 * datePaid on the offering, which changes its detail response and blocks a second subscription.
 * Selling removes the holding and adds the proceeds to its portfolio's cash. Both transactions
 * work out company and total in create and share one receipt layout.
 */
import { type Request, Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import type { PdfContent } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { setting } from '#stand-in/bank/settings';
import { counter } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { portfolioNumberOf } from './portfolios.ts';
import { investmentsOf, type Offering } from './samples.ts';

type Asked = Record<string, unknown>;

const ipos = '/private/v1/ipos';
/**
 * One count serves the detail response, the check in create and the total, so the three can't
 * disagree.
 */
const SUBSCRIBERS = 3;
const SHARES = { least: 10, most: 1000, step: 10 };

const isMarketOpen = setting('ipoMarket', true);
const nextNumber = counter(880_400);
const nextJournal = () => `IP${nextNumber()}`;

/**
 * A null price marks an offering that hasn't opened: it runs from 14 to 21 days ahead. A priced
 * one began 5 days ago and ends in 6.
 */
const offeringJson = (request: Request, { index, name, price }: Offering) => ({
  index,
  name: inLanguageOf(request, name),
  amountShare: price === null ? null : money(price),
  startDate: dayFromToday(price === null ? 14 : -5),
  endDate: dayFromToday(price === null ? 21 : 6),
  minimumShareNumber: String(SHARES.least),
  maximumShareNumber: String(SHARES.most),
  multiShare: String(SHARES.step),
});

/**
 * Compares the stored index, not the place in the list, so the others can still be found after a
 * holding is sold. The index has to arrive as a string: '1' matches, the number 1 is refused.
 */
const withIndex = <T extends { index: number }>(list: T[], index: unknown): T =>
  list.find((one) => String(one.index) === index) ??
  refuse('UNKNOWN_COMPANY', ['This company is no longer available.', 'هذه الشركة لم تعد متاحة.']);
const offeringOf = (owner: Person, { companyIndex }: Asked) => withIndex(investmentsOf(owner).offerings, companyIndex);
const holdingOf = (owner: Person, { companyIndex }: Asked) => withIndex(investmentsOf(owner).holdings, companyIndex);

export const ipoRoutes = Router()
  .get(`${ipos}/subscriptions`, (request, response) => {
    response.json(investmentsOf(customer(request)).offerings.map((offering) => offeringJson(request, offering)));
  })
  .get(`${ipos}/subscriptions/:index`, (request, response) => {
    const offering = offeringOf(customer(request), { companyIndex: request.params['index'] });
    const { datePaid } = offering;
    const subscriber = { nin: customer(request).id, noOfSubscriber: SUBSCRIBERS };
    // One of the two inner responses is sent: the first, with datePaid, once the customer has
    // subscribed, and the second before that.
    response.json({
      ipoCompanyInfoResponse: offeringJson(request, offering),
      ipoInquiryResponse: datePaid
        ? { ipoInquiryRegisterResponse: { ...subscriber, datePaid } }
        : { ipoInquiryNewResponse: subscriber },
    });
  })
  .get(`${ipos}/capital_increase`, (request, response) => {
    response.json([offeringJson(request, { index: 0, name: ['Tuwaiq Cement', 'أسمنت طويق'], price: 40 })]);
  })
  .get(`${ipos}/selling_company`, (request, response) => {
    response.json(
      investmentsOf(customer(request)).holdings.map(({ index, name, portfolioId, price, quantity }) => ({
        index,
        quantity,
        symbolDescription: inLanguageOf(request, name),
        portFolioNumber: portfolioNumberOf(portfolioId),
        currentValue: money(price),
      })),
    );
  })
  .get(`${ipos}/open_market_reminder/time`, (_request, response) => {
    response.json({
      marketOpen: isMarketOpen(),
      openHour: '10',
      openMin: '00',
      openMeridiem: 'AM',
      closeHour: '03',
      closeMin: '00',
      closeMeridiem: 'PM',
    });
  })
  .put(`${ipos}/open_market_reminder`, (request, response) => {
    // A missing date is tested as the text undefined, fails the pattern and is refused as well.
    if (!/^\d\d\/\d\d\/\d{4}$/.test(request.body?.activeSince)) refuse('DATE', 'A reminder needs a day.');
    response.json({});
  });

/**
 * numberOfShares comes from the request in a subscription and from create in a sale, so both
 * records must carry it under this name.
 */
const receiptOf =
  (title: Wording) =>
  ({ company, date, journal, numberOfShares, totalAmount }: Asked): PdfContent => ({
    title,
    lines: [
      [words.date, date],
      [['Company', 'الشركة'], company],
      [['Shares', 'عدد الأسهم'], numberOfShares],
      [words.total, totalAmount],
      [words.reference, journal],
    ],
  });

twoPhase(ipoRoutes, `${ipos}/subscriptionsRegister`, {
  create(owner, record) {
    const { name, price } = offeringOf(owner, record);
    const shares = Number(record['numberOfShares']);
    // Has to come before the total, where Number would turn a null price into 0.
    if (price === null) refuse('NO_PRICE', ['This IPO has no price yet.', 'لم يُحدد سعر هذا الطرح بعد.']);
    if (record['acceptedTermsAndConditions'] !== true) refuse('TERMS', 'The terms were not accepted.');
    if (record['numberOfSubscriber'] !== SUBSCRIBERS) refuse('SUBSCRIBERS', 'The number of subscribers is wrong.');
    // Negating the whole condition also refuses NaN, which a missing number becomes, since
    // comparisons with it are false. 25 shares fail on the remainder of 5.
    if (!(shares >= SHARES.least && shares <= SHARES.most && shares % SHARES.step === 0)) {
      refuse('SHARES', ['Ask for 10 to 1,000 shares, in multiples of 10.', 'اطلب من 10 إلى 1,000 سهم، بمضاعفات 10.']);
    }
    // 20 shares at 40 for 3 subscribers come to 2,400.
    return { company: name, totalAmount: money(Number(price) * shares * SUBSCRIBERS) };
  },
  check(owner, record) {
    if (offeringOf(owner, record).datePaid)
      refuse('ALREADY_SUBSCRIBED', ['You have already subscribed to this IPO.', 'سبق أن اكتتبت في هذا الطرح.']);
  },
  debit: (_owner, { accountIndex, totalAmount }) => ({
    account: accountIndex,
    value: valueOf(totalAmount),
    text: ['IPO subscription', 'اكتتاب'],
    type: 'TRANSFER',
  }),
  commit(owner, record) {
    // Written to the stored offering: from here on check refuses another subscription and the
    // detail route answers with this date.
    offeringOf(owner, record).datePaid = dayFromToday(0);
    return { date: dayFromToday(0), journal: nextJournal() };
  },
  receipt: receiptOf(['IPO subscription', 'اكتتاب']),
});

twoPhase(ipoRoutes, `${ipos}/selling`, {
  create(owner, record) {
    const { name, portfolioId, price, quantity } = holdingOf(owner, record);
    // The comparison is strict and between numbers: for portfolio 31 the request must hold
    // 9000131, not the same digits as a string.
    if (record['portifolioNumber'] !== portfolioNumberOf(portfolioId))
      refuse('PORTFOLIO', 'The shares lie in another portfolio.');
    // A sale covers the whole holding at its stored price: 40 shares at 12.50 give 500.
    return { company: name, numberOfShares: quantity, totalAmount: money(price * quantity) };
  },
  check() {
    if (!isMarketOpen()) refuse('MARKET_CLOSED', ['The market is closed right now.', 'السوق مغلق الآن.']);
  },
  ready: (owner) => owner.sample === 'basim02',
  commit(owner, record) {
    const { holdings, portfolios } = investmentsOf(owner);
    const sold = holdingOf(owner, record);
    // Both lookups come before the first change, so a missing portfolio leaves the cash and the
    // holding as they were.
    const portfolio = portfolios.find(({ id }) => id === sold.portfolioId) ?? notFound();
    portfolio.cash += valueOf(record['totalAmount']);
    holdings.splice(holdings.indexOf(sold), 1);
    return { date: dayFromToday(0), journal: nextJournal() };
  },
  receipt: receiptOf(['Sale of shares', 'بيع أسهم']),
});
