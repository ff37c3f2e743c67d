import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { DeliveryAddress } from '../credit-cards/delivery';
import { ComplaintsRequestTransaction, ComplaintUpdate } from '../incidents/registration';
import { FeesDto } from '../vehicles/ownership-transfer';

export class LoanDischargeQuote extends /* @__PURE__ */ record({
  breakContractPenalty: Amount,
  dischargeAmount: Amount,
  excessMileagePenalty: Amount,
  markUpAmount: Amount,
  netPayable: Amount,
  quoteExpiryDate: 'string',
}) {}

export class FeesResponse extends /* @__PURE__ */ record({
  deliveryFee: 'string',
  deliveryFeeVAT: 'string',
  earlySettlementAmount: 'string',
  lateRegistrationPenalty: 'string',
  ownerShipTransferFees: 'string',
  ownerShipTransferFeesVAT: 'string',
  renewCarRegistrationFee: 'string',
  renewCarRegistrationFeeVAT: 'string',
  totalAmountToBePaid: 'string',
}) {}

export class EarlySettlementCheckRest extends /* @__PURE__ */ record({
  earlyAlreadyExists: 'boolean',
  hasPeriodicCheckValidation: 'boolean',
  hasTrafficViolations: 'boolean',
  needsRenewIstemara: 'boolean',
}) {}

/** Paid from `accountFrom` or, without one, a quote to be paid through Sadad. */
export class LeaseEarlySettlement extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountIndex: 'number',
  accountNumber: 'string',
  amount: Amount,
  assetStatus: 'string',
  authenticationType: 'string',
  balance: Amount,
  complaint: ComplaintsRequestTransaction,
  complaintUpdateRequest: ComplaintUpdate,
  deliveryAddress: DeliveryAddress,
  feesDto: FeesDto,
  istemaraNumber: 'string',
  sadadBiller: 'string',
  siebelReference: 'string',
  status: 'string',
}) {}
