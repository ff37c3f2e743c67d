import { Amount } from '#api/records/common/amount';
import { FeesResponse } from '#api/records/leases/settlement';
import { FeesDto } from '#api/records/vehicles/ownership-transfer';
import { amountIn, amountOf, sumOf } from '#shared/money/money';
import { type DetailRow } from '#shared/rows/detail-rows.component';

type Fees = FeesResponse | FeesDto | undefined;

/**
 * The bank's own total also holds a registration and a delivery that nobody has asked for, so the sum is made here.
 * Absent while one of its parts is unknown.
 */
export function transferTotal(fees: Fees): Amount | undefined {
  const parts = [amountIn(fees?.ownerShipTransferFees), amountIn(fees?.ownerShipTransferFeesVAT)];
  return parts.every(Boolean) ? amountOf(sumOf(parts)) : undefined;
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
  { label: 'private.autoLeaseOwnershipTransfer.review.vat', value: amountIn(fees?.ownerShipTransferFeesVAT) },
  totalRow(fees),
];
