import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';

export class SoftTokenInfo extends /* @__PURE__ */ record({
  activationCode: 'string',
  activationState: 'string',
  activationStateDescription: 'string',
  comment: 'string',
  lastUsed: 'string',
  serialNumber: 'string',
  set: 'string',
  state: 'string',
  type: 'string',
  vendor: 'string',
}) {}

export class SoftTokensResponse extends /* @__PURE__ */ record({
  accountId: 'string',
  activationCode: 'string',
  fee: 'number',
  hasActiveToken: 'boolean',
  journalId: 'string',
  registrationCode: 'string',
  serialNumber: 'string',
  tokensList: [SoftTokenInfo],
  vat: 'number',
}) {}

export class TokenDeactivate extends /* @__PURE__ */ transaction({
  activationCode: 'string',
  journalId: 'string',
  registrationCode: 'string',
  serialNumber: 'string',
}) {}

export class TokenCreate extends /* @__PURE__ */ transaction({
  account: Account,
  accountId: 'string',
  activationCode: 'string',
  fee: Amount,
  feeWithoutVAT: Amount,
  journalId: 'string',
  serialNumber: 'string',
  vat: Amount,
}) {}

export class TokenChange extends /* @__PURE__ */ transaction({
  activationCode: 'string',
  journalId: 'string',
  registrationCode: 'string',
  serialNumber: 'string',
}) {}

export class TokenActivate extends /* @__PURE__ */ transaction({
  activationCode: 'string',
  journalId: 'string',
  registrationCode: 'string',
  serialNumber: 'string',
}) {}
