import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

export const employer: BeneficiaryFields = {
  choice: 'employerIdDropDown',
  typed: {
    name: 'employerId',
    label: 'private.governmentForms.laborImportation.employerId',
    validators: [exactly(10, 'employerIdValidation', 'validators.errors.laborImportation.employerId')],
  },
  registered: { name: 'employerIdRegistered', label: 'private.governmentForms.laborImportation.employerId' },
};

export const numberOfVisas: ServiceField = {
  name: 'numberOfVisas',
  param: 'VisaCount',
  label: 'private.governmentForms.laborImportation.numberOfVisas',
  validators: [present('validators.errors.laborImportation.numberOfVisas')],
};

export const visaType: ServiceField = {
  name: 'visaType',
  param: 'VisaType',
  label: 'Visa type',
  emptyText: 'private.governmentForms.laborImportation.visaType',
  validators: [present('validators.errors.laborImportation.visaType')],
  codeList: 6,
};
