import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { TermsConditionsVersionId } from '../common/terms';

export class UserPPDto extends /* @__PURE__ */ record({
  account: Account,
  accountIndex: 'number',
  active: 'boolean',
  forceUpdateMobile: 'boolean',
  fullname: 'string',
  fullnameBancs: 'string',
  guid: 'string',
  iban: 'string',
  phone: 'string',
}) {}

export class UserPPDetails extends /* @__PURE__ */ record({
  account: 'string',
  active: 'boolean',
  forceUpdateMobile: 'boolean',
  fullname: 'string',
  fullnameBancs: 'string',
  guid: 'string',
  phone: 'string',
  updatedBy: 'string',
  updatedByUserName: 'string',
  updatedOn: 'string',
}) {}

export class UserPPDtoList extends /* @__PURE__ */ openRecord({}) {}

export class PPTransaction extends /* @__PURE__ */ transaction({
  details: UserPPDto,
  operation: 'string',
  termsId: TermsConditionsVersionId,
}) {}

export const PPTransactionEnums = {
  Operation: /* @__PURE__ */ constants('SUBSCRIBE', 'UNSUBSCRIBE'),
};
