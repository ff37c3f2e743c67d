import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { AccountType } from '../accounts/account';
import { Amount, Currency } from '../common/amount';

export class ModelAboutSadadAccountNotificationTransaction extends /* @__PURE__ */ record({
  customerId: 'string',
  customerType: 'string',
  notificationDate: 'string',
  notificationId: 'string',
  notificationMessage: 'string',
  notificationType: 'string',
  referenceId: 'string',
  referenceIdType: 'string',
  taskId: 'string',
}) {}

export class SadadRegistrationDetails extends /* @__PURE__ */ record({
  alowedActions: ['string'],
  defaultAccount: 'string',
  mobileNumber: 'string',
  nextAction: 'string',
  olpAlias: 'string',
  otpMobileNumber: 'string',
  otpMobileNumberErrorMessage: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export const SadadRegistrationDetailsEnums = {
  AlowedActions: /* @__PURE__ */ constants(
    'registrate', 'activate', 'enable', 'disable', 'displayDetails', 'updateMobile', 'changePassword',
    'updateDefaultAccount', 'eStatement', 'sadadtransfers',
  ),
  NextAction: /* @__PURE__ */ constants(
    'registrate', 'activate', 'enable', 'disable', 'displayDetails', 'updateMobile', 'changePassword',
    'updateDefaultAccount', 'eStatement', 'sadadtransfers',
  ),
};

export class SadadRegisterTransaction extends /* @__PURE__ */ transaction({
  aliasSuggestions: ['string'],
  mobileNumber: 'string',
  olpAlias: 'string',
}) {}

export class SadadActivateTransaction extends /* @__PURE__ */ transaction({
  defaultAccount: 'string',
  passwordOlp: 'string',
}) {}

export class SadadChangeStatusTransaction extends /* @__PURE__ */ transaction({
  fromDate: 'string',
  olpAlias: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  toDate: 'string',
}) {}

export class SadadChangePasswordTransaction extends /* @__PURE__ */ transaction({
  newPasswordOlp: 'string',
  olpAlias: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class SadadUpdateMobileTransaction extends /* @__PURE__ */ transaction({
  mobileNumber: 'string',
  newMobileNumber: 'string',
  olpAlias: 'string',
  statusCode: 'string',
  statusDescription: 'string',
}) {}

export class SadadUpdateDefaultAccountRequest extends /* @__PURE__ */ record({
  defaultAccount: 'string',
  mobileNumber: 'string',
  newDefaultAccount: 'string',
  olpAlias: 'string',
  statusCode: 'string',
  statusDescription: 'string',
}) {}

export class LightAccount extends /* @__PURE__ */ record({
  balance: Amount,
  currency: Currency,
  currencyDescription: 'string',
  hidden: 'boolean',
  id: 'number',
  locked: 'boolean',
  nickName: 'string',
  number: 'string',
  status: 'string',
  statusDescription: 'string',
  type: AccountType,
}) {}

export class SadadAccountNotificationFilter extends /* @__PURE__ */ record({
  actionType: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  notifications: ['string'],
}) {}

export class SadadRegisterRequest extends /* @__PURE__ */ openRecord({}) {}
