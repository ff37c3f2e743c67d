import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class Card extends /* @__PURE__ */ record({
  availableCredit: 'string',
  balance: Amount,
  cardLevelLimit: Amount,
  cardLimit: Amount,
  cardStatusCode: 'string',
  cardStatusCodeDescription: 'string',
  cardType: 'string',
  cardTypePrimary: 'string',
  city: 'string',
  creditCardImageUrl: 'string',
  cvv: 'string',
  delinquentCode: 'string',
  expiryDate: 'string',
  fundingAcc: 'string',
  hidden: 'boolean',
  hideBalance: 'boolean',
  holderName: 'string',
  id: 'number',
  isCashback: 'string',
  isPlastic: 'boolean',
  isPrepaid: 'boolean',
  locked: 'boolean',
  mobileNumber1: 'string',
  nickName: 'string',
  number: 'string',
  overDueAmount: 'string',
  primary: 'boolean',
  productId: 'string',
  status: 'string',
  statusDescription: 'string',
  type: 'string',
}) {}

export const CardEnums = {
  CardStatusCode: /* @__PURE__ */ constants(
    'LOST', 'STOLEN', 'DAMAGED', 'CUSTOMER_CLOSED', 'PIN_EXCEEDED', 'FRAUD', 'BANK_CANCELLED',
    'CUSTOMER_CLOSED_42', 'RISK_STOPPED', 'FRAUD_CUSTOMER_REQUESTED', 'NORMAL', 'PENDING_ISSUANCE',
    'ISSUED_NOT_ACTIVATED', 'FREEZE_TEMPORARY',
  ),
  Status: /* @__PURE__ */ constants('OPEN_0', 'OPEN_1', 'CLOSED'),
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class CardStop extends /* @__PURE__ */ transaction({
  card: Card,
  holderName: 'string',
  notificationMessage: 'string',
  reason: 'string',
  reasonDescription: 'string',
}) {}

export const CardStopEnums = {
  Reason: /* @__PURE__ */ constants('G', 'P', 'L', 'S', 'K', '_60', '_00'),
};
