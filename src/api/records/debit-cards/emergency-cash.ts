import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';

export class EmergencyCashPendingRequest extends /* @__PURE__ */ record({
  account: Account,
  millisecondsToExpiration: 'number',
  referenceNumber: 'string',
  requestedAmount: Amount,
}) {}

export class EmergencyCashPendingAnswer extends /* @__PURE__ */ openRecord({
  emergencyCashPendingRequest: EmergencyCashPendingRequest,
  status: 'string',
}) {}

export const EmergencyCashPendingAnswerEnums = {
  Status: /* @__PURE__ */ constants('PENDING'),
};

export class EmergencyCash extends /* @__PURE__ */ transaction({
  amount: Amount,
  ownAccount: Account,
  pin: 'string',
  referenceId: 'string',
}) {}
