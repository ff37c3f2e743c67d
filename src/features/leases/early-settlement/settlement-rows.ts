import type { LeaseEarlySettlement } from '#api/records/leases/settlement';
import { accountRow } from '#shared/accounts/account-row';
import { amountIn } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import type { SettlementDraft } from './settlement-draft';

type Settlement = LeaseEarlySettlement | undefined;

export function detailRows(draft: SettlementDraft, settlement: Settlement): DetailRow[] {
  return [carRow(draft), leaseAccountRow(settlement), ...feeRows(settlement)];
}

export function reviewRows(draft: SettlementDraft): DetailRow[] {
  return [...partyRows(draft), ...detailRows(draft, draft.preLoadResponse)];
}

export function receiptRows(draft: SettlementDraft): DetailRow[] {
  return [...partyRows(draft), carRow(draft), ...feeRows(draft.record)];
}

/** Who pays which lease; a Sadad payer has no account. */
function partyRows({ isORLACustomer, lease, payer }: SettlementDraft): DetailRow[] {
  const account = isORLACustomer ? payer.account() : undefined;
  return [
    accountRow('private.earlySettlement.fields.from_account', account),
    { label: 'private.earlySettlement.fields.to_auto_lease', value: accountNumber(lease?.number) },
  ];
}

function carRow({ vehicle }: SettlementDraft): DetailRow {
  return { label: 'private.earlySettlement.fields.car', value: vehicle && `${vehicle.carBrand} / ${vehicle.carYear}` };
}

function leaseAccountRow(settlement: Settlement): DetailRow {
  return { label: 'private.earlySettlement.fields.account', value: accountNumber(settlement?.accountNumber) };
}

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
