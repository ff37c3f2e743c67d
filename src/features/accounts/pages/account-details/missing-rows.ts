/*
 * Maps each tab of the transaction list to the translation keys for its empty state. The Record
 * type makes the compiler demand an entry for every AccountFilterType, so a new tab cannot be
 * added without its texts. The tabs for money in and out have titles of their own but share the
 * general explanation.
 */
import type { MissingRows } from '#shared/transactions/transaction-list.component';

import { AccountFilterType } from './transaction-list';

const nothingPosted: MissingRows = {
  title: 'private.accounts.rows.none.title',
  text: 'private.accounts.rows.none.text',
};

/** What each tab says while it has no rows. */
export const missingRows: Record<AccountFilterType, MissingRows> = {
  [AccountFilterType.ALL]: nothingPosted,
  [AccountFilterType.IN]: {
    title: 'private.accounts.rows.none_in.title',
    text: 'private.accounts.rows.none.text',
  },
  [AccountFilterType.OUT]: {
    title: 'private.accounts.rows.none_out.title',
    text: 'private.accounts.rows.none.text',
  },
  [AccountFilterType.SAVED]: {
    title: 'private.accounts.rows.none_saved.title',
    text: 'private.accounts.rows.none_saved.text',
  },
  [AccountFilterType.SCHEDULED]: {
    title: 'private.accounts.rows.none_scheduled.title',
    text: 'private.accounts.rows.none_scheduled.text',
  },
};
