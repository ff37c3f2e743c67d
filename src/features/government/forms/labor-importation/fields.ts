/*
 * Supplies the employer's id fields and the two service fields that the visa forms combine into
 * rows. They are plain constants, so a change to a shared one reaches both forms.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

const numberOfVisasRequired = present('validators.errors.laborImportation.numberOfVisas');
const visaTypeRequired = present('validators.errors.laborImportation.visaType');

/**
 * Naming a choice makes payments and refunds alike ask first whether the id is typed or
 * registered.
 */
export const employer: BeneficiaryFields = {
  choice: 'employerIdDropDown',
  typed: {
    name: 'employerId',
    label: 'private.governmentForms.laborImportation.employerId',
    validators: [
      QuiValidators.required,
      exactly(10, 'employerIdValidation', 'validators.errors.laborImportation.employerId'),
    ],
  },
  registered: { name: 'employerIdRegistered', label: 'private.governmentForms.laborImportation.employerId' },
};

export const numberOfVisas: ServiceField = {
  name: 'numberOfVisas',
  param: 'VisaCount',
  label: 'private.governmentForms.laborImportation.numberOfVisas',
  validators: [numberOfVisasRequired, QuiValidators.wholeNumber],
};

/**
 * Without narrowedBy, the whole list at position 6 is offered; a reordered configuration would
 * show other codes.
 */
export const visaType: ServiceField = {
  name: 'visaType',
  param: 'VisaType',
  label: 'private.governmentForms.laborImportation.visaTypeLabel',
  emptyText: 'private.governmentForms.laborImportation.visaType',
  validators: [visaTypeRequired],
  codeList: 6,
};
