import { constants } from '#core/records/constants';
import { record } from '#core/records/record';

import { Account } from '../accounts/account';
import { Currency } from '../common/amount';

export class Beneficiary extends /* @__PURE__ */ record({
  account: Account,
  aliasAccount: 'string',
  aliasId: 'string',
  aliasReference: 'string',
  aliasType: 'string',
  amount: 'number',
  bankCity: 'string',
  bankCountry: 'string',
  bankId: 'string',
  bankName: 'string',
  beneficiaryCountry: 'string',
  beneficiaryId: 'string',
  beneficiaryPhone: 'string',
  branchSortCode: 'string',
  city: 'string',
  corpId: 'string',
  currency: Currency,
  fleetPay: 'boolean',
  iban: 'string',
  id: 'number',
  localBank: 'string',
  name: 'string',
  nickName: 'string',
  postalAddress: 'string',
  proxy: 'boolean',
  recNo: 'number',
  reference: 'number',
  remitterAddress: 'string',
  remitterCity: 'string',
  remitterCountry: 'string',
  remitterName: 'string',
  routeCode: 'string',
  status: 'string',
  statusDescription: 'string',
  swiftbic: 'string',
  templateId: 'string',
  type: 'string',
}) {}

export const BeneficiaryEnums = {
  Type: /* @__PURE__ */ constants('BANK', 'LOCAL', 'INTERNATIONAL', 'FLEET', 'P2P', 'IPS'),
  AliasType: /* @__PURE__ */ constants('MOBILE', 'EMAIL', 'NATID'),
};
