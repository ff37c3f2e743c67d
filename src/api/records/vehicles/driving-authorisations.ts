/*
 * Describes the data for drivers of leased cars, their driving authorisations and the fees, each
 * class being built from a map of field names to types. A type is a name such as 'string', another
 * record class for a nested object, or a one-element array for a list. The maps are evaluated
 * while the module loads, so a class that another one nests has to stand above it, and an import
 * that led back here could find its class not yet defined. No class adds methods of its own.
 */
import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { KeyDescriptionResponse } from '../common/key-description';
import { FetchFeeRest } from '../home-finance/authorisation-letters';
import { ComplaintsRequestTransaction, ComplaintUpdate } from '../incidents/registration';
import { AlAssetDetails, DriverDetail } from '../leases/auto-leases';
import { VehicleDetails } from './vehicle';

/**
 * Easily confused with the imported FetchFeeRest, which is another class: ManageDriverRest nests
 * this one, AuthDriveRest nests the imported one. Registration.ts nests this one too, so a changed
 * field reaches both files.
 */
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

/**
 * Carries driver data both flat, in the fields that start with "driver", and nested in
 * driverDetail; nothing in the declaration keeps the two in step. Numbers and flags are partly
 * text here: daysPastDue and feeAmount need converting before sums or comparisons, and
 * validDrivingLicenseFlag must be compared with a value, because a non-empty text such as 'false'
 * counts as true in a condition.
 */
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

/**
 * The plural fields actions and drivers are lists of KeyDescriptionResponse, while action and
 * driverId hold one plain string each.
 */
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

/**
 * Keeps feeJournalId apart from journalId, so the two must not be swapped. One boolean stands
 * beside both date strings, so the start and the end cannot be marked differently.
 */
export class AuthDriveRest extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  accountNumber: 'string',
  alAssetDetails: AlAssetDetails,
  amount: Amount,
  authorizationEndDate: 'string',
  authorizationStartDate: 'string',
  docReference: 'string',
  driver: DriverDetail,
  driverId: 'string',
  drivers: [KeyDescriptionResponse],
  errors: ['string'],
  fee: FetchFeeRest,
  feeJournalId: 'string',
  gregorianStartAndEndDate: 'boolean',
  journalId: 'string',
  mfaTransaction: 'boolean',
  period: 'string',
  periods: [KeyDescriptionResponse],
}) {}

/**
 * Has to stay above the class that follows, whose field map reads it as a value.
 */
export class GccCountry extends /* @__PURE__ */ record({
  code: 'string',
  codeGCC: 'string',
  id: 'string',
  name: 'string',
  nameArabic: 'string',
}) {}

/**
 * Unlike in ManageDriverRest, daysPastDue is a number here, so a value taken from there needs
 * converting: as text '10' < '9' is true, as numbers 10 < 9 is false.
 */
export class AutoLeaseGccCountryIssueDrivingAuth extends /* @__PURE__ */ transaction({
  absherMobileNumber: 'string',
  account: Account,
  authPeriod: 'number',
  authorizationNumber: 'string',
  balance: Amount,
  country: GccCountry,
  daysPastDue: 'number',
  driverDateOfBirth: 'string',
  driverIdExpiryDate: 'string',
  driverIdNumber: 'string',
  driverIdType: 'string',
  driverIdVersion: 'string',
  driverLicenseExpiryDate: 'string',
  driverMobile: 'string',
  driverName: 'string',
  driverNationality: 'string',
  endDate: 'string',
  gregorianStartAndEndDate: 'boolean',
  serviceFee: Amount,
  startDate: 'string',
  totalFee: Amount,
  vatFee: Amount,
  vehicle: VehicleDetails,
}) {}

/**
 * The type 'any' promises nothing about otpExpireTime, so check what it holds before calculating
 * with it.
 */
export class AutoLeaseGCCAuthLetterOTP extends /* @__PURE__ */ openRecord({
  correlationID: 'string',
  otpExpireTime: 'any',
}) {}

export class AbroadFeePayment extends /* @__PURE__ */ record({
  accountNumber: 'string',
  amount: Amount,
}) {}
