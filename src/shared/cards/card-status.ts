import { type AnyCard, isDebit } from './card';

export type CardStatus = 'inactive' | 'frozen' | 'bankBlocked' | 'closed' | 'active';

/** The bank's codes in each group: `statusCode` of a debit card, `cardStatusCode` of the others. */
const groups: readonly { status: CardStatus; debit: string[]; credit: string[] }[] = [
  { status: 'inactive', debit: ['ISSUED_NOT_ACTIVE', 'PRINTED_NOT_ACTIVE'], credit: ['ISSUED_NOT_ACTIVATED'] },
  { status: 'frozen', debit: ['FREEZE'], credit: ['FREEZE_TEMPORARY'] },
  {
    status: 'bankBlocked',
    debit: ['TEMP_BLOCK_BY_CFS'],
    credit: [
      'PIN_EXCEEDED',
      'FRAUD',
      'CUSTOMER_CLOSED_42',
      'BANK_CANCELLED',
      'RISK_STOPPED',
      'FRAUD_CUSTOMER_REQUESTED',
    ],
  },
  {
    status: 'closed',
    debit: ['LOST', 'STOLEN', 'DAMAGED', 'PERM_BLOCK_BY_ADT', 'PERM_BLOCK_BY_CFS', 'EXPIRED', 'RESTRICTED', 'CLOSED'],
    credit: ['LOST', 'STOLEN', 'DAMAGED', 'CUSTOMER_CLOSED'],
  },
  { status: 'active', debit: ['ACTIVE'], credit: ['NORMAL'] },
];

/** None for a code that the app does not know how to treat. */
export function statusOfCard(card: AnyCard): CardStatus | undefined {
  if (isDebit(card)) return groups.find(({ debit }) => debit.includes(card.statusCode ?? ''))?.status;
  const status = groups.find(({ credit }) => credit.includes(card.cardStatusCode ?? ''))?.status;
  return status ?? (card.cardStatusCodeDescription === 'PENDING_ISSUANCE' ? 'active' : undefined);
}

export const isBankTriggeredBlockedCard = (card: AnyCard): boolean => statusOfCard(card) === 'bankBlocked';

// Freezing goes by a debit card's `status`, not by its `statusCode`.
export const canFreeze = (card: AnyCard): boolean =>
  isDebit(card) ? card.status === 'ACTIVE' : card.cardStatusCode === 'NORMAL';
export const canUnfreeze = (card: AnyCard): boolean =>
  isDebit(card) ? card.status === 'FREEZE' : card.cardStatusCode === 'FREEZE_TEMPORARY';
