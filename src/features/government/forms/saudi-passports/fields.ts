import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

export const citizen: BeneficiaryFields = {
  choice: 'citizenIdDropDown',
  typed: {
    name: 'citizenId',
    label: 'private.governmentForms.saudiPassports.citizenId',
    validators: [QuiValidators.required, exactly(10, 'citizenIdValidation', 'validators.errors.citizenId')],
  },
  registered: { name: 'citizenIdRegistered', label: 'private.governmentForms.saudiPassports.citizenId' },
};

export const passportType: ServiceField = {
  name: 'passportType',
  param: 'PassportType',
  label: 'private.governmentForms.saudiPassports.passportType',
  validators: [present('validators.errors.saudiPassports.passportType')],
  codeList: 3,
};

export const validity: ServiceField = {
  name: 'duration',
  param: 'ValidityDuration',
  label: 'private.governmentForms.saudiPassports.duration',
  validators: [present('validators.errors.saudiPassports.duration')],
  codeList: 14,
};
