import { transaction } from '#core/records/record';

export class SemahRegistration extends /* @__PURE__ */ transaction({
  arabicName: 'string',
  birthDate: 'string',
  familyName: 'string',
  firstName: 'string',
  humanReadableAddress: 'string',
  idExpiryDate: 'string',
  mobileNumber: 'string',
  personIdNumber: 'string',
}) {}
