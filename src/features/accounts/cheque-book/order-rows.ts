import { inject } from '@angular/core';

import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { type ChequeBookDraft, PAGES_OF_A_BOOK } from './cheque-book.facade';

/** What is ordered, in the same words before and after. */
export const orderRows = ({ account, count }: ChequeBookDraft, wording = inject(Wording)): DetailRow[] => [
  {
    label: 'private.chequeBook.summaryView.books',
    value: wording.counted('private.chequeBook.detailsView.chequebooks', count),
    note: wording.counted('private.chequeBook.summaryView.booksValue', PAGES_OF_A_BOOK),
  },
  { label: 'private.chequeBook.summaryView.account', value: account?.nickName, note: accountNumber(account?.number) },
];
