import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { Beneficiary } from './beneficiary';

export class RequestMoneyTaskInformation extends /* @__PURE__ */ record({
  accountFrom: 'string',
  accountTo: Account,
  amount: Amount,
  authorizerFullName: 'string',
  authorizerShortCif: 'string',
  initiatorFullName: 'string',
  processInstanceId: 'string',
  purpose: 'string',
}) {}

export class RequestMoneyTaskTransaction extends /* @__PURE__ */ transaction({
  processInstanceId: 'string',
  requestMoneyTaskInformation: RequestMoneyTaskInformation,
}) {}

export class RequestMoneyProcessTransaction extends /* @__PURE__ */ transaction({
  processInstanceId: 'string',
}) {}

export class RequestMoney extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  beneficiary: Beneficiary,
  message: 'string',
}) {}

export class MoneyRequestPetition extends /* @__PURE__ */ record({
  friendAccount: Account,
  friendName: 'string',
  index: 'number',
  ownAccount: Account,
  purpose: 'string',
  requestDate: 'string',
  requestedAmount: Amount,
  status: 'string',
}) {}
