import type { BeneficiaryFields, ServiceField } from '../form-row';
import { violator } from '../traffic-violations/fields';
import { present } from '../validators';

const issuingEntityValidation = present('validators.errors.nationalPlatformForViolations.issuingEntity');
const categoryValidation = present('validators.errors.nationalPlatformForViolations.category');

export const finedCitizen: BeneficiaryFields = {
  ...violator,
  typed: { ...violator.typed, label: 'private.governmentForms.saudiPassports.citizenId' },
};

export const issuingEntity: ServiceField = {
  name: 'issuingEntity',
  param: 'IssuingEntityID',
  label: 'private.governmentForms.nationalPlatform.issuingEntity',
  validators: [issuingEntityValidation],
  codeList: 16,
};

export const category: ServiceField = {
  name: 'category',
  param: 'ViolationCategoryId',
  label: 'private.governmentForms.nationalPlatform.category',
  validators: [categoryValidation],
  codeList: 17,
};
