import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { BillPayment, MultiBillMobilityPayment, MultiBillPayment } from './bills';
import { MoiPayment } from './government-payments';
import { DonationBeneficiary, OwnTransfer } from './own-transfers-and-money-requests';
import { FleetPayTransactionDetails } from './payments-app-transfers';
import { OlpTransferTransaction } from './sadad-accounts';
import { Account, Beneficiary } from './shared';
import { AmlPurposeDescription, StandingOrderOutput } from './standing-orders';
import { Transfer } from './transfers';

export class LocalStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  beneficiary: Beneficiary,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  narration: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class IntlStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  beneficiary: Beneficiary,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  narration: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  soFees: 'string',
  startDate: 'string',
  totalAmount: Amount,
  totalAmountSAR: Amount,
  vatAmount: Amount,
}) {}

export class DonationStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  donationBeneficiary: DonationBeneficiary,
  endDate: 'string',
  frequencyTransfer: 'string',
  frequencyTransferDescription: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
}) {}

export class LocalTransferTypeRest extends /* @__PURE__ */ record({
  ipsEnabled: 'boolean',
  proxyEnabled: 'boolean',
  fleetEnabled: 'boolean',
}) {}

export class IpsAvailabilityRequest extends /* @__PURE__ */ record({
  accountFrom: Account,
  accountTo: Account,
  amount: Amount,
  bankId: 'string',
  bankName: 'string',
  beneficiary: Beneficiary,
}) {}

export class TransferFeeRequest extends /* @__PURE__ */ record({
  accountFrom: 'number',
  amount: Amount,
  beneficiary: Beneficiary,
}) {}

export class DatedFee extends /* @__PURE__ */ record({
  commission: Amount,
  date: 'string',
  fee: Amount,
  feeWithoutVAT: Amount,
  reasonType: 'string',
  status: 'string',
  type: 'string',
  vat: Amount,
}) {}

export class Limit extends /* @__PURE__ */ record({
  availableLimit: Amount,
  effectiveLimit: Amount,
  utilizedLimit: Amount,
}) {}

export class FinancialTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  beneficiaryAccount: 'string',
  beneficiaryName: 'string',
  debitAccount: 'string',
  referenceNunmber: 'string',
  succes: 'boolean',
  transactionDate: 'string',
  transactionIndex: 'number',
  transferType: 'string',
  transferTypeDescription: 'string',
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

export class FleetPayCancellationRequest extends /* @__PURE__ */ record({
  alreadyExecuted: 'boolean',
  bankReferenceNumber: 'string',
  cancelTransactionIndex: 'number',
  correlationId: 'string',
  id: 'string',
  mfatype: 'string',
  otpCode: 'string',
  owner: 'string',
  fleetPayTransaction: FleetPayTransactionDetails,
  state: 'string',
  timestamp: 'string',
  type: 'string',
}) {}

export class FavouriteItem extends /* @__PURE__ */ record({
  favouriteId: 'string',
  favouriteNickname: 'string',
  frequencyDescription: 'string',
  transactionType: 'string',
}) {}

export class FavouriteSummary extends /* @__PURE__ */ record({
  dayOfMonth: 'number',
  dayOfWeek: 'number',
  description: 'string',
  endDate: 'string',
  favouriteId: 'string',
  favouriteNickname: 'string',
  favouriteTransactionType: 'string',
  frequency: 'string',
  frequencyDescription: 'string',
  pushFlag: 'boolean',
  smsFlag: 'boolean',
  startDate: 'string',
  transactionTypeDescription: 'string',
}) {}

export class FavouriteDetails extends /* @__PURE__ */ record({
  dayOfMonth: 'number',
  dayOfWeek: 'number',
  description: 'string',
  endDate: 'string',
  favouriteId: 'string',
  favouriteNickname: 'string',
  favouriteTransactionType: 'string',
  frequency: 'string',
  frequencyDescription: 'string',
  moiPayment: MoiPayment,
  multiBillMobilityPayment: MultiBillMobilityPayment,
  multiBillPayment: MultiBillPayment,
  ownTransfer: OwnTransfer,
  p2pTransfer: Transfer,
  pushFlag: 'boolean',
  sadadTransfer: OlpTransferTransaction,
  smsFlag: 'boolean',
  startDate: 'string',
  transactionTypeDescription: 'string',
  transfer: Transfer,
}) {}

export class FavouriteCreateRequest extends /* @__PURE__ */ record({
  billPayment: BillPayment,
  dayOfMonth: 'number',
  dayOfWeek: 'number',
  endDate: 'string',
  favouriteNickname: 'string',
  favouriteToReplace: 'string',
  frequency: 'string',
  moiPayment: MoiPayment,
  multiBillMobilityPayment: MultiBillMobilityPayment,
  multiBillPayment: MultiBillPayment,
  ownTransfer: OwnTransfer,
  p2pTransfer: Transfer,
  pushFlag: 'boolean',
  sadadTransfer: OlpTransferTransaction,
  smsFlag: 'boolean',
  startDate: 'string',
  transfer: Transfer,
}) {}

export class DescribeTheUserAndGlobalParamsIpsLimits extends /* @__PURE__ */ openRecord({}) {}

export class TransactionInquiryDropdownValues extends /* @__PURE__ */ openRecord({}) {}
