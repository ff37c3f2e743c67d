import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { BigMoney, Money } from '../common/money';
import { TermsConditionsVersionId } from '../common/terms';
import { SecuredAccountTypeInfo } from '../incidents/registration';

export class CardApplicationLogo extends /* @__PURE__ */ record({
  billingCycle: 'number',
  bin: 'number',
  logoId: 'number',
  organization: 'number',
  processControl: 'string',
  productNameArabic: 'string',
  productNameEnglish: 'string',
}) {}

export class CardApplicationDetails extends /* @__PURE__ */ record({
  cityCode: 'string',
  dependents: 'number',
  educationLevel: 'string',
  educationLevelDescription: 'string',
  email: 'string',
  fullMiddleName: 'string',
  fullMiddleNameLengthBeforeTrimming: 'number',
  initialMiddleName: 'string',
  initialMiddleNameLengthBeforeTrimming: 'number',
  maxNumberAllowedApplications: 'string',
  mobileNumber: 'string',
  noneMiddleName: 'string',
  noneMiddleNameLengthBeforeTrimming: 'number',
  occupation: 'string',
  occupationDescription: 'string',
  paymentMethod: 'string',
  poBox: 'string',
  postalCode: 'string',
  priorityCode: 'string',
  showMonthlyObligation: 'boolean',
  status: 'string',
}) {}

export class CreditCardLendingProgram extends /* @__PURE__ */ record({
  declaredCoreExpenses: Amount,
  declaredMonthlyObligations: Amount,
  dependents: 'string',
  houseMaidDriver: Amount,
  housingRent: Amount,
  otherExpenses: Amount,
  typeOfResidency: 'string',
}) {}

export class CreditCardLendingDeclaration extends /* @__PURE__ */ record({
  declaredCoreExpenses: 'string',
  declaredMonthlyObligations: 'string',
  dependents: 'string',
  houseMaidDriver: 'string',
  housingRent: 'string',
  otherExpenses: 'string',
  typeOfResidency: 'string',
}) {}

export class CreditCardApplicationInformation extends /* @__PURE__ */ record({
  annualFee: 'number',
  applicationDate: 'string',
  applicationNumber: 'string',
  approvedLimit: 'number',
  approvedLimitMv: Money,
  preApprovedCreditLimit: 'number',
  preApprovedCreditLimitMv: Money,
  status: 'string',
  statusDescription: 'string',
}) {}

export class CreditCardRequestStatus extends /* @__PURE__ */ record({
  applicationNumber: 'string',
  customerIdentificationNumber: 'string',
  customerName: 'string',
  logoId: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  transactionNumber: 'number',
}) {}

export class RejectErrorInformation extends /* @__PURE__ */ openRecord({
  description: 'string',
  type: 'any',
}) {}

export class CreditCardCreateApplication extends /* @__PURE__ */ openRecord({
  applicationInformation: CreditCardApplicationInformation,
  rejectErrorInformation: [RejectErrorInformation],
}) {}

export class CardApplicationDeliveryAddress extends /* @__PURE__ */ openRecord({
  buildingNumber: 'string',
  city: 'string',
  latitude: 'number',
  longitude: 'number',
  neighborhood: 'string',
  postalCode: 'string',
  streetName: 'string',
}) {}

export class CardApplicationReceipt extends /* @__PURE__ */ openRecord({
  creditCardNumberMasked: 'string',
}) {}

export class CardApplication extends /* @__PURE__ */ transaction({
  account: Account,
  applicationId: 'number',
  applicationStep: 'string',
  billingCycle: 'number',
  cardId: 'string',
  cardLogoId: 'number',
  cardLogoName: 'string',
  cardLogoOrganization: 'number',
  cardPin: 'string',
  cityCode: 'string',
  creditCardCreateApplication: CreditCardCreateApplication,
  creditCardLendingProgram: CreditCardLendingProgram,
  cvv: 'string',
  deliveryAddress: CardApplicationDeliveryAddress,
  deliveryDate: 'string',
  deliveryMethod: 'string',
  deliveryOption: 'string',
  dependents: 'string',
  educationLevel: 'string',
  educationLevelDescription: 'string',
  email: 'string',
  expiryDate: 'string',
  isPlastic: 'boolean',
  monthlyObligation: Amount,
  namePrintedOnCard: 'string',
  occupation: 'string',
  occupationDescription: 'string',
  paymentMethod: 'string',
  poBox: 'string',
  postalCode: 'string',
  processControl: 'string',
  receipt: CardApplicationReceipt,
  referenceExpiryDate: 'string',
  referenceNumber: 'string',
  serverTime: 'string',
  serverTimestamp: 'string',
  sheltraType: 'string',
  termsIdSimah: TermsConditionsVersionId,
}) {}

export const CardApplicationEnums = {
  SheltraType: /* @__PURE__ */ constants('NO_SHELTRA', 'SHELTRA', 'SHELTRA_PLUS'),
  DeliveryMethod: /* @__PURE__ */ constants('KIOSK', 'MAIL'),
};

export class CardPendingApplication extends /* @__PURE__ */ record({
  applicationDate: 'string',
  applicationNumber: 'string',
  applicationStatus: 'string',
  customerName: 'string',
  limit: Amount,
  maskedNumber: 'string',
  processStatus: 'string',
  productType: 'string',
}) {}

export class CurrentAccount extends /* @__PURE__ */ record({
  accountId: SecuredAccountTypeInfo,
  accountNumber: 'string',
  acctInd1: 'string',
  acctInd2: 'string',
  balance: BigMoney,
  balanceSAR: BigMoney,
  balanceUsd: BigMoney,
  carBrand: 'string',
  carModel: 'string',
  carModelYear: 'string',
  cashAdvance: 'boolean',
  iban: 'string',
  locked: 'boolean',
  nickName: 'string',
  numberOfDrivers: 'number',
  overdraft: 'number',
  payRoll: 'boolean',
  remainingAmount: BigMoney,
  status: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  typeCode: 'string',
  typeDesc: 'string',
}) {}
