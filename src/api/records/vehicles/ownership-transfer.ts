/*
 * Describes a transfer of car ownership: the request with its fees, and the outcome of the checks
 * on it. The fees are nested in the request, so their class has to be defined first.
 */
import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { DeliveryAddress } from '../credit-cards/delivery';
import { ComplaintsRequestTransaction, ComplaintUpdate } from '../incidents/registration';

/**
 * Amounts are text, unlike the Amount objects in the request below, so convert them before adding:
 * '10' + '5' gives '105', not 15. The late penalty, the transfer fee and its VAT have no currency
 * field beside them.
 */
export class FeesDto extends /* @__PURE__ */ record({
  deliveryFee: 'string',
  deliveryFeeCurrency: 'string',
  deliveryFeeVAT: 'string',
  deliveryFeeVATCurrency: 'string',
  earlySettlementAmount: 'string',
  earlySettlementCurrency: 'string',
  lateRegistrationPenalty: 'string',
  ownerShipTransferFees: 'string',
  ownerShipTransferFeesVAT: 'string',
  renewCarRegistrationFee: 'string',
  renewCarRegistrationFeeCurrency: 'string',
  renewCarRegistrationFeeVAT: 'string',
  renewCarRegistrationFeeVATCurrency: 'string',
  totalAmountToBePaid: 'string',
  totalAmountToBePaidCurrency: 'string',
}) {}

export class OwnTransRest extends /* @__PURE__ */ transaction({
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
  siebelReference: 'string',
  status: 'string',
}) {}

/**
 * Four separate booleans, so several can be true at once and one does not rule out another.
 */
export class OwnTransCheckRest extends /* @__PURE__ */ record({
  hasPeriodicCheckValidation: 'boolean',
  hasTrafficViolations: 'boolean',
  needsRenewIstemara: 'boolean',
  ownAlreadyExists: 'boolean',
}) {}
