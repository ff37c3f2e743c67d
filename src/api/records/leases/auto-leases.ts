import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { VehicleDetails } from '../vehicles/vehicle';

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

export class AutoLeasingAccountDetails extends /* @__PURE__ */ openRecord({
  currentInstallments: 'any',
  id: 'number',
  initialInstallments: 'string',
  installmentDue: Amount,
  number: 'string',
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
