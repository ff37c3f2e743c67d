import { record } from '#core/records/record';

import { Amount } from '../common/amount';

export class TimeDepositDetails extends /* @__PURE__ */ record({
  amountAtMaturity: Amount,
  amountInterest: Amount,
  amountPrincipal: Amount,
  contractId: 'string',
  fromDate: 'string',
  nickName: 'string',
  toDate: 'string',
}) {}
