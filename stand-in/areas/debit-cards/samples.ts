/*
 * Supplies the starting debit cards, prepaid cards and role names for this area, with the cards
 * keyed by customer sample. Debit cards have a record of their own, while prepaid cards go into
 * the area's general card list. Between them the samples cover cards in different states, so that
 * refusals can be reached as well as successes.
 */
import type { Area } from '#stand-in/bank/area';

import type { DebitCardSample } from './debit-cards.ts';

/**
 * A field is left out where a sample doesn't set it, so a reader has to cope with a missing
 * status, accountIds, isPlastic or isOnline.
 */
export const debitCards: Record<string, DebitCardSample[]> = {
  amal_01: [
    { number: '4500000000000015', accountIds: [0, 1, 3] },
    { number: '4500000000000023', isPlastic: false, accountIds: [1] },
    { number: '4500000000000031', status: 'FREEZE' },
    { number: '4500000000000049', status: 'TEMP_BLOCK_BY_CFS' },
    { number: '4500000000000056', status: 'ISSUED_NOT_ACTIVE' },
    { number: '4500000000000064', status: 'LOST' },
    { number: '4500000000000072', status: 'VIP' },
  ],
  basim02: [{ number: '4500000000000221', isOnline: false }],
};

/**
 * Statuses are spelled differently from the debit list: FREEZE_TEMPORARY here, FREEZE there. The
 * starting travel notice finds 5100000000000016 by its number, so that number has to change in
 * both places.
 */
export const cards: Area['cards'] = {
  amal_01: [
    { id: 3, number: '5100000000000016', limit: 1_002, available: 750, isPrepaid: true },
    { id: 4, number: '5100000000000024', limit: 10_000, available: 320, isPrepaid: true, isPlastic: false },
    { id: 5, number: '5100000000000032', limit: 10_000, available: 140, isPrepaid: true, status: 'RISK_STOPPED' },
    { id: 6, number: '5100000000000040', limit: 10_000, available: 0, isPrepaid: true, status: 'ISSUED_NOT_ACTIVATED' },
    { id: 7, number: '5100000000000057', limit: 10_000, available: 60, isPrepaid: true, status: 'FREEZE_TEMPORARY' },
    { id: 8, number: '5100000000000065', limit: 10_000, available: 0, isPrepaid: true, status: 'LOST' },
  ],
  basim02: [{ id: 0, number: '5100000000000222', limit: 10_000, available: 200, isPrepaid: true }],
};

/**
 * An exception covers a whole entry, hence the two groups: faris05 is excepted from the second but
 * not from FUNC_LM_VIEW_DEBIT_CARDS.
 */
export const roles: Area['roles'] = [
  { names: ['FUNC_LM_VIEW_DEBIT_CARDS'] },
  {
    names: [
      'FUNC_LM_ACTIVATE_PREPAID',
      'FUNC_LM_CHANGE_DEBIT_PIN',
      'FUNC_LM_CHANGE_PREPAID_PIN',
      'FUNC_LM_NEW_ACCOUNT_CARD',
      'FUNC_LM_PREPAID_TOP_UP',
      'FUNC_LM_REPLACEATM',
      'FUNC_LM_SATM',
      'FUNC_LM_VIEW_DEBIT_DETAILS',
      'FUNC_LM_VIEW_DEBIT_PIN',
      'FUNC_LM_VIEW_PREPAID_CARDS',
      'FUNC_LM_VIEW_PREPAID_DETAILS',
      'FUNC_LM_VIEW_PREPAID_PIN',
    ],
    except: ['faris05'],
  },
];
