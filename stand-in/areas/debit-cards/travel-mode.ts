/*
 * Manages travel notices on cards and the release of cards that were blocked as a risk. Each
 * customer has a remembered list of notices, which the routes read and change in place, and a
 * remembered list of risk cases, which is filtered by current card status on every read. Saving a
 * notice runs noticeFrom twice, first to refuse bad input and then to build what is stored. Both
 * lists hold the card objects themselves, so a status change made through a case shows wherever
 * that card object is read.
 */
import { type Request, Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { cardsOf, maskedNumber } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { needsNoCode } from './debit-cards.ts';
import { creditFamily, debitFamily, families, isDebitCard, type OwnCard, ownCard } from './families.ts';

/**
 * Also the list of accepted destinations: noticeFrom refuses a code that has no entry here.
 */
const countries: Record<string, Wording> = {
  BH: ['Bahrain', 'البحرين'],
  EG: ['Egypt', 'مصر'],
  FR: ['France', 'فرنسا'],
  DE: ['Germany', 'ألمانيا'],
  ID: ['Indonesia', 'إندونيسيا'],
  IT: ['Italy', 'إيطاليا'],
  JP: ['Japan', 'اليابان'],
  JO: ['Jordan', 'الأردن'],
  KW: ['Kuwait', 'الكويت'],
  MY: ['Malaysia', 'ماليزيا'],
  MA: ['Morocco', 'المغرب'],
  OM: ['Oman', 'عُمان'],
  QA: ['Qatar', 'قطر'],
  ES: ['Spain', 'إسبانيا'],
  TR: ['Türkiye', 'تركيا'],
  AE: ['United Arab Emirates', 'الإمارات العربية المتحدة'],
  GB: ['United Kingdom', 'المملكة المتحدة'],
  US: ['United States', 'الولايات المتحدة'],
};

/**
 * The card is the customer's own card object, not a copy, because the notice route finds notices
 * by comparing objects. Dates are kept as text.
 */
interface Notice {
  id: number;
  card: OwnCard;
  codes: string[];
  startDate: string;
  endDate: string;
}

/**
 * Only the customer who holds this card starts with a notice, running from 20 to 34 days ahead;
 * for others the list is empty. Routes add to and remove from this same array.
 */
const noticesOf = rememberedFor((owner: Person): Notice[] =>
  cardsOf(owner)
    .filter(({ number }) => number === '5100000000000016')
    .map((card) => ({ id: 1, card, codes: ['FR', 'IT'], startDate: dayFromToday(20), endDate: dayFromToday(34) })),
);

const countryJson = (request: Request, code: string) => ({
  code,
  name: inLanguageOf(request, countries[code] ?? code),
});
/**
 * Debit numbers are listed in full, credit numbers masked.
 */
const listedNumber = (card: OwnCard) => (isDebitCard(card) ? card.number : maskedNumber(card));
const travelCardJson = (card: OwnCard) => ({
  idCard: String(card.id),
  cardNumber: listedNumber(card),
  type: !isDebitCard(card) ? 'CREDIT' : card.isPlastic ? 'DEBIT' : 'VIRTUAL_DEBIT',
});

/**
 * Checks a request and gives the notice without its id, which the caller has to add or keep.
 */
function noticeFrom(owner: Person, { cards, destinations, startDate, endDate }: Record<string, unknown>) {
  // Accepts one card or a list of them, and takes just the first. Object keeps a missing card from
  // throwing here.
  const { idCard, type } = Object([cards].flat()[0]);
  const card = ownCard(type === 'CREDIT' ? creditFamily : debitFamily, owner, idCard);
  // One destination or a list both work: { code: 'FR' } gives ['FR'], and a missing value gives an
  // empty list, refused next.
  const codes = [destinations ?? []].flat().map((country) => String(Object(country).code));
  if (codes.length === 0 || codes.some((code) => !countries[code]))
    refuse('COUNTRY', ['Choose at least one country.', 'اختر دولة واحدة على الأقل.']);
  // Dates are compared as text, which relies on year, month and day standing in that order. A trip
  // that ends today passes, as does one that has already begun.
  if (!startDate || !endDate || String(endDate) < dayFromToday(0) || String(endDate) < String(startDate)) {
    refuse('DATES', ["Your trip can't end in the past.", 'لا يمكن أن تنتهي الرحلة في تاريخ مضى.']);
  }
  return { card, codes, startDate: String(startDate), endDate: String(endDate) };
}

/** The risk service has ids of its own: they count all cards that it has ever blocked for a customer. */
const riskCasesOf = rememberedFor((owner: Person) =>
  families
    .flatMap((family) => family.cardsOf(owner).map((card) => ({ family, card })))
    .filter(({ family, card }) => card.status === family.statuses.blocked)
    .map((entry, index) => ({ ...entry, cardId: `RB-${index + 1}` })),
);
/**
 * Filtering here instead of in the remembered list keeps the ids stable: once RB-1 is released,
 * the other case is still RB-2.
 */
const openRiskCases = (owner: Person) =>
  riskCasesOf(owner).filter(({ family, card }) => card.status === family.statuses.blocked);
/**
 * A case that has already been released is not found, just like an unknown id.
 */
const riskCase = (owner: Person, id: unknown) => openRiskCases(owner).find(({ cardId }) => cardId === id) ?? notFound();
const riskJson = ({ family, card, cardId }: ReturnType<typeof riskCase>) => ({
  cardId,
  accountType: family.type,
  cardNumber: listedNumber(card),
});

const travel = '/private/v1/travelMode';

export const travelModeRoutes = Router()
  .get(`${travel}/cards`, (request, response) => {
    response.json(families.flatMap((family) => family.cardsOf(customer(request))).map(travelCardJson));
  })
  .get(`${travel}/countries`, (request, response) => {
    response.json(Object.keys(countries).map((code) => countryJson(request, code)));
  })
  .post(`${travel}/delete/:id`, (request, response) => {
    // This must be the remembered array itself, since the splice below is what deletes the notice
    // for later requests.
    const notices = noticesOf(customer(request));
    const notice = notices.find(({ id }) => String(id) === request.params.id) ?? notFound();
    notices.splice(notices.indexOf(notice), 1);
    response.json({});
  })
  .get(`${travel}/riskBlockedCards`, (request, response) => {
    response.json({ cards: openRiskCases(customer(request)).map(riskJson) });
  })
  .get(`${travel}/riskBlockedCards/:cardId`, (request, response) => {
    const description = inLanguageOf(request, ['Online shop abroad', 'متجر إلكتروني خارج المملكة']);
    // Each case shows this same pending payment, dated yesterday.
    const pendingTransactions = [{ amount: money(1_899), date: dayFromToday(-1), description }];
    response.json({
      ...riskJson(riskCase(customer(request), request.params.cardId)),
      pendingTransactions,
      completedTransactions: [],
    });
  });

// The family is part of the path, as in notice/debit/:cardId, so each route looks the card up in
// the right family.
for (const family of families) {
  travelModeRoutes.get(`${travel}/notice/${family.type.toLowerCase()}/:cardId`, (request, response) => {
    const own = ownCard(family, customer(request), request.params['cardId']);
    const notices = noticesOf(customer(request)).filter(({ card }) => card === own);
    response.json(
      notices.map(({ id, card, codes, startDate, endDate }) => ({
        travelNoticeId: id,
        cards: [travelCardJson(card)],
        destinations: codes.map((code) => countryJson(request, code)),
        startDate,
        endDate,
      })),
    );
  });
}

twoPhase(travelModeRoutes, `${travel}/notice`, {
  ready: needsNoCode,
  check: (owner, record) => void noticeFrom(owner, record),
  commit(owner, record) {
    const notices = noticesOf(owner);
    // The id is compared strictly, so an id sent as text doesn't match and the request adds a new
    // notice.
    const known = notices.find(({ id }) => id === record['travelNoticeId']);
    // A new id is one above the highest in use: 1 for an empty list, 4 after 1 and 3. An existing
    // notice keeps its id.
    const id = known?.id ?? Math.max(0, ...notices.map((notice) => notice.id)) + 1;
    // The notice is changed in place. noticeFrom returns no id, so the assignment can't overwrite
    // it.
    if (known) Object.assign(known, noticeFrom(owner, record));
    else notices.push({ id, ...noticeFrom(owner, record) });
    return { travelNoticeId: id };
  },
});

twoPhase(travelModeRoutes, `${travel}/riskBlockedCardUpdate`, {
  ready: needsNoCode,
  check: (owner, { cardId }) => void riskCase(owner, cardId),
  // Making the card active is all that closes the case, because open cases are found by card
  // status.
  commit(owner, { cardId }) {
    const { card, family } = riskCase(owner, cardId);
    card.status = family.statuses.active;
  },
});
