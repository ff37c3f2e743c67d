/*
 * Moves money between a customer's account and credit card in both directions. A payment raises
 * what is available on the card and reduces what is due; a cash advance lowers it by the amount
 * and the fee and credits the account with the amount alone. Each is a two-phase transaction whose
 * check refuses bad input, whose commit changes card, contract and bookings, and whose receipt
 * reads the reference that the commit returned. Both commits must fetch the contract before they
 * touch the available amount.
 */
import { Router } from 'express';

import { bookOnCard } from '#stand-in/areas/debit-cards/card-transactions';
import { creditFamily, newReference, ownCard } from '#stand-in/areas/debit-cards/families';
import { refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { activeAccount, money, valueOf } from '#stand-in/bank/money';
import type { PdfContent } from '#stand-in/bank/pdf';
import { type TransactionRecord, twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { book } from '#stand-in/data/bookings';

import { cardDetailJson, cardOf } from './cards.ts';
import { contractOf, namedCard, refuseInArrears } from './contracts.ts';

const resource = '/private/v1/cards';
const paymentTypes = ['MINIMUM', 'STATEMENT', 'BALANCE', 'OTHER'];
const paymentText: Wording = ['Credit card payment', 'سداد بطاقة ائتمانية'];
const advanceText: Wording = ['Cash advance', 'سلفة نقدية'];
/**
 * Fee and VAT together add 86.25 to what an advance takes from the card.
 */
const [FEE, VAT, MOST_ADVANCE] = [75, 11.25, 5_000];

export const cardPaymentRoutes = Router().get(
  `${resource}/ownPayments/cardDetailWithPaymentTypes/:cardId`,
  (request, response) => {
    response.json({
      cardDetail: cardDetailJson(request, cardOf(request)),
      availablePaymentTypes: paymentTypes,
      possiblePaymentTypes: paymentTypes,
      defaultPaymentType: 'MINIMUM',
    });
  },
);

const receiptOf = (
  title: Wording,
  card: unknown,
  account: unknown,
  { amount, fee, journalId }: TransactionRecord,
): PdfContent => ({
  title,
  lines: [
    [words.amount, money(valueOf(amount))],
    [words.fee, fee],
    [words.card, Object(card).number],
    [words.account, Object(account).number],
    [words.reference, journalId],
  ],
});

twoPhase(cardPaymentRoutes, `${resource}/ownPayments`, {
  // True up to and including 100.
  ready: (_owner, { amount }) => valueOf(amount) <= 100,
  check(owner, { card, paymentType }) {
    namedCard(owner, card);
    if (!paymentTypes.includes(String(paymentType)))
      refuse('PAYMENT_TYPE', ['Choose how much to pay.', 'اختر مبلغ السداد.']);
  },
  // This describes the account's side of the payment; the card's side is booked in the commit.
  debit: (_owner, { accountFrom, amount }) => ({
    account: accountFrom,
    value: valueOf(amount),
    text: paymentText,
    type: 'TRANSFER',
  }),
  commit(owner, record) {
    const card = namedCard(owner, record['card']);
    // The first call for a card derives the statement from what it owes at that moment. Fetched
    // after the available amount has grown, a new contract would already include the payment, and
    // the lines below would subtract it again.
    const contract = contractOf(card);
    const value = valueOf(record['amount']);
    card.available = money(card.available + value).value;
    // Neither amount goes below zero. Paying 1,000 towards a statement of 3,900 with a minimum of
    // 195 leaves 2,900 and 0.
    contract.statement = money(Math.max(0, contract.statement - value)).value;
    contract.minimumDue = money(Math.max(0, contract.minimumDue - value)).value;
    // Covering the minimum ends the arrears, so refuseInArrears lets the card through again. A
    // smaller payment leaves the code as it was.
    if (contract.minimumDue === 0) card.delinquentCode = '0';
    bookOnCard(card, { value, merchant: paymentText, type: 'TRANSFER' });
    return { journalId: newReference() };
  },
  receipt: (record) => receiptOf(paymentText, record['card'], record['accountFrom'], record),
});

twoPhase(cardPaymentRoutes, `${resource}/cashAdvance`, {
  create: () => ({ fee: money(FEE + VAT), feeWithoutVAT: money(FEE), vat: money(VAT) }),
  check(owner, { accountTo, amount, cardFrom }) {
    const card = namedCard(owner, cardFrom);
    const value = valueOf(amount);
    ownCard(creditFamily, owner, card, 'active');
    refuseInArrears(card);
    if (activeAccount(owner, accountTo).currency !== 'SAR')
      refuse('CURRENCY', ['Choose an account in SAR.', 'اختر حساباً بالريال.']);
    // The lowest of three caps applies. With a limit of 10,000 and 2,000 available they are 5,000,
    // 3,000 and 1,913.75, so 1,913.75 is the most. The negated comparison also refuses zero,
    // negative amounts and anything that isn't a number.
    if (!(value > 0) || value > Math.min(MOST_ADVANCE, money(card.limit * 0.3).value, card.available - FEE - VAT)) {
      refuse('AMOUNT', [
        'With the fee, this is more than your card allows. Enter a lower amount.',
        'المبلغ مع الرسوم يتجاوز ما تسمح به بطاقتك. أدخل مبلغاً أقل.',
      ]);
    }
  },
  commit(owner, { accountTo, amount, cardFrom }) {
    const card = namedCard(owner, cardFrom);
    const value = valueOf(amount);
    contractOf(card); // what is due stays as it was before the advance
    card.available = money(card.available - value - FEE - VAT).value;
    // The two bookings differ by the fee: for an advance of 1,000 the card shows -1,086.25 and the
    // account receives 1,000.
    bookOnCard(card, { value: -(value + FEE + VAT), merchant: advanceText, type: 'CASH' });
    book(activeAccount(owner, accountTo), { value, text: advanceText, type: 'TRANSFER' });
    return { availableBalance: money(card.available), journalId: newReference() };
  },
  receipt: (record) => receiptOf(advanceText, record['cardFrom'], record['accountTo'], record),
});
