import { record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Account } from './shared';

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

export class TrackedCards extends /* @__PURE__ */ record({
  cardNumber: 'string',
  creditCardType: 'string',
  holderName: 'string',
  outstandingBalance: Amount,
  shipmentNumber: 'string',
  shortName: 'string',
  totalCreditLimit: Amount,
}) {}

export class TimeDepositDetails extends /* @__PURE__ */ record({
  amountAtMaturity: Amount,
  amountInterest: Amount,
  amountPrincipal: Amount,
  contractId: 'string',
  fromDate: 'string',
  nickName: 'string',
  toDate: 'string',
}) {}

export class StackTraceElement extends /* @__PURE__ */ record({
  className: 'string',
  fileName: 'string',
  lineNumber: 'number',
  methodName: 'string',
  nativeMethod: 'boolean',
}) {}

export class ServerThrowable extends /* @__PURE__ */ record({
  cause: 'self',
  localizedMessage: 'string',
  message: 'string',
  stackTrace: [StackTraceElement],
  suppressed: ['self'],
}) {}

export class FruviaSubscriptionResponse extends /* @__PURE__ */ record({
  acceptRiskflag: 'boolean',
  acceptfundflag: 'boolean',
  accountNumber: 'string',
  amtToXfer: Amount,
  autoChaseDays: 'string',
  bankID: 'string',
  calendar: 'string',
  channelcode: 'string',
  endDate: 'string',
  fill: 'string',
  fromAcctNumComments: 'string',
  fruviaAppFee: Amount,
  functionOpt: 'string',
  index: 'number',
  orderDate: 'string',
  ownerIndCode: 'string',
  pmtPercentage: 'number',
  pmtType: 'string',
  postingFreqCode: 'string',
  priorityFrom: 'string',
  priorityTo: 'string',
  pymtPurpose: 'string',
  recordForFNSUse: 'string',
  refNum: 'string',
  soAcctNum: 'string',
  standingOrdTypeCode: 'string',
  startOrNextDt: 'string',
  systemIdentifier: 'string',
  toAcctCurCode: 'string',
}) {}

export class ProcessTask extends /* @__PURE__ */ record({
  assignee: 'string',
  authorizer: 'string',
  authorizerName: 'string',
  creationDate: 'string',
  initiator: 'string',
  initiatorName: 'string',
  processDefinitionId: 'string',
  processDefinitionKey: 'string',
  processFlow: 'string',
  processInstanceId: 'string',
  status: 'string',
  taskDefinitionKey: 'string',
  taskId: 'string',
}) {}
