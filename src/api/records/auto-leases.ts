import { openRecord, record, transaction } from '#core/records/record';
import { VehicleDetails } from './accounts-cards-and-vehicles';
import { Amount } from './amount';
import { ComplaintUpdate, ComplaintsRequestTransaction } from './complaint-registration';
import { KeyDescriptionResponse } from './key-description';
import { Account } from './shared';

export class DriverAuthorizationDetail extends /* @__PURE__ */ record({
  internationalAuthorizationCountries: 'string',
  internationalAuthorizationExpiryDate: 'string',
  internationalAuthorizationService: 'string',
  internationalAuthorizationStartDate: 'string',
  localAuthorizationExpiryDate: 'string',
  localAuthorizationService: 'string',
  localAuthorizationStartDate: 'string',
}) {}

export class DriverDetail extends /* @__PURE__ */ record({
  authExpiryDate: 'string',
  authService: 'string',
  authorizationDetails: [DriverAuthorizationDetail],
  driverAuthorizationStartDate: 'string',
  driverDateOfBirth: 'string',
  driverId: 'string',
  driverMobileNumber: 'string',
  driverName: 'string',
  driverNationality: 'string',
  id: 'number',
  idExpiryDate: 'string',
  idType: 'string',
  licenseExpiryDate: 'string',
  serialNumber: 'string',
}) {}

export class AlAssetInsurance extends /* @__PURE__ */ record({
  insuranceAmount: Amount,
  insuranceCompany: 'string',
  insuranceCompanyCode: 'string',
  insuranceCompanyTelephone: 'string',
  insurancePolicyExpiryDate: 'string',
  insurancePolicyNumber: 'string',
}) {}

export class AlAssetRemarket extends /* @__PURE__ */ openRecord({}) {}

export class AlAssetDetails extends /* @__PURE__ */ record({
  accountName: 'string',
  accountNumber: 'string',
  assetId: 'string',
  assetStatus: 'string',
  balloonPayment: Amount,
  drivers: [DriverDetail],
  duesPrincipal: Amount,
  installmentAmount: Amount,
  installmentArrears: 'string',
  installmentDueDate: 'string',
  installmentDueDateDays: 'number',
  insurance: AlAssetInsurance,
  istemaraExpiryDate: 'string',
  istemaraNumber: 'string',
  lastAdvDate: 'string',
  loanEndDate: 'string',
  loanStartDate: 'string',
  loanTenure: 'number',
  maturityDate: 'string',
  maturityDateDays: 'number',
  orgLoanTerm: 'number',
  remRepay: 'string',
  remarket: AlAssetRemarket,
  totalAmount: Amount,
  validLicenseFlag: 'string',
  vehicles: [VehicleDetails],
}) {}

export class FeeFetchRest extends /* @__PURE__ */ record({
  fee: Amount,
  period: 'string',
  total: Amount,
  vat: Amount,
}) {}

export class FetchWithPeriodRequest extends /* @__PURE__ */ record({
  accountIndex: 'number',
  accountNumber: 'string',
  fromDate: 'string',
  toDate: 'string',
}) {}

export class ManageDriverRest extends /* @__PURE__ */ transaction({
  accountId: 'string',
  accountIndex: 'number',
  action: 'string',
  alAssetDetails: AlAssetDetails,
  authorizationEndDate: 'string',
  authorizationStartDate: 'string',
  complaint: ComplaintsRequestTransaction,
  customerIdExpiryDate: 'string',
  customerName: 'string',
  customerNumber: 'string',
  daysPastDue: 'string',
  debitAccountNumber: 'string',
  driverDateOfBirth: 'string',
  driverDetail: DriverDetail,
  driverGender: 'string',
  driverIdNumber: 'string',
  driverIdType: 'string',
  driverMobile: 'string',
  driverName: 'string',
  feeAmount: 'string',
  fetchFeeRest: FeeFetchRest,
  gender: 'string',
  gregorianStartAndEndDate: 'boolean',
  idExpiryDate: 'string',
  idIssuePlace: 'string',
  idNumber: 'string',
  idVersionNumber: 'string',
  journalId: 'string',
  licenseExpiryDate: 'string',
  nationality: 'string',
  period: 'string',
  plateNumber: 'string',
  relationWithApplicant: 'string',
  replaceDriverIdName: 'string',
  serialNumber: 'string',
  service: 'string',
  validDrivingLicenseFlag: 'string',
}) {}

export class AddRemoveDriverRest extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  accountNumber: 'string',
  action: 'string',
  actions: [KeyDescriptionResponse],
  alAccDet: 'string',
  alAssetDetails: AlAssetDetails,
  amount: Amount,
  authenticationType: 'string',
  balance: Amount,
  complaint: ComplaintsRequestTransaction,
  complaintUpdateRequest: ComplaintUpdate,
  driver: DriverDetail,
  driverId: 'string',
  drivers: [KeyDescriptionResponse],
  errors: ['string'],
  plateNumber: 'string',
  siebelReference: 'string',
  status: 'string',
}) {}

export class AddDriverRest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  addDriverAmount: Amount,
  autoleaseAccountIndex: 'number',
  currentAccount: Account,
}) {}

export class DriverPaymentTypeRest extends /* @__PURE__ */ record({
  accountIndex: 'number',
  driverIdNumber: 'string',
  paymentType: 'string',
}) {}

export class AutoLeasingAccountDetails extends /* @__PURE__ */ openRecord({
  currentInstallments: 'any',
  initialInstallments: 'string',
  installmentDue: Amount,
}) {}

export class AutoLeasingPayment extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountTo: AutoLeasingAccountDetails,
  amount: Amount,
  journalId: 'string',
  orlaCode: 'string',
  paymentDate: 'string',
}) {}

export class AlAccountDetailsRest extends /* @__PURE__ */ record({
  customerId: 'string',
  customerName: 'string',
  customerNumber: 'string',
  daysPastDue: 'string',
  idExpiryDate: 'string',
  loanAccountNumber: 'string',
  orlaTaxCode: 'string',
  orlaVatAmount: Amount,
  taxCode: 'string',
  taxRate: 'string',
  typeOfIncome: 'string',
}) {}

export class LoanDischargeQuote extends /* @__PURE__ */ record({
  breakContractPenalty: Amount,
  dischargeAmount: Amount,
  excessMileagePenalty: Amount,
  markUpAmount: Amount,
  netPayable: Amount,
  quoteExpiryDate: 'string',
}) {}
