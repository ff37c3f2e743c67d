import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class CardStatement extends /* @__PURE__ */ record({
  closingBalance: Amount,
  id: 'number',
  monthDesc: 'string',
  statementDate: 'string',
}) {}

export class CardEStatements extends /* @__PURE__ */ record({
  cacheIndex: 'number',
  fromDate: 'string',
  monthDesc: 'string',
  statementDate: 'string',
  statementId: 'string',
  toDate: 'string',
}) {}

export class ChangeMonthlyStatementPreference extends /* @__PURE__ */ transaction({
  statementDeliveryCode: 'string',
}) {}

export class CardStatementPdf extends /* @__PURE__ */ openRecord({}) {}
