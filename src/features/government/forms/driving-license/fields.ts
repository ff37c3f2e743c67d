import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

export const driver: BeneficiaryFields = {
  choice: 'beneficiaryIdDropDown',
  typed: {
    name: 'beneficiaryId',
    label: 'private.governmentForms.drivingLicense.beneficiaryId',
    validators: [exactly(10, 'beneficiaryIdValidation', 'validators.errors.drivingLicense.beneficiaryId')],
  },
  registered: { name: 'beneficiaryIdRegistered', label: 'private.governmentForms.drivingLicense.beneficiaryId' },
};

export const licenseType: ServiceField = {
  name: 'licenseType',
  param: 'LicenseType',
  label: 'private.governmentForms.drivingLicense.licenseType',
  validators: [present('validators.errors.drivingLicense.licenseTypeRequired')],
  codeList: 5,
};

export const licenseDuration: ServiceField = {
  name: 'duration',
  param: 'LicenseDuration',
  label: 'private.governmentForms.drivingLicense.duration',
  validators: [present('validators.errors.drivingLicense.licenseDurationRequired')],
  codeList: 10,
};
