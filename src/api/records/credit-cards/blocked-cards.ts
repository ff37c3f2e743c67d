import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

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

export class RiskBlockedCards extends /* @__PURE__ */ openRecord({
  cards: [RiskBlockedCard],
}) {}
