/*
 * Turns the draft and the bank's settlement into labelled rows for the detail list. Values that
 * are not there yet stay undefined instead of breaking the page, so the rows can be built before
 * the settlement has come.
 */
import type { LeaseEarlySettlement } from '#api/records/leases/settlement';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import type { SettlementDraft } from './settlement-draft';

/** The account that pays; a Sadad payer has none. */
export function payerRow({ isORLACustomer, payer }: SettlementDraft): DetailRow {
  // For a Sadad payer the account is not even asked for. The row is still there, with neither a
  // nickname nor an account's number to show.
  const account = isORLACustomer ? payer.account() : undefined;
  return {
    label: 'private.earlySettlement.fields.from_account',
    value: accountNumber(account?.number),
    note: account?.nickName,
  };
}

/** The car and the fees, which stand as the bank has written them. */
export function settlementRows(
  { vehicle }: SettlementDraft,
  settlement: LeaseEarlySettlement | undefined,
): DetailRow[] {
  const fees = settlement?.feesDto;
  // The order here is the order of the rows, with the total last. Without a vehicle the `&&`
  // leaves the value undefined; otherwise the text would read "undefined / undefined".
  return [
    { label: 'private.earlySettlement.fields.to_auto_lease', value: accountNumber(settlement?.accountNumber) },
    { label: 'private.earlySettlement.fields.car', value: vehicle && `${vehicle.carBrand} / ${vehicle.carYear}` },
    { label: 'private.earlySettlement.fields.early_settlement_amount', value: fees?.earlySettlementAmount },
    { label: 'private.earlySettlement.fields.ownership_transfer_fees', value: fees?.ownerShipTransferFees },
    { label: 'private.earlySettlement.fields.vat_fees', value: fees?.ownerShipTransferFeesVAT },
    totalRow(settlement),
  ];
}

/**
 * The total comes from the bank and is not added up from the rows above. Amount and currency
 * travel together in one value.
 */
function totalRow(settlement: LeaseEarlySettlement | undefined): DetailRow {
  const fees = settlement?.feesDto;
  const value = { display: fees?.totalAmountToBePaid, currency: fees?.totalAmountToBePaidCurrency };
  return { label: 'private.earlySettlement.fields.total_amount', value, isTotal: true };
}
