import { record } from '#core/records/record';

import { Amount } from '../common/amount';

export class CourtSentenceDetail extends /* @__PURE__ */ record({
  _case: 'string',
  amount: Amount,
  decision: 'string',
  dueDate: 'string',
  installmentId: 'number',
  registrationDate: 'string',
  sentenceId: 'string',
}) {}
