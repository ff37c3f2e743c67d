import { Router } from 'express';

import { cardJson } from '#stand-in/areas/credit-cards/cards';
import { bookOnCard } from '#stand-in/areas/debit-cards/card-transactions';
import { refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { cardsOf } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { pointsOf } from './membership.ts';

/** By the card's id. */
const terms = [
  { multiplesRedeemable: 100, pointsRatio: 100, minPointsLimit: 1_000, maxPointsLimit: 5_000 },
  { multiplesRedeemable: 300, pointsRatio: 250, minPointsLimit: 300, maxPointsLimit: 20_000 },
];

function cashbackOf(owner: Person, { amountPoints, last4Digits, nationalId }: Record<string, unknown>) {
  const card = cardsOf(owner).find(({ id, number }) => terms[id] && number.slice(-4) === last4Digits);
  if (!card || nationalId !== owner.id)
    return refuse('CARD', ["This card can't receive cashback.", 'هذه البطاقة غير مؤهلة للاسترداد النقدي.']);
  const { multiplesRedeemable, pointsRatio, minPointsLimit, maxPointsLimit } = terms[card.id];
  const points = Number(amountPoints);
  if (points > pointsOf(owner).total)
    refuse('POINTS', ["You don't have that many points. Choose fewer.", 'رصيد نقاطك غير كافٍ. اختر عدداً أقل.']);
  const isStep = points % multiplesRedeemable === 0 || points === maxPointsLimit;
  if (!isStep || points < minPointsLimit || points > maxPointsLimit)
    refuse('POINTS', ["This number of points can't be redeemed.", 'لا يمكن استبدال هذا العدد من النقاط.']);
  return { card, points, amount: money(points / pointsRatio) };
}

const resource = '/private/v1/cards/rewards/cashback';

export const cashbackRoutes = Router().get(
  `${resource}/eligible_cards/:membershipNumber/:nationalId`,
  (request, response) => {
    const cards = cardsOf(customer(request)).filter(({ isPrepaid }) => !isPrepaid);
    response.json(
      cards.map((card) => ({
        cardType: cardJson(request, card).cardType,
        first4Digits: card.number.slice(0, 4),
        last4Digits: card.number.slice(-4),
        cashbackEligible: !!terms[card.id],
        ...terms[card.id],
      })),
    );
  },
);

twoPhase(cashbackRoutes, resource, {
  check: (owner, record) => void cashbackOf(owner, record),
  commit(owner, record) {
    const { card, points, amount } = cashbackOf(owner, record);
    pointsOf(owner).total -= points;
    card.available = money(card.available + amount.value).value;
    bookOnCard(card, { value: amount.value, merchant: ['Mura cashback', 'استرداد نقدي من مورا'], type: 'REFUND' });
    return { redeemedPoints: points, cashbackAmount: amount, cashbackSuccess: true, transactionId: record.id };
  },
  receipt: ({ redeemedPoints, cashbackAmount, last4Digits }) => ({
    title: ['Cashback', 'استرداد نقدي'],
    lines: [
      [['Points', 'النقاط'], redeemedPoints],
      [['Card', 'البطاقة'], last4Digits],
      [words.amount, cashbackAmount],
    ],
  }),
});
