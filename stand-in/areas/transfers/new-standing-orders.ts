/*
 * Creates standing orders through one two-phase resource for each family of recipients, and lists
 * the frequencies on offer. A family's function checks the request and finds the paying account
 * and the recipient; the handlers around it are the same for all families. Both check and commit
 * work out the parties and the schedule afresh from the record, so a rule broken between the two
 * steps still stops the order.
 */
import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { counter } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { BankAccount } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';

import { refuseRecipient } from './beneficiaries.ts';
import { charityOf } from './donations.ts';
import { feeOf, segmentsOf } from './fees.ts';
import {
  activeBeneficiary,
  type Asked,
  currencyOf,
  nextReference,
  ownAccountsOf,
  paymentReceipt,
  sourceOf,
} from './payments.ts';

export const frequencies: Readonly<Record<string, Wording>> = {
  D: ['Every day', 'كل يوم'],
  W: ['Every week', 'كل أسبوع'],
  M: ['Every month', 'كل شهر'],
};
const nextId = counter(100);

/** Reads "2025-3-5". Orders neither start nor end on a weekend or from the 28th to the 30th. */
function allowedDay(text: unknown): string {
  // A missing or unreadable part becomes NaN and the date invalid. getDate() then gives NaN, which
  // equals nothing, so the text is refused below.
  const [year = NaN, month = NaN, day = NaN] = String(text).split('-').map(Number);
  // Date counts months from 0 and carries over days that don't exist: "2025-2-30" becomes 2 March,
  // and the check below notices that 2 is not 30.
  const date = new Date(year, month - 1, day);
  // getDay() starts with Sunday as 0, so 5 and 6 are Friday and Saturday. The 31st is allowed.
  if (date.getDate() !== day || date.getDay() >= 5 || (day >= 28 && day <= 30)) {
    refuse('DATE', [
      'Choose a day from Sunday to Thursday, other than the 28th to the 30th.',
      'اختر يوماً من الأحد إلى الخميس، عدا الأيام من 28 إلى 30.',
    ]);
  }
  return dayOf(date);
}

export function scheduleOf(record: Asked) {
  const [startDate, endDate] = [allowedDay(record['startDate']), allowedDay(record['endDate'])];
  if (endDate < startDate)
    refuse('DATE', ['The last date must come after the first.', 'يجب أن يكون تاريخ الانتهاء بعد تاريخ البدء.']);
  const frequency =
    frequencies[String(record['frequencyTransfer'])] ??
    refuse('FREQUENCY', ['Choose how often to send.', 'اختر التكرار.']);
  return { startDate, endDate, frequency };
}

type Parties = (owner: Person, record: Asked) => { from: BankAccount; to: Wording | string; templateId?: string };

/**
 * Makes the function of a family from the types it accepts, so a LOCAL beneficiary is refused
 * under bank. The beneficiary's currency is passed on because sourceOf accepts amounts in it.
 */
const toBeneficiary =
  (...types: string[]): Parties =>
  (owner, record) => {
    const { currency, id, name, nickName, type } = activeBeneficiary(owner, record);
    if (!types.includes(type)) refuseRecipient();
    return { from: sourceOf(owner, record, currency), to: nickName ?? name, templateId: String(id) };
  };

const families: Readonly<Record<string, Parties>> = {
  own(owner, record) {
    const { from, to } = ownAccountsOf(owner, record);
    return { from, to: to.nickName };
  },
  bank: toBeneficiary('BANK', 'FLEET'),
  local: toBeneficiary('LOCAL'),
  intl: toBeneficiary('INTERNATIONAL'),
  donations: (owner, record) => ({ from: sourceOf(owner, record), to: charityOf(record).name }),
};

export const newStandingOrderRoutes = Router().get(
  '/private/v1/accounts/standingorders/frequencies',
  (request, response) => {
    response.json(Object.entries(frequencies).map(([value, text]) => ({ value, text: inLanguageOf(request, text) })));
  },
);

for (const [family, partiesOf] of Object.entries(families)) {
  twoPhase(newStandingOrderRoutes, `/private/v1/standingorders/${family}`, {
    create(owner, record) {
      // FREE has no entry in the fee table, which makes feeOf answer zeros.
      const isFree = family === 'donations' || segmentsOf(owner).length > 0;
      return {
        ...feeOf(isFree ? 'FREE' : 'STANDING_ORDER'),
        amount: money(valueOf(record['amount']), currencyOf(record)),
      };
    },
    check(owner, record) {
      // Called for its refusals alone; the parties are used at commit.
      partiesOf(owner, record);
      scheduleOf(record);
    },
    commit(owner, record) {
      // Own accounts and charities aren't saved beneficiaries, so their functions give no
      // templateId and the default applies.
      const { from, to, templateId = '' } = partiesOf(owner, record);
      const [value, currency] = [valueOf(record['amount']), currencyOf(record)];
      from.standingOrders.push({
        id: nextId(),
        to,
        value,
        currency,
        state: 'active',
        templateId,
        schedule: scheduleOf(record),
      });
      return { journalId: nextReference() };
    },
    receipt: (record) => paymentReceipt(['Standing order', 'أمر مستديم'], record),
  });
}
