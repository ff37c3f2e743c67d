import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

export class IPSProxyCustomerData extends /* @__PURE__ */ record({
  email: 'string',
  firstName: 'string',
  fullNameAra: 'string',
  fullNameEng: 'string',
  idNumber: 'string',
  lastName: 'string',
  mobile: 'string',
  secondName: 'string',
}) {}

export class IPSProxyAlias extends /* @__PURE__ */ record({
  action: 'string',
  aliasId: 'number',
  aliasType: 'string',
  aliasValue: 'string',
  creationDate: 'string',
}) {}

export const IPSProxyAliasEnums = {
  Action: /* @__PURE__ */ constants('REG', 'DES'),
  AliasType: /* @__PURE__ */ constants('MOBILE', 'NATID', 'EMAIL'),
};

export class IPSProxyAccountTransaction extends /* @__PURE__ */ transaction({
  actionOtpOut: 'string',
  customerData: IPSProxyCustomerData,
  description: 'string',
  displayName: 'string',
  iban: 'string',
  proxyAlias: [IPSProxyAlias],
  reasonOtpOut: 'string',
  shortName: 'string',
}) {}

export const IPSProxyAccountTransactionEnums = {
  ActionOtpOut: /* @__PURE__ */ constants('OTP_OUT'),
};

export class IPSProxyAccountAlias extends /* @__PURE__ */ record({
  aliasId: 'number',
  aliasType: 'string',
  aliasValue: 'string',
  businessName: 'string',
  creationDate: 'string',
  currency: 'string',
  displayName: 'string',
  firstName: 'string',
  iban: 'string',
  index: 'number',
  lastName: 'string',
  regId: 'string',
  secondName: 'string',
  shortName: 'string',
  status: 'string',
}) {}

export const IPSProxyAccountAliasEnums = {
  AliasType: /* @__PURE__ */ constants('NATID', 'EMAIL', 'MOBILE'),
};

export class IPSProxyAccountsWrapper extends /* @__PURE__ */ openRecord({
  proxyAccountAliases: [IPSProxyAccountAlias],
}) {}

export class IPSProxyLookup extends /* @__PURE__ */ record({
  accountName: 'string',
  accountNumber: 'string',
  accounttype: 'string',
  aliasReference: 'string',
  aliasType: 'string',
  displayName: 'string',
  participantCode: 'string',
  registrationId: 'string',
  requestId: 'string',
}) {}
