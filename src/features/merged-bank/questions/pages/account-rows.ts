import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import type { QuestionTexts } from '../question-texts';

/** An account that has just become active. */
export const accountRows = (texts: QuestionTexts, name?: string, number?: string, iban?: string): DetailRow[] => [
  { label: texts.name, value: name },
  { label: texts.accountNumber, value: accountNumber(number), id: 'account' },
  { label: texts.iban, value: accountNumber(iban) },
];
