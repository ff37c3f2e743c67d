import { record, transaction } from '#core/records/record';
import { AccountDetail } from './account-services';
import { Amount } from './amount';
import { Currency } from './shared';
import { FruviaSubscriptionResponse } from './soft-tokens-and-deposits';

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

export class FeeType extends /* @__PURE__ */ record({
  fee: Amount,
  feeWithoutVAT: Amount,
  taxRate: 'string',
  vat: Amount,
}) {}

export class GoldBranch extends /* @__PURE__ */ record({
  address: 'string',
  addressArabic: 'string',
  addressEnglish: 'string',
  branchId: 'string',
  branchName: 'string',
  branchNameArabic: 'string',
  branchNameEnglish: 'string',
  city: 'string',
  cityArabic: 'string',
  cityEnglish: 'string',
  latitude: 'number',
  longitude: 'number',
  regionArabic: 'string',
  regionEnglish: 'string',
  url: 'string',
}) {}

export class CollectingGoldTransaction extends /* @__PURE__ */ transaction({
  accountId: 'number',
  branchId: 'number',
  deliveryDate: 'string',
  deliveryExpiryDate: 'string',
  fee: FeeType,
  feeWithoutVatFormatted: 'string',
  goldBranches: [GoldBranch],
  referenceNumber: 'string',
  taxRate: 'string',
  varString: 'string',
  vat: Amount,
  vatFormatted: 'string',
  weight: Amount,
}) {}
