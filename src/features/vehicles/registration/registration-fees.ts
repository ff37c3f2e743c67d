/*
 * Turns the bank's answer about fees into the parts that one registration costs, their total, and
 * the rows that show them. registrationFees chooses the parts and refuses a missing price; feeRows
 * lays out its result and also works before there is one.
 */
import { FeesResponse } from '#api/records/leases/settlement';
import { amountIn, amountOf, completeFee, sumOf } from '#shared/money/money';
import { type DetailRow } from '#shared/rows/detail-rows.component';

/**
 * The bank's own total also holds the early settlement and the transfer of the car, so the sum is made here. Before the
 * order, the card's delivery is only an offer, which may lack a price.
 */
export function registrationFees(fees: FeesResponse, isDelivered: boolean, isOrder = true) {
  // An ordered delivery is always included, so a missing price reaches completeFee and throws. One
  // that is only on offer is included just when it has a price.
  const withDelivery = isDelivered && (isOrder || !!amountIn(fees.deliveryFee));
  const renewal = completeFee({ fee: fees.renewCarRegistrationFee, vat: fees.renewCarRegistrationFeeVAT });
  const delivery = withDelivery ? completeFee({ fee: fees.deliveryFee, vat: fees.deliveryFeeVAT }) : undefined;
  const penalty = amountIn(fees.lateRegistrationPenalty);
  // Every value in this object is added to the total, so a new entry here raises what the customer
  // sees as the sum. Absent parts stay undefined, and so does a penalty of 0.
  const parts = {
    renewalFee: renewal.fee,
    renewalFeeVAT: renewal.vat,
    deliveryFee: delivery?.fee,
    deliveryFeeVAT: delivery?.vat,
    lateRegistrationPenalty: penalty?.value ? penalty : undefined,
  };
  return { ...parts, total: amountOf(sumOf(Object.values(parts))) };
}

export type RegistrationFees = ReturnType<typeof registrationFees>;

const LABELS = {
  fee: 'private.carRegistration.payment.registrationFee',
  vat: 'private.carRegistration.payment.registrationFeeVAT',
  deliveryVat: 'private.carRegistration.payment.deliveryFeeVAT',
};

/**
 * The same six rows come back each time, with an undefined value where a part is absent or no fees
 * are given. Other labels can replace only those of the registration fee and the two VAT rows.
 */
export const feeRows = (fees: RegistrationFees | undefined, labels = LABELS): DetailRow[] => [
  { id: 'fee', label: labels.fee, value: fees?.renewalFee },
  { label: labels.vat, value: fees?.renewalFeeVAT },
  { id: 'delivery', label: 'private.carRegistration.payment.deliveryFee', value: fees?.deliveryFee },
  { label: labels.deliveryVat, value: fees?.deliveryFeeVAT },
  { id: 'penalty', label: 'private.carRegistration.payment.latePenalty', value: fees?.lateRegistrationPenalty },
  { id: 'total', label: 'private.carRegistration.payment.total', value: fees?.total, isTotal: true },
];
