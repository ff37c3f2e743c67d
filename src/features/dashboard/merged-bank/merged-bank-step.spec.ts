/*
 * Checks which step `mergedBankStep` names next for a customer who moves over from the merged
 * bank. Each row changes a few facts of one common situation and expects a step, or undefined
 * where nothing is due.
 */
import type { OaoTundraStepRest } from '#api/records/public/account-opening';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

import { mergedBankStep } from './merged-bank-step';

const stages = Object.values(MenuOptionIds.Dashboard.Tundra);
/**
 * A move with all parts done, which by itself gives no step. A row sets back only what it is
 * about; where two parts are open, the expected step shows their order: accounts before cards,
 * cards before beneficiaries.
 */
const moving = {
  tundraCustomer: true,
  onboardingDone: false,
  accountsDone: true,
  cardsDone: true,
  beneficiariesDone: true,
};

it.each([
  ['somebody who was always with us', { ...moving, tundraCustomer: false, accountsDone: false }, {}, undefined],
  ['somebody who arrived long ago', { ...moving, onboardingDone: true, accountsDone: false }, {}, undefined],
  ['a customer under review, whatever is done', moving, { pepStatus: 'IN_REVIEW' }, 'pending'],
  ['a customer whose review is over', moving, { pepStatus: 'APPROVED' }, undefined],
  ['a customer without accounts', moving, { hasAccounts: false }, 'accounts'],
  ['the same where the bank offers none', moving, { hasAccounts: false, canActivateAccount: false }, undefined],
  ['the accounts', { ...moving, accountsDone: false, cardsDone: false }, {}, 'accounts'],
  ['the card', { ...moving, cardsDone: false, beneficiariesDone: false }, {}, 'cards'],
  ['the card where the bank has switched that off', { ...moving, cardsDone: false }, { stages: [] }, undefined],
  ['the beneficiaries', { ...moving, beneficiariesDone: false }, {}, 'beneficiaries'],
  ['accounts that are still on their way', { ...moving, accountsDone: false }, { hasAccounts: undefined }, undefined],
])('next for %s', (_case, record, more, step) => {
  // `more` is spread last so that a row can override the defaults, even with undefined:
  // `hasAccounts: undefined` replaces `true` and stands for accounts not yet loaded.
  const situation = {
    record: record as OaoTundraStepRest,
    hasAccounts: true,
    stages,
    canActivateAccount: true,
    ...more,
  };
  expect(mergedBankStep(situation)).toBe(step);
});
