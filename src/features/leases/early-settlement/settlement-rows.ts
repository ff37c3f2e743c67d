/*
 * Builds the label and value rows that the settlement pages show, from the draft and one of the
 * bank's settlement records. One list serves the page with the costs, the other the review and the
 * receipt; both end in the same fee rows, so the prices read alike everywhere. The functions keep
 * no state and accept a missing settlement.
 */
import type { LeaseEarlySettlement } from '#api/records/leases/settlement';
import { accountRow } from '#shared/accounts/account-row';
import { amountIn } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { carName } from '../parts/car-name';
import type { SettlementDraft } from './settlement-draft';

/**
 * Undefined is allowed because the costs page computes its rows before the figures have loaded.
 */
type Settlement = LeaseEarlySettlement | undefined;

export function detailRows(draft: SettlementDraft, settlement: Settlement): DetailRow[] {
  return [carRow(draft), leaseAccountRow(settlement), ...feeRows(settlement)];
}

/** Who pays off which lease and at what price, on the review and on the receipt. A Sadad payer has no account. */
export function settlementRows(draft: SettlementDraft, settlement: Settlement): DetailRow[] {
  // The car's row pairs its name with the lease's number and is marked as the payee. For a Sadad
  // payer the account passed on is undefined, whatever `payer` may hold.
  const { isORLACustomer, lease, payer } = draft;
  return [
    {
      ...accountRow('private.earlySettlement.fields.car', { nickName: carName(lease), number: lease?.number }),
      id: 'lease',
      isPayee: true,
    },
    accountRow('private.earlySettlement.fields.from_account', isORLACustomer ? payer.account() : undefined),
    ...feeRows(settlement),
  ];
}

const carRow = ({ lease }: SettlementDraft): DetailRow => ({
  label: 'private.earlySettlement.fields.car',
  value: carName(lease),
});

/**
 * Takes the account number from the bank's record, unlike the car row, which reads the lease on
 * the draft.
 */
function leaseAccountRow(settlement: Settlement): DetailRow {
  return { label: 'private.earlySettlement.fields.account', value: accountNumber(settlement?.accountNumber) };
}

/**
 * Returns four rows in a fixed order, the total last, even without fees; their values are then
 * undefined.
 */
function feeRows(settlement: Settlement): DetailRow[] {
  const fees = settlement?.feesDto;
  const row = (label: string, text?: string, currency?: string): DetailRow => ({
    label,
    value: amountIn(text, currency) ?? text,
  });
  return [
    row(
      'private.earlySettlement.fields.early_settlement_amount',
      fees?.earlySettlementAmount,
      fees?.earlySettlementCurrency,
    ),
    row('private.earlySettlement.fields.ownership_transfer_fees', fees?.ownerShipTransferFees),
    row('private.earlySettlement.fields.vat_fees', fees?.ownerShipTransferFeesVAT),
    {
      ...row(
        'private.earlySettlement.fields.total_amount',
        fees?.totalAmountToBePaid,
        fees?.totalAmountToBePaidCurrency,
      ),
      isTotal: true,
    },
  ];
}
