import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { Card } from './card';

export class KeySheltraResponse extends /* @__PURE__ */ record({
  anchorText: 'string',
  anchorURL: 'string',
  description: 'string',
  details: 'string',
  key: 'string',
  sheltraDisplayPercentage: 'number',
}) {}

export class CardDetail extends /* @__PURE__ */ record({
  account: Account,
  authorizedTransactions: Amount,
  availableCashAdvance: Amount,
  availableCredit: Amount,
  balance: Amount,
  cardBalance: Amount,
  cardLevelLimit: Amount,
  cardLevelType: 'string',
  cardLimit: Amount,
  cardStatusCode: 'string',
  cardStatusCodeDescription: 'string',
  cardTotalLimit: Amount,
  cardType: 'string',
  cardTypeId: 'string',
  cardTypePrimary: 'string',
  cardTypeValue: 'string',
  city: 'string',
  creditCardImageUrl: 'string',
  cvv: 'string',
  delinquentCode: 'string',
  dueDate: 'string',
  expiryDate: 'string',
  fundingAcc: 'string',
  hidden: 'boolean',
  hideBalance: 'boolean',
  holderName: 'string',
  id: 'number',
  isCashback: 'string',
  isPlastic: 'boolean',
  isPrepaid: 'boolean',
  lastStatementDate: 'string',
  locked: 'boolean',
  membershipNumber: 'string',
  minimumDue: Amount,
  mobileNumber1: 'string',
  nickName: 'string',
  number: 'string',
  overDueAmount: 'string',
  paymentDate: 'string',
  paymentMethod: 'string',
  primary: 'boolean',
  productId: 'string',
  sadadRefNumber: 'string',
  sheltraDisplayPercentage: 'number',
  sheltraSubscriptionStatus: 'string',
  sheltraSubscriptionTitle: 'string',
  statementBalance: Amount,
  status: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  type: 'string',
}) {}

export const CardDetailEnums = {
  CardLevelType: /* @__PURE__ */ constants('ALL', 'PRIMARY', 'SUPPLEMENTARY'),
  CardStatusCode: /* @__PURE__ */ constants(
    'LOST', 'STOLEN', 'DAMAGED', 'CUSTOMER_CLOSED', 'PIN_EXCEEDED', 'FRAUD', 'BANK_CANCELLED',
    'CUSTOMER_CLOSED_42', 'RISK_STOPPED', 'FRAUD_CUSTOMER_REQUESTED', 'NORMAL', 'PENDING_ISSUANCE',
    'ISSUED_NOT_ACTIVATED', 'FREEZE_TEMPORARY',
  ),
  Status: /* @__PURE__ */ constants('OPEN_0', 'OPEN_1', 'CLOSED'),
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class CardReissuableData extends /* @__PURE__ */ record({
  card: Card,
  fee: Amount,
  holderName: 'string',
  isReissuable: 'boolean',
  reissueDate: 'string',
}) {}

export class KeyCCStatusDescriptionResponse extends /* @__PURE__ */ openRecord({}) {}
