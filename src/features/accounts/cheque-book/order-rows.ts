import { inject } from '@angular/core';

import { accountRow } from '#shared/accounts/account-row';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { type ChequeBookDraft, PAGES_OF_A_BOOK } from './cheque-book.facade';

/** What is ordered, in the same words before and after. */
export const orderRows = ({ account, count }: ChequeBookDraft, wording = inject(Wording)): DetailRow[] => [
  {
    label: 'private.chequeBook.summaryView.books',
    value: wording.counted('private.chequeBook.detailsView.chequebooks', count),
    note: wording.counted('private.chequeBook.summaryView.booksValue', PAGES_OF_A_BOOK),
  },
  accountRow('private.chequeBook.summaryView.account', account),
];
