/*
 * Lists the fields of an uploaded insurance certificate and of a policy's details, both flat and,
 * apart from feesPaid, made of text only, dates included.
 */
import { record } from '#core/records/record';

/**
 * The file travels as a string, so a File or Blob must be turned into text before it fits here.
 */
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
