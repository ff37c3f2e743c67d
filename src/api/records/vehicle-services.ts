import { openRecord, record, transaction } from '#core/records/record';
import { VehicleDetails } from './accounts-cards-and-vehicles';
import { Amount } from './amount';
import { FetchFeeRest } from './authorisation-letters';
import { AlAssetDetails, DriverDetail, FeeFetchRest } from './auto-leases';
import { DeliveryAddress } from './cards';
import { ComplaintUpdate, ComplaintsRequestTransaction } from './complaint-registration';
import { CardDetail } from './credit-cards';
import { KeyDescriptionResponse } from './key-description';
import { Account } from './shared';

export class IstemaraRest extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  accountNumber: 'string',
  address: 'string',
  alAccDet: 'string',
  alAssetDetails: AlAssetDetails,
  amount: Amount,
  authenticationType: 'string',
  authorizationEndDate: 'string',
  authorizationStartDate: 'string',
  balance: Amount,
  branch: 'string',
  cardDetail: CardDetail,
  complaint: ComplaintsRequestTransaction,
  complaintUpdateRequest: ComplaintUpdate,
  deliveryAddress: DeliveryAddress,
  deliveryMethod: 'string',
  driverDetail: DriverDetail,
  driverIdNumber: 'string',
  errors: ['string'],
  feeFetchRest: FeeFetchRest,
  gregorianStartAndEndDate: 'boolean',
  period: 'string',
  plateNumber: 'string',
  siebelReference: 'string',
  status: 'string',
}) {}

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

export class GccCountry extends /* @__PURE__ */ record({
  code: 'string',
  codeGCC: 'string',
  id: 'string',
  name: 'string',
  nameArabic: 'string',
}) {}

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

export class InsuranceCertificateUploadRequest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  carPlateNumber: 'string',
  country: 'string',
  driverIdNumber: 'string',
  driverMobileNumber: 'string',
  driverName: 'string',
  feesPaid: 'boolean',
  file: 'string',
  istemaraSrNumber: 'string',
  pathName: 'string',
  period: 'string',
}) {}

export class InsurancePolicyDetailsRest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  company: 'string',
  companyWebsite: 'string',
  expiryDate: 'string',
  issueDate: 'string',
  istemaraNumber: 'string',
  model: 'string',
  plateNumber: 'string',
  policyNumber: 'string',
  registrationExpiryDate: 'string',
}) {}

export class FeesResponse extends /* @__PURE__ */ record({
  deliveryFee: 'string',
  deliveryFeeVAT: 'string',
  earlySettlementAmount: 'string',
  lateRegistrationPenalty: 'string',
  ownerShipTransferFees: 'string',
  ownerShipTransferFeesVAT: 'string',
  renewCarRegistrationFee: 'string',
  renewCarRegistrationFeeVAT: 'string',
  totalAmountToBePaid: 'string',
}) {}

export class EarlySettlementCheckRest extends /* @__PURE__ */ record({
  earlyAlreadyExists: 'boolean',
  hasPeriodicCheckValidation: 'boolean',
  hasTrafficViolations: 'boolean',
  needsRenewIstemara: 'boolean',
}) {}

export class AutoLeaseGCCAuthLetterOTP extends /* @__PURE__ */ openRecord({
  correlationID: 'string',
  otpExpireTime: 'any',
}) {}
