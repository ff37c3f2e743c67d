import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { TravelNotice } from '../credit-cards/travel-notices';

export class DebitCard extends /* @__PURE__ */ record({
  accountNumber: 'string',
  cvv: 'string',
  delivery: 'string',
  deliveryOption: 'string',
  ecommerceLimit: Amount,
  ecommerceStatus: 'boolean',
  expiryDate: 'string',
  id: 'number',
  isPlastic: 'boolean',
  isPrepaid: 'boolean',
  locked: 'boolean',
  nameOnCard: 'string',
  offlineLimitsFlag: 'boolean',
  plastic: 'boolean',
  posTransactionLimit: Amount,
  prepaid: 'boolean',
  status: 'string',
  statusCode: 'string',
  statusDesc: 'string',
  travelNotice: TravelNotice,
  type: 'string',
}) {}

export const DebitCardEnums = {
  StatusCode: /* @__PURE__ */ constants(
    'ISSUED_NOT_ACTIVE', 'ACTIVE', 'LOST', 'STOLEN', 'RESTRICTED', 'VIP', 'CHECK_REASON_CODE',
    'PRINTED_NOT_ACTIVE', 'CLOSED', 'REFERRAL', 'MAYBE', 'DENIAL', 'SIGNATURE_RESTRICTED', 'COUNTRY_CLUB',
    'EXPIRED', 'COMMERCIAL', 'PERM_BLOCK_BY_ADT', 'PERM_BLOCK_BY_CFS', 'TEMP_BLOCK_BY_CFS', 'DAMAGED', 'FREEZE',
    'UNFREEZE',
  ),
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class DebitCardStop extends /* @__PURE__ */ transaction({
  card: DebitCard,
  reason: 'string',
}) {}

export const DebitCardStopEnums = {
  Reason: /* @__PURE__ */ constants('LOST', 'STOLEN', 'FREEZE', 'UNFREEZE', 'DAMAGED'),
};
