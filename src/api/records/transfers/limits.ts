import { openRecord, record } from '#core/records/record';

import { Amount } from '../common/amount';

export class Limit extends /* @__PURE__ */ record({
  availableLimit: Amount,
  effectiveLimit: Amount,
  utilizedLimit: Amount,
}) {}

export class DescribeTheUserAndGlobalParamsIpsLimits extends /* @__PURE__ */ openRecord({}) {}
