/*
 * Defines the beneficiary and service fields from which the alien control forms build their rows.
 * A beneficiary definition pairs a typed field, which carries validators, with a registered field,
 * which has none, and may name a choice control. A service field joins a control name to a request
 * parameter name, with validators and optionally a code list number or a date rule. These are
 * module-level objects shared by several forms, one of them in the deportation control sector, so
 * an edit here reaches every row that uses the object.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly, oneTo, present } from '../validators';

/**
 * Built once at module load, so the fields below refer to ready-made validators instead of
 * creating their own.
 */
const iqamaRequired = present('validators.errors.iqamaDuration');
const visaDurationValidation = present('validators.errors.visaDuration');
const visaNumberValidation = present('validators.errors.visaNumber');
const jobCategoryRequired = present('validators.errors.jobCategory');

/**
 * The only beneficiary definition here without a choice name, so code that reads choice has to
 * cope with its absence.
 */
export const visitor: BeneficiaryFields = {
  typed: {
    name: 'borderNumberUnregistered',
    label: 'private.governmentForms.alienControl.borderNumber',
    validators: [QuiValidators.required, exactly(10, 'borderNumberValidation', 'validators.errors.borderNumberId')],
  },
  registered: { name: 'borderNumberRegistered', label: 'private.governmentForms.alienControl.borderNumber' },
};

/**
 * The default beneficiary for most alien control forms, and also used by the runaway cancellation
 * form. Two forms spread it to rename controls, so a new property added here flows into them as
 * well.
 */
export const resident: BeneficiaryFields = {
  choice: 'iqamaIdDropDown',
  typed: {
    name: 'iqamaIdUnRegistered',
    label: 'private.governmentForms.alienControl.iqamaId',
    validators: [
      QuiValidators.required,
      exactly(10, 'borderNumberValidation', 'validators.errors.iqamaId'),
      QuiValidators.maxLength(10),
    ],
  },
  registered: { name: 'iqamaIdRegistered', label: 'private.governmentForms.alienControl.iqamaId' },
};

/**
 * Sets an id equal to the typed name. Since the two are separate properties, a form that overrides
 * only the name keeps this id.
 */
export const headOfHouse: BeneficiaryFields = {
  choice: 'headOfHouseIdNumberDropDown',
  typed: {
    name: 'headOfHouseIdNumber',
    id: 'headOfHouseIdNumber',
    label: 'private.governmentForms.alienControl.headOfHouseIdNumber',
    validators: [
      QuiValidators.required,
      exactly(10, 'headOfHouseIdNumberValidation', 'validators.errors.headOfHouseIdNumber'),
    ],
  },
  registered: {
    name: 'headOfHouseIdNumberRegistered',
    label: 'private.governmentForms.alienControl.headOfHouseIdNumber',
  },
};

/**
 * The typed control is named alienIdUnReg but has the id nationalIdNumber, so a lookup by name and
 * one by id need different strings.
 */
export const sponsorOfOne: BeneficiaryFields = {
  choice: 'alienIdNumberDropDown',
  typed: {
    name: 'alienIdUnReg',
    id: 'nationalIdNumber',
    label: 'private.governmentForms.civilRegistration.nationalIdNumber',
    validators: [
      QuiValidators.required,
      exactly(10, 'nationalIdNumberValidation', 'validators.errors.civilRegistration.nationalIdNumber'),
    ],
  },
  registered: { name: 'alienIdDropDown', label: 'private.governmentForms.alienControl.iqamaId' },
};

/**
 * Note that iqamaIdDropDown is the registered field's name here, while in resident the same string
 * is the choice name.
 */
export const sponsorOfAll: BeneficiaryFields = {
  choice: 'beneficiaryDropDown',
  typed: {
    name: 'iqamaIdUnReg',
    id: 'iqamaId',
    label: 'private.governmentForms.alienControl.iqamaId',
    validators: [QuiValidators.required, exactly(10, 'borderNumberValidation', 'validators.errors.iqamaId')],
  },
  registered: { name: 'iqamaIdDropDown', label: 'private.governmentForms.alienControl.iqamaId' },
};

export const iqamaDuration: ServiceField = {
  name: 'iqamaDuration',
  param: 'IqamaDurationYrs',
  label: 'private.governmentForms.alienControl.iqamaDuration',
  validators: [iqamaRequired],
  codeList: 1,
};

export const visaDuration: ServiceField = {
  name: 'visaDuration',
  param: 'VisaDuration',
  label: 'private.governmentForms.alienControl.visaDuration',
  validators: [visaDurationValidation],
  codeList: 15,
};

export const visaNumber: ServiceField = {
  name: 'visaNumber',
  param: 'VisaNumber',
  label: 'private.governmentForms.alienControl.visaNumber',
  validators: [visaNumberValidation, QuiValidators.maxLength(10)],
};

/**
 * No separate required check is listed, so whether an empty value passes is decided by exactly
 * alone.
 */
export const employerId: ServiceField = {
  name: 'employerId',
  param: 'EmployerId',
  label: 'private.governmentForms.alienControl.employerId',
  validators: [exactly(10, 'employerId', 'validators.errors.employerId')],
};

/**
 * Code list 0 is a real list number. A reader of codeList must compare with undefined, because a
 * plain truthiness test would treat this field as having no list.
 */
export const jobCategory: ServiceField = {
  name: 'jobCategory',
  param: 'JobCategory',
  label: 'private.governmentForms.alienControl.jobCategory',
  validators: [jobCategoryRequired],
  codeList: 0,
};

/**
 * The only service field here that uses QuiValidators.required; the others rely on present or
 * exactly.
 */
export const numberOfDependent: ServiceField = {
  name: 'numberOfDependent',
  param: 'DependentCount',
  label: 'private.governmentForms.alienControl.numberOfDependent',
  validators: [
    QuiValidators.required,
    QuiValidators.wholeNumber,
    oneTo(2, 'numberOfDependentsFormatValidation', 'validators.errors.numberOfDependentsFormat'),
  ],
};

/**
 * Sent as DependentBirthDate, unlike the birth date of civil registration, which goes out as
 * EventDate. The two definitions share a label and an error text but are not interchangeable.
 */
export const dependentBirthDate: ServiceField = {
  name: 'dependentBirthDate',
  id: 'birthDate',
  param: 'DependentBirthDate',
  label: 'private.governmentForms.civilRegistration.birthDate',
  validators: [present('validators.errors.civilRegistration.birthDate')],
  date: 'any',
};

export const associateId: ServiceField = {
  name: 'associateId',
  param: 'AssociateID',
  label: 'private.governmentForms.alienControl.associateId',
  validators: [exactly(10, 'associateIdValidation', 'validators.errors.associateId'), QuiValidators.maxLength(10)],
};

/**
 * The date rule is fromToday, whereas a dependant's birth date accepts any.
 */
export const feeDurationEnd: ServiceField = {
  name: 'feeDurationEnd',
  param: 'FeeDurationEndDate',
  label: 'private.governmentForms.alienControl.feesDurationEndDate',
  validators: [present('validators.errors.civilRegistration.birthDate')],
  date: 'fromToday',
};
