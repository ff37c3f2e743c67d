import { record } from '#core/records/record';

import { Amount } from '../common/amount';

export class AccountActivationRequest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  expectedTotalDeposits: Amount,
  expectedTotalWithdrawals: Amount,
  mobileNumber: 'string',
  purpose: 'string',
}) {}

export class AccountDocumentUpload extends /* @__PURE__ */ record({
  accountNumber: 'string',
  data: 'string',
  name: 'string',
}) {}
