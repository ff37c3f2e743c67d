import { AccountFilterType } from './transaction-list';

/** What stands in the place of missing rows. */
export interface MissingRows {
  title: string;
  text: string;
}

const nothingPosted: MissingRows = {
  title: 'private.accounts.rows.none.title',
  text: 'private.accounts.rows.none.text',
};

export const missingRows: Record<AccountFilterType | 'failed' | 'notFound' | 'filteredOut', MissingRows> = {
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
  failed: { title: 'private.accounts.rows.failed.title', text: 'private.accounts.rows.failed.text' },
  notFound: { title: 'private.accounts.rows.not_found.title', text: 'private.accounts.rows.not_found.text' },
  filteredOut: { title: 'private.accounts.rows.filtered_out.title', text: 'private.accounts.rows.filtered_out.text' },
};
