import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';

import { Currency } from '../common/amount';
import { Beneficiary } from './beneficiary';

export class InternationalBeneficiaryDetails extends /* @__PURE__ */ record({
  bankAddress: 'string',
  bankAddress3: 'string',
  bankCity: 'string',
  bankCountry: 'string',
  bankIdx: 'number',
  bankName: 'string',
  bankRouteCode: 'string',
  beneficiaryAddress: 'string',
  beneficiaryCity: 'string',
  beneficiaryCountry: 'string',
  beneficiaryCurrency: 'string',
  beneficiaryPhone: 'string',
  chargesPaidBy: 'string',
  currency: Currency,
  dateCreated: 'string',
  dateLastPayment: 'string',
  instructions1: 'string',
  instructions2: 'string',
  instructions3: 'string',
  instructions4: 'string',
  localBankCode: 'string',
  remitterAddress: 'string',
  remitterCity: 'string',
  remitterCountry: 'string',
  remitterCountryDesc: 'string',
  remitterName: 'string',
  remitterNationality: 'string',
  remitterNationalityDesc: 'string',
  remitterPhone: 'string',
  service: 'string',
  swiftbic: 'string',
  templateId: 'string',
}) {}

export class BeneficiaryAddCmd extends /* @__PURE__ */ transaction({
  beneficiaryType: 'string',
  newBeneficiary: Beneficiary,
  newBeneficiaryDetails: InternationalBeneficiaryDetails,
  numberAccount: 'string',
  popupateBankDataType: 'string',
  referenceResult: 'string',
}) {}

export class BeneficiaryUpdateNickNameRequest extends /* @__PURE__ */ transaction({
  beneficiaryIndex: 'number',
  beneficiaryType: 'string',
  msgResult: 'string',
  newNickName: 'string',
}) {}

export class BeneficiaryUpdateRequest extends /* @__PURE__ */ record({
  beneficiaryIndex: 'number',
  newFullName: 'string',
  newNickName: 'string',
  type: 'string',
}) {}

export class BeneficiaryListOperationRequest extends /* @__PURE__ */ transaction({
  beneficiaryType: 'string',
  indexBeneficiaries: ['number'],
  result: [['string']],
}) {}

export const BeneficiaryListOperationRequestEnums = {
  BeneficiaryType: /* @__PURE__ */ constants('BANK', 'FLEET', 'LOCAL', 'INTERNATIONAL'),
};

export class BeneficiaryCountryDto extends /* @__PURE__ */ record({
  countryCode: 'string',
  countryName: 'string',
  ibanCountry: 'boolean',
}) {}

export class BeneficiaryBankDetails extends /* @__PURE__ */ record({
  bicCode: 'string',
  branch: 'string',
  chipsId: 'string',
  city: 'string',
  headOfficeKey: 'string',
  institutionName: 'string',
  institutionNameAddress: 'string',
  institutionStatus: 'string',
  nationalId: 'string',
  officeType: 'string',
  parentOfficeKey: 'string',
  recordKey: 'string',
  streetAddress1: 'string',
  streetAddress2: 'string',
  streetAddress3: 'string',
  streetAddress4: 'string',
  zipCode: 'string',
}) {}

export class AccountBankInfo extends /* @__PURE__ */ record({
  accountNumber: 'string',
  addOrlaBeneficiary: 'boolean',
  bankName: 'string',
  localBankCode: 'string',
  message: 'string',
}) {}

export class AccountBankInfoRequest extends /* @__PURE__ */ record({
  bankType: 'string',
  iban: 'string',
}) {}

export const AccountBankInfoRequestEnums = {
  BankType: /* @__PURE__ */ constants('BANK', 'LOCAL', 'INTERNATIONAL', 'CHARITY', 'FLEET', 'P2P', 'IPS'),
};

export class AccountBankIbanRequest extends /* @__PURE__ */ record({
  bankType: 'string',
  iban: 'string',
}) {}

export const AccountBankIbanRequestEnums = {
  BankType: /* @__PURE__ */ constants('BANK', 'LOCAL', 'INTERNATIONAL', 'CHARITY', 'FLEET', 'P2P', 'IPS'),
};

export class BeneficiaryBankName extends /* @__PURE__ */ record({
  accountNumber: 'string',
  addOrlaBeneficiary: 'boolean',
  bankName: 'string',
  iban: 'string',
  message: 'string',
}) {}

export class QrCodeLookup extends /* @__PURE__ */ record({
  qrCode: 'string',
}) {}

export class BeneficiaryAccountHolder extends /* @__PURE__ */ record({
  accountNumber: 'string',
  bank: 'string',
  beneficiaryName: 'string',
}) {}

export class CustomerAddressType extends /* @__PURE__ */ record({
  RemitterCity: 'string',
  RemitterName1: 'string',
  remitterAddress1: 'string',
  remitterAddress2: 'string',
  remitterCountry: 'string',
  remitterCountryDesc: 'string',
  remitterHomePhone: 'string',
  remitterNationality: 'string',
  remitterNationalityDesc: 'string',
}) {}
