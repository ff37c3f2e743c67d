import { Amount } from '#api/records/common/amount';
import { FeesResponse } from '#api/records/leases/settlement';
import { FeesDto } from '#api/records/vehicles/ownership-transfer';
import { amountIn, completeFee } from '#shared/money/money';
import { type DetailRow } from '#shared/rows/detail-rows.component';

type Fees = FeesResponse | FeesDto | undefined;

/**
 * The bank's own total also holds a registration and a delivery that nobody has asked for, so the sum is made here.
 * Absent while the fee is unknown.
 */
export function transferTotal(fees: Fees): Amount | undefined {
  const fee = amountIn(fees?.ownerShipTransferFees);
  return fee && completeFee({ fee, vat: fees?.ownerShipTransferFeesVAT }).total;
}

/** The request itself debits nothing. */
export const totalRow = (fees: Fees): DetailRow => ({
  id: 'total',
  label: 'private.autoLeaseOwnershipTransfer.review.total',
  value: transferTotal(fees),
  note: 'private.autoLeaseOwnershipTransfer.review.nothingDebited',
  isTotal: true,
});

export const transferFeeRows = (fees: Fees): DetailRow[] => [
  { label: 'private.autoLeaseOwnershipTransfer.review.transferFee', value: amountIn(fees?.ownerShipTransferFees) },
  {
    label: 'private.autoLeaseOwnershipTransfer.review.vat',
    value: transferTotal(fees) && amountIn(fees?.ownerShipTransferFeesVAT),
  },
  totalRow(fees),
];
