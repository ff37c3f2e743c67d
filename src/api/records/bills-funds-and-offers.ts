import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';
import { UserPPDto } from './accounts-cards-and-vehicles';
import { Amount } from './amount';
import { DeliveryAddress } from './cards';
import { ComplaintUpdate, ComplaintsRequestTransaction } from './complaint-registration';
import { Account, CrossCurrencyDeal, TermsConditionsVersionId } from './shared';
import { AmlPurposeDescription, StandingOrderOutput } from './standing-orders';

export class Correspondent extends /* @__PURE__ */ record({
  accountTypeCheck: 'boolean',
  accountTypes: 'string',
  branchTypeCheck: 'string',
  correctionCheck: 'boolean',
  correspondentId: 'string',
  dnetType: 'string',
  id: 'number',
  name: 'string',
}) {}

export class CorrespondentAgent extends /* @__PURE__ */ record({
  accountTypes: ['string'],
  agentAddress: 'string',
  agentName: 'string',
  agentPhone: 'string',
  bankId: 'string',
  bankName: 'string',
  branchAddress: 'string',
  branchCity: 'string',
  branchName: 'string',
  branchTypeCheck: 'string',
  flagPickUpInd: 'boolean',
  locationAddress: 'string',
  locationName: 'string',
  locationState: 'string',
}) {}

export class PPTransaction extends /* @__PURE__ */ transaction({
  details: UserPPDto,
  operation: 'string',
  termsId: TermsConditionsVersionId,
}) {}

export const PPTransactionEnums = {
  Operation: /* @__PURE__ */ constants('SUBSCRIBE', 'UNSUBSCRIBE'),
};

export class OwnStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountTo: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class FeesDto extends /* @__PURE__ */ record({
  deliveryFee: 'string',
  deliveryFeeCurrency: 'string',
  deliveryFeeVAT: 'string',
  deliveryFeeVATCurrency: 'string',
  earlySettlementAmount: 'string',
  earlySettlementCurrency: 'string',
  lateRegistrationPenalty: 'string',
  ownerShipTransferFees: 'string',
  ownerShipTransferFeesVAT: 'string',
  renewCarRegistrationFee: 'string',
  renewCarRegistrationFeeCurrency: 'string',
  renewCarRegistrationFeeVAT: 'string',
  renewCarRegistrationFeeVATCurrency: 'string',
  totalAmountToBePaid: 'string',
  totalAmountToBePaidCurrency: 'string',
}) {}

export class OwnTransRest extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  accountNumber: 'string',
  amount: Amount,
  assetStatus: 'string',
  authenticationType: 'string',
  balance: Amount,
  complaint: ComplaintsRequestTransaction,
  complaintUpdateRequest: ComplaintUpdate,
  deliveryAddress: DeliveryAddress,
  feesDto: FeesDto,
  istemaraNumber: 'string',
  siebelReference: 'string',
  status: 'string',
}) {}

export class OwnTransCheckRest extends /* @__PURE__ */ record({
  hasPeriodicCheckValidation: 'boolean',
  hasTrafficViolations: 'boolean',
  needsRenewIstemara: 'boolean',
  ownAlreadyExists: 'boolean',
}) {}

export class BillerOptionParameter extends /* @__PURE__ */ record({
  description: 'string',
  maximumLength: 'number',
  minimumLength: 'number',
  name: 'string',
  required: 'boolean',
  type: 'string',
}) {}

export class BillerOption extends /* @__PURE__ */ record({
  description: 'string',
  id: 'string',
  parameters: { map: BillerOptionParameter },
}) {}

export class StatementPaging extends /* @__PURE__ */ record({
  endBal: 'number',
  lastRecNo: 'string',
  moreTrxnFlag: 'boolean',
  prevNextInd: 'string',
  startRecNo: 'string',
  strtBal: 'number',
}) {}

export class OrderChequeBookStatus extends /* @__PURE__ */ record({
  autoReorder: 'string',
  branch: 'string',
  cacheId: 'number',
  chequeCount: 'string',
  formattedOrderDate: 'string',
  from: 'string',
  orderDate: 'string',
  pickUp: 'string',
  status: 'string',
  to: 'string',
  type: 'string',
}) {}

export class PortfolioDetailsRest extends /* @__PURE__ */ record({
  arabic: 'string',
  costPrice: Amount,
  costValue: Amount,
  english: 'string',
  lastTradePrice: Amount,
  quantity: 'number',
  shareCode: 'number',
  unrealizedProfit: Amount,
  value: Amount,
}) {}

export class FundTransaction extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  fundId: 'string',
  journal: 'string',
  newAccNum: 'string',
  tradeDate: 'string',
  valueDate: 'string',
}) {}

export class Promotion extends /* @__PURE__ */ record({
  description: 'string',
  descriptionDetails: 'string',
  id: 'string',
  img: 'string',
  logo: 'string',
  order: 'number',
  title: 'string',
  url: 'string',
}) {}

export class NearbyOffer extends /* @__PURE__ */ record({
  address: 'string',
  description: 'string',
  distanceMeters: 'number',
  dueDate: 'string',
  id: 'string',
  location: ['number'],
  logo: 'string',
  name: 'string',
  phone: 'string',
  title: 'string',
  url: 'string',
}) {}
