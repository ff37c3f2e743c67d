import { openRecord, record } from '#core/records/record';

import { KeyDescriptionResponse } from '../common/key-description';

export class ComplaintRequestStatus extends /* @__PURE__ */ record({
  reference: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class ComplaintReopenTransaction extends /* @__PURE__ */ record({
  alreadyExecuted: 'boolean',
  area: 'string',
  closedDate: 'string',
  complaintDescription: 'string',
  complaintNumber: 'number',
  correlationId: 'string',
  filesBase64: [KeyDescriptionResponse],
  id: 'string',
  mfatype: 'string',
  openDate: 'string',
  otpCode: 'string',
  owner: 'string',
  reopenReason: 'string',
  service: 'string',
  srNumber: 'string',
  state: 'string',
  status: 'string',
  subArea: 'string',
  timestamp: 'string',
}) {}

export class ComplaintDetail extends /* @__PURE__ */ record({
  agentInternalNotes: 'string',
  classification: 'string',
  classificationDesc: 'string',
  closedDate: 'string',
  complaintArea: 'string',
  complaintNumber: 'string',
  complaintService: 'string',
  complaintSubarea: 'string',
  complaintType: 'string',
  complaintTypeRestEnum: 'string',
  contactLanguage: 'string',
  description: 'string',
  givenSolution: 'string',
  isEnableForRejection: 'boolean',
  longCifNumber: 'string',
  mobileNumber: 'string',
  orlaAnswer: 'string',
  orlaQuestion: 'string',
  openingDate: 'string',
  plannedCompletionDate: 'string',
  reopenCounter: 'number',
  serviceTypeDesc: 'string',
  srAbstract: 'string',
  status: 'string',
  statusDesc: 'string',
  subStatus: 'string',
}) {}

export class ComplaintPdfRequest extends /* @__PURE__ */ openRecord({
  number: 'any',
  status: 'any',
}) {}
