import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';

export class RiskBlockedCardTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  date: 'string',
  description: 'string',
  statementDate: 'string',
  status: 'string',
  transactionType: 'string',
}) {}

export class RiskBlockedCard extends /* @__PURE__ */ transaction({
  accountType: 'string',
  cardId: 'string',
  cardNumber: 'string',
  cardType: 'string',
  completedTransactions: [RiskBlockedCardTransaction],
  pendingTransactions: [RiskBlockedCardTransaction],
  shortName: 'string',
  status: 'string',
}) {}

export const RiskBlockedCardEnums = {
  AccountType: /* @__PURE__ */ constants('CREDIT', 'DEBIT'),
  Status: /* @__PURE__ */ constants('UNLOCK'),
};

export class ReceiptResponseDto extends /* @__PURE__ */ record({
  messageDate: 'string',
  messageTime: 'string',
  referenceNumber: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class ValueHolder extends /* @__PURE__ */ openRecord({
  value: 'any',
}) {}

export class RefundRecordAPI extends /* @__PURE__ */ record({
  accountId: 'string',
  beneficiaryID: ValueHolder,
  billerID: 'string',
  channelId: 'number',
  correlationId: 'string',
  customerId: ValueHolder,
  displayStatus: ValueHolder,
  expiryDate: 'string',
  journalId: 'string',
  ownerBankId: 'string',
  refundAmount: Amount,
  refundId: 'string',
  refundProcessDate: 'string',
  refundRequestDate: 'string',
  refundStatus: 'string',
  refundTransactionId: 'number',
  refundType: 'string',
  sadadRefundTransactionId: 'number',
  serviceCode: 'string',
  shortCIF: 'string',
}) {}

export class ResponseEntity extends /* @__PURE__ */ record({
  body: { map: 'any' },
  statusCode: 'string',
  statusCodeValue: 'number',
}) {}

export const ResponseEntityEnums = {
  StatusCode: /* @__PURE__ */ constants(
    '_100', '_101', '_102', '_103', '_200', '_201', '_202', '_203', '_204', '_205', '_206', '_207', '_208',
    '_226', '_300', '_301', '_302', '_303', '_304', '_305', '_307', '_308', '_400', '_401', '_402', '_403',
    '_404', '_405', '_406', '_407', '_408', '_409', '_410', '_411', '_412', '_413', '_414', '_415', '_416',
    '_417', '_418', '_419', '_420', '_421', '_422', '_423', '_424', '_426', '_428', '_429', '_431', '_451',
    '_500', '_501', '_502', '_503', '_504', '_505', '_506', '_507', '_508', '_509', '_510', '_511',
  ),
};

export class RiskBlockedCards extends /* @__PURE__ */ openRecord({}) {}
