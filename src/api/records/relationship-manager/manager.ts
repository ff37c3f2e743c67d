import { record } from '#core/records/record';

export class CustomerRelationshipManagerDetails extends /* @__PURE__ */ record({
  rmBranchCity: 'string',
  rmBranchName: 'string',
  rmName: 'string',
}) {}
