/*
 * Builds the rows that describe a settlement, so that the figures, the review and the receipt list
 * the same facts in the same order. The functions load and store nothing. A missing account or
 * missing figures give rows without values instead of an error, which lets pages call them before
 * a load has finished.
 */
import type { Account } from '#api/records/accounts/account';
import type { AfterSalesDetails } from '#api/records/personal-finance/early-settlement';
import type { LoanAccount } from '#api/records/personal-finance/loans';
import { accountRow } from '#shared/accounts/account-row';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/**
 * Only the fields that the rows need, so a finished settlement fits as well as the loaded figures.
 */
type Figures = Pick<AfterSalesDetails, 'customerDetails' | 'earlySettlementAmount' | 'markupAmount' | 'totalAmount'>;

/** What is paid and from where, in the same words before and after. */
export function settlementRows(
  account: Account | undefined,
  figures: Figures | undefined,
  accountLabel = 'private.residentialFinance.earlySettlement.details.account',
): DetailRow[] {
  // The order here is the order on the page, with the total last and marked as such.
  return [
    accountRow(accountLabel, account),
    {
      label: 'private.residentialFinance.earlySettlement.details.customerId',
      value: figures?.customerDetails?.idNumber,
    },
    {
      label: 'private.residentialFinance.earlySettlement.details.principalAmount',
      value: figures?.earlySettlementAmount,
    },
    { label: 'private.residentialFinance.earlySettlement.details.markupAmount', value: figures?.markupAmount },
    {
      label: 'private.residentialFinance.earlySettlement.details.totalEarlySettlement',
      value: figures?.totalAmount,
      isTotal: true,
    },
  ];
}

/**
 * The id and the payee mark come after the spread, so they win over the same fields from
 * accountRow.
 */
export function loanRow(loan: LoanAccount | undefined): DetailRow {
  return {
    ...accountRow('private.residentialFinance.earlySettlement.account.rf_name', loan),
    id: 'loan',
    isPayee: true,
  };
}
