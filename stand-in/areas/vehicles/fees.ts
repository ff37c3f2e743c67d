/*
 * Works out the fees of a lease, either as display texts for every item or as a single price for
 * renewing the registration. Both start from feesOf, so an amount changed there reaches both.
 */
import { money } from '#stand-in/bank/money';

import type { Lease } from '../leases/samples.ts';

const VAT = 0.15;
const DELIVERY_FEE = 20;
const TRANSFER_FEE = 500;

/**
 * A lease without its own amounts counts as having no late penalty and a registration fee of 300.
 */
function feesOf({ latePenalty = 0, left, registrationFee = 300 }: Lease) {
  return {
    renewCarRegistrationFee: registrationFee,
    renewCarRegistrationFeeVAT: registrationFee * VAT,
    deliveryFee: DELIVERY_FEE,
    deliveryFeeVAT: DELIVERY_FEE * VAT,
    lateRegistrationPenalty: latePenalty,
    ownerShipTransferFees: TRANSFER_FEE,
    ownerShipTransferFeesVAT: TRANSFER_FEE * VAT,
    earlySettlementAmount: left,
  };
}

/** All fees of a lease as texts. The total adds up everything, whatever the customer is about to do. */
export function feesJson(lease: Lease) {
  // The keys become the names in the response, and every entry enters the total. A paid-off lease
  // with the default amounts gives 300 + 45 + 20 + 3 + 0 + 500 + 75 = 943.
  const fees = Object.entries(feesOf(lease));
  return {
    ...Object.fromEntries(fees.map(([name, value]) => [name, money(value).display])),
    totalAmountToBePaid: money(fees.reduce((total, [, value]) => total + value, 0)).display,
  };
}

/**
 * With the default amounts this is 345, or 368 with delivery, which adds 20 and 3 VAT.
 */
export function registrationPrice(lease: Lease, isDelivered: boolean): number {
  const fees = feesOf(lease);
  const delivery = isDelivered ? fees.deliveryFee + fees.deliveryFeeVAT : 0;
  return fees.renewCarRegistrationFee + fees.renewCarRegistrationFeeVAT + fees.lateRegistrationPenalty + delivery;
}
