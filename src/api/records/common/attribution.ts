import { record } from '#core/records/record';

export class AttributionRegistration extends /* @__PURE__ */ record({
  adid: 'string',
  deviceStore: 'string',
  marketId: 'string',
  os: 'string',
  pushId: 'string',
}) {}
