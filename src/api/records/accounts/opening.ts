import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { SecuredAccountTypeInfo } from '../incidents/registration';

export class NewAccountOpeningRequest extends /* @__PURE__ */ transaction({
  accountId: SecuredAccountTypeInfo,
  copySignature: 'boolean',
  copySignatureResult: 'string',
  currency: 'string',
  currencyDescription: 'string',
  linkedAccountCurrency: 'string',
  linkedAccountId: 'number',
  linkedAccountNumber: 'string',
  linkedAccountPrimary: 'boolean',
  locale: 'string',
  newAccountIBAN: 'string',
  newAccountNumber: 'string',
  primaryAccountId: 'string',
  reason: 'string',
  reasonDescription: 'string',
  showCopySignature: 'boolean',
}) {}

export class BenevaAccountDetails extends /* @__PURE__ */ record({
  accountNumber: 'string',
  amountAtMaturity: Amount,
  amountInterest: Amount,
  amountPrincipal: Amount,
  fromDate: 'string',
  hidden: 'boolean',
  id: 'number',
  locked: 'boolean',
  nickName: 'string',
  toDate: 'string',
}) {}

export class CheckNewAccountOpeningResponse extends /* @__PURE__ */ openRecord({}) {}
