import { QuiValidators } from '#kit/forms/models/qui-validators';

import type { BeneficiaryFields, ServiceField } from '../form-row';
import { exactly } from '../validators';

export const violator: BeneficiaryFields = {
  choice: 'violatorIdDropDown',
  typed: {
    name: 'violatorId',
    label: 'private.governmentForms.nationalPlatform.violatorId',
    validators: [
      QuiValidators.required,
      exactly(10, 'violatorIdValidation', 'validators.errors.trafficViolations.violatorID'),
    ],
  },
  registered: { name: 'violatorIdRegistered', label: 'private.governmentForms.nationalPlatform.violatorId' },
};

export const violationId: ServiceField = {
  name: 'violationId',
  param: 'ViolationId',
  label: 'private.governmentForms.trafficViolations.violationId',
  validators: [exactly(10, 'violationIdValidation', 'validators.errors.trafficViolations.violationID')],
};
