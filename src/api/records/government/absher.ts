import { record, transaction } from '#core/records/record';

export class AbsherActivationDetails extends /* @__PURE__ */ record({
  email: 'string',
  idNumber: 'string',
  idType: 'string',
  mobileNumber: 'string',
}) {}

export class AbsherActivationTransaction extends /* @__PURE__ */ transaction({
  email: 'string',
  idNumber: 'string',
  idType: 'string',
  mobileNumber: 'string',
}) {}
