import { transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { AccountTransaction } from '../accounts/transactions';

export class SWIFTCancellationRequest extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  cancelTransactionIndex: 'number',
  cancellationReason: 'string',
  siebelTicket: 'string',
  transactionSWIFT: AccountTransaction,
}) {}

export class SARIECancellationRequest extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  cancelTransactionIndex: 'number',
  referenceNumber: 'string',
  transactionSARIE: AccountTransaction,
}) {}
