import { openRecord, record } from '#core/records/record';

import { Amount } from '../common/amount';

export class IWatchCard extends /* @__PURE__ */ record({
  balance: Amount,
  id: 'number',
  nickName: 'string',
  number: 'string',
  primary: 'boolean',
}) {}

export class IWatchCompletedTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  date: 'string',
  transactionDescription: 'string',
}) {}

export class IWatchBill extends /* @__PURE__ */ record({
  amount: Amount,
  billerDescription: 'string',
  description: 'string',
  id: 'number',
}) {}

export class IWatchAccountTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  id: 'number',
  processingDate: 'string',
  transactionDescription: 'string',
}) {}

export class IWatchAccount extends /* @__PURE__ */ openRecord({}) {}
