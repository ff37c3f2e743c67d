/*
 * Defines the beneficiary and the service fields for the civil registration forms. One beneficiary
 * definition, national, serves the whole group, and each service adds its own date or card fields.
 * Control names are distinct, but several fields share a request parameter, which limits how they
 * can be combined.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, present } from '../validators';

export const national: BeneficiaryFields = {
  choice: 'nationalIdNumberDropDown',
  typed: {
    name: 'nationalIdNumber',
    label: 'private.governmentForms.civilRegistration.nationalIdNumber',
    validators: [
      QuiValidators.required,
      exactly(10, 'nationalIdNumberValidation', 'validators.errors.civilRegistration.nationalIdNumber'),
    ],
  },
  registered: {
    name: 'nationalIdNumberRegistered',
    label: 'private.governmentForms.civilRegistration.nationalIdNumber',
  },
};

/**
 * The four event dates in this file all use the parameter EventDate and differ in control name,
 * label and error text. A row should hold at most one of them, because two would compete for the
 * same parameter.
 */
export const birthDate: ServiceField = {
  name: 'birthDate',
  param: 'EventDate',
  label: 'private.governmentForms.civilRegistration.birthDate',
  validators: [present('validators.errors.civilRegistration.birthDate')],
  date: 'any',
};

export const deathDate: ServiceField = {
  name: 'deathDate',
  param: 'EventDate',
  label: 'private.governmentForms.civilRegistration.deathDate',
  validators: [present('validators.errors.civilRegistration.deathDate')],
  date: 'any',
};

export const marriageDate: ServiceField = {
  name: 'marriageDate',
  param: 'EventDate',
  label: 'private.governmentForms.civilRegistration.marriageDate',
  validators: [present('validators.errors.civilRegistration.marriageDate')],
  date: 'any',
};

export const divorceDate: ServiceField = {
  name: 'divorceDate',
  param: 'EventDate',
  label: 'private.governmentForms.civilRegistration.divorceDate',
  validators: [present('validators.errors.civilRegistration.divorceDate')],
  date: 'any',
};

/**
 * Takes its options from code list 2, whereas the card version below is a free entry with no list.
 */
export const issuanceReason: ServiceField = {
  name: 'issuanceReason',
  param: 'IssuanceReason',
  label: 'private.governmentForms.civilRegistration.issuanceReason',
  validators: [present('validators.errors.civilRegistration.issuanceReason')],
  codeList: 2,
};

/**
 * Passes 2 to both exactly and maxLength, so the two limits have to be changed together.
 */
export const cardVersionNumber: ServiceField = {
  name: 'cardVersionNumber',
  param: 'CardVersionNumber',
  label: 'private.governmentForms.civilRegistration.cardVersionNo',
  validators: [
    exactly(2, 'cardVersionNumberValidation', 'validators.errors.civilRegistration.cardVersionNumber'),
    QuiValidators.maxLength(2),
  ],
};
