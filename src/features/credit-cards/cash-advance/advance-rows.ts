/*
 * Builds the rows that describe a cash advance, the transfer apart from its charges. Both
 * functions accept undefined: the card's row is then left out, while the others remain without a
 * value.
 */
import { CardCashAdvance } from '#api/records/credit-cards/payments';
import { accountRow } from '#shared/accounts/account-row';
import { cardRow } from '#shared/cards/card-row';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** From where to where, and how much. */
export const advanceRows = (advance: CardCashAdvance | undefined): DetailRow[] => [
  ...(advance?.cardFrom ? [cardRow(advance.cardFrom, 'private.cashAdvance.confirmation.fromCreditCard')] : []),
  accountRow('private.cashAdvance.summary.toAccount', advance?.accountTo),
  { id: 'amount', label: 'private.cashAdvance.summary.amount', value: advance?.amount },
];

/**
 * Here fee is the total including VAT: with feeWithoutVAT 10 and vat 1.5, it is 11.5. The amount
 * moved isn't part of it.
 */
export const chargeRows = (advance: CardCashAdvance | undefined): DetailRow[] => [
  { label: 'private.cashAdvance.summary.fees', value: advance?.feeWithoutVAT },
  { label: 'private.cashAdvance.summary.vat', value: advance?.vat },
  { id: 'total', label: 'private.cashAdvance.summary.total', value: advance?.fee, isTotal: true },
];
