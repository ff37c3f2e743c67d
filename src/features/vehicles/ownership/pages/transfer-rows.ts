import { FeesResponse } from '#api/records/leases/settlement';
import { FeesDto } from '#api/records/vehicles/ownership-transfer';
import { amountIn, amountOf, sumOf } from '#shared/money/money';
import { type DetailRow } from '#shared/rows/detail-rows.component';

export const totalRow = (fees: FeesResponse | FeesDto | undefined): DetailRow => ({
  id: 'total',
  label: 'private.autoLeaseOwnershipTransfer.review.total',
  value: amountIn(fees?.totalAmountToBePaid),
  isTotal: true,
});

/** Everything that the bank's total is made of; what costs nothing is left out. */
export function transferFeeRows(fees: FeesResponse | FeesDto | undefined): DetailRow[] {
  const row = (label: string, ...texts: (string | undefined)[]): DetailRow => {
    const value = sumOf(texts.map((text) => amountIn(text)));
    return { label, value: value ? amountOf(value) : undefined };
  };
  return [
    row('private.autoLeaseOwnershipTransfer.review.transferFee', fees?.ownerShipTransferFees),
    row('private.autoLeaseOwnershipTransfer.review.registrationFee', fees?.renewCarRegistrationFee),
    row('private.autoLeaseOwnershipTransfer.review.deliveryFee', fees?.deliveryFee),
    row(
      'private.autoLeaseOwnershipTransfer.review.vat',
      fees?.ownerShipTransferFeesVAT,
      fees?.renewCarRegistrationFeeVAT,
      fees?.deliveryFeeVAT,
    ),
    row('private.autoLeaseOwnershipTransfer.review.latePenalty', fees?.lateRegistrationPenalty),
    row('private.autoLeaseOwnershipTransfer.review.settlement', fees?.earlySettlementAmount),
    totalRow(fees),
  ];
}
