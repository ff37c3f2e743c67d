import { record } from '#core/records/record';

export class Correspondent extends /* @__PURE__ */ record({
  accountTypeCheck: 'boolean',
  accountTypes: 'string',
  branchTypeCheck: 'string',
  correctionCheck: 'boolean',
  correspondentId: 'string',
  dnetType: 'string',
  id: 'number',
  name: 'string',
}) {}

export class CorrespondentAgent extends /* @__PURE__ */ record({
  accountTypes: ['string'],
  agentAddress: 'string',
  agentName: 'string',
  agentPhone: 'string',
  bankId: 'string',
  bankName: 'string',
  branchAddress: 'string',
  branchCity: 'string',
  branchName: 'string',
  branchTypeCheck: 'string',
  flagPickUpInd: 'boolean',
  locationAddress: 'string',
  locationName: 'string',
  locationState: 'string',
}) {}
