/*
 * Defines the driver as beneficiary and the two licence fields, type and duration, that driving
 * licence rows can draw on. Both licence fields take their options from numbered code lists.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

const licenseTypeRequired = present('validators.errors.drivingLicense.licenseTypeRequired');
const licenseDurationRequired = present('validators.errors.drivingLicense.licenseDurationRequired');

export const driver: BeneficiaryFields = {
  choice: 'beneficiaryIdDropDown',
  typed: {
    name: 'beneficiaryId',
    label: 'private.governmentForms.drivingLicense.beneficiaryId',
    validators: [
      QuiValidators.required,
      exactly(10, 'beneficiaryIdValidation', 'validators.errors.drivingLicense.beneficiaryId'),
    ],
  },
  registered: { name: 'beneficiaryIdRegistered', label: 'private.governmentForms.drivingLicense.beneficiaryId' },
};

export const licenseType: ServiceField = {
  name: 'licenseType',
  param: 'LicenseType',
  label: 'private.governmentForms.drivingLicense.licenseType',
  validators: [licenseTypeRequired],
  codeList: 5,
};

/**
 * The control is named duration while the request parameter is LicenseDuration, so form lookups
 * and request code need different strings.
 */
export const licenseDuration: ServiceField = {
  name: 'duration',
  param: 'LicenseDuration',
  label: 'private.governmentForms.drivingLicense.duration',
  validators: [licenseDurationRequired],
  codeList: 10,
};
