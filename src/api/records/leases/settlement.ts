import { record } from '#core/records/record';

import { Amount } from '../common/amount';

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
