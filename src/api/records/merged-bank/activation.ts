import { record } from '#core/records/record';

import { Amount } from '../common/amount';

export class TundraPEPForm extends /* @__PURE__ */ record({
  previouslyBeenAPep: 'string',
  realBeneficiary: 'string',
  relationshipWithPep: 'string',
  taxResident: 'string',
}) {}

export class TundraHomeAddressForm extends /* @__PURE__ */ record({
  city: 'string',
  country: 'string',
  homeTelephoneNumber: 'string',
  poBox: 'string',
  postCode: 'string',
  street: 'string',
  unitNumber: 'string',
}) {}

export class TundraAdditionalContactDetailsForm extends /* @__PURE__ */ record({
  completeName: 'string',
  mobileNumber: 'string',
  relationshipType: 'string',
}) {}

export class TundraActivateAccountForm extends /* @__PURE__ */ record({
  academicQualification: 'string',
  dateOfJoining: 'string',
  disability: 'string',
  employerName: 'string',
  employerSector: 'string',
  employerStatus: 'string',
  occupationCode: 'string',
  promotionalMessages: 'string',
  typeOfDisability: 'string',
}) {}

export class TundraActivateAccountAmountForm extends /* @__PURE__ */ record({
  additionalIncomeInfo: 'string',
  expectedMonthlyDeposit: Amount,
  expectedMonthlyWithdrawals: Amount,
  mainRevenueInfo: 'string',
  sourceOfMainRevenue: 'string',
}) {}

export class AccountsPurpose extends /* @__PURE__ */ record({
  accountNumber: 'string',
  iban: 'string',
  id: 'string',
  purpose: 'string',
  responseField1: 'string',
  responseField2: 'string',
}) {}

export class TundraAutosaveRest extends /* @__PURE__ */ record({
  accountsPurpose: [AccountsPurpose],
  tundraActivateAccountAmountForm: TundraActivateAccountAmountForm,
  tundraActivateAccountForm: TundraActivateAccountForm,
  tundraAdditionalContactDetailsForm: TundraAdditionalContactDetailsForm,
  tundraHomeAddressForm: TundraHomeAddressForm,
  tundraPEPForm: TundraPEPForm,
}) {}
