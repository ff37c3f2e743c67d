import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';
import { Amount } from './amount';
import { KeyDescriptionResponse } from './key-description';

export class ComplaintsService extends /* @__PURE__ */ openRecord({
  code: 'any',
  description: 'string',
}) {}

export class ComplaintsSubArea extends /* @__PURE__ */ record({
  code: 'string',
  description: 'string',
  services: [ComplaintsService],
}) {}

export class ComplaintsArea extends /* @__PURE__ */ record({
  code: 'string',
  complaintType: 'string',
  description: 'string',
  subAreas: [ComplaintsSubArea],
}) {}

export class ComplaintsFieldsRequestPreDefined extends /* @__PURE__ */ record({
  accountNumber: 'string',
  amount: Amount,
  atmMachineId: 'string',
  branch: 'string',
  creditCardId: 'number',
  date: 'string',
  debitCardId: 'number',
  journalId: 'string',
  loanAccountNumber: 'string',
  numberReference: 'string',
  userName: 'string',
}) {}

export class ComplaintsFieldsRequest extends /* @__PURE__ */ record({
  areaCode: 'string',
  complaintsFieldsRequestPreDefined: ComplaintsFieldsRequestPreDefined,
  serviceCode: 'string',
  subAreaCode: 'string',
}) {}

export class ComplaintsSelectValue extends /* @__PURE__ */ record({
  code: 'string',
  description: 'string',
  parentCode: 'string',
}) {}

export class ComplaintsField extends /* @__PURE__ */ record({
  attributeName: 'string',
  dataType: 'string',
  description: 'string',
  digitType: 'string',
  fieldName: 'string',
  fixedValue: 'string',
  fixedValueToShow: 'string',
  maxLength: 'number',
  parentId: 'string',
  readOnly: 'boolean',
  required: 'boolean',
  selectValues: [ComplaintsSelectValue],
  selectable: 'boolean',
  tableId: 'string',
  tooltip: 'string',
  valueOrigin: 'string',
}) {}

export const ComplaintsFieldEnums = {
  ValueOrigin: /* @__PURE__ */ constants('ACCOUNT', 'CREDITCARD', 'DEBITCARD'),
};

export class ComplaintsFieldsResponse extends /* @__PURE__ */ record({
  areaCode: 'string',
  fieldsList: [ComplaintsField],
  isEnableFileUpload: 'boolean',
  serviceCode: 'string',
  subAreaCode: 'string',
}) {}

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

export class ComplaintEvaluationMultipleChoice extends /* @__PURE__ */ openRecord({}) {}

export class ComplaintEvaluationSingleChoice extends /* @__PURE__ */ openRecord({}) {}

export class ComplaintEvaluation extends /* @__PURE__ */ record({
  evaluationComments: 'string',
  evaluationStars: 'string',
  multipleChoiceQuestions: [ComplaintEvaluationMultipleChoice],
  singleChoiceQuestion: ComplaintEvaluationSingleChoice,
  srNumber: 'string',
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
