import { record, transaction } from '#core/records/record';

import { AccountDetail } from '../accounts/account-details';
import { Amount, Currency } from '../common/amount';

export class FruviaFundDetails extends /* @__PURE__ */ record({
  blockAmnt: Amount,
  currencyCode: Currency,
  fundId: 'string',
  glAccountId: 'string',
  minFruvia: Amount,
  minRedemption: Amount,
  minSwitch: Amount,
  minimumBalance: Amount,
  minimumISubscription: Amount,
  minimumSubscription: Amount,
  name: 'string',
  subStatus: 'string',
  unitPrice: Amount,
  units: Amount,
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

export class InvestmentFruviaInformation extends /* @__PURE__ */ record({
  accountDetail: AccountDetail,
  convertedTotalAmount: Amount,
  deductionAmount: Amount,
  fruviaSubResponse: FruviaSubscriptionResponse,
  fundsDetails: FruviaFundDetails,
  subscriptionIdx: 'number',
  totalAmount: Amount,
}) {}

export class InvestmentFruviaTransaction extends /* @__PURE__ */ transaction({
  accountDetail: AccountDetail,
  convertedTotalAmount: Amount,
  deductionAmount: Amount,
  fruviaSubResponse: FruviaSubscriptionResponse,
  fundsDetails: FruviaFundDetails,
  performedAtDate: 'string',
  referenceNumber: 'string',
  subscriptionIdx: 'number',
  totalAmount: Amount,
}) {}
