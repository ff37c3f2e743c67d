import { openRecord, record } from '#core/records/record';

import { Amount } from '../common/amount';
import { Beneficiary } from './beneficiary';

export class TransferFee extends /* @__PURE__ */ openRecord({
  amount: Amount,
}) {}

export class TransferFeeRequest extends /* @__PURE__ */ record({
  accountFrom: 'number',
  amount: Amount,
  beneficiary: Beneficiary,
}) {}

export class DatedFee extends /* @__PURE__ */ record({
  commission: Amount,
  date: 'string',
  fee: Amount,
  feeWithoutVAT: Amount,
  reasonType: 'string',
  status: 'string',
  type: 'string',
  vat: Amount,
}) {}
