import { openRecord, record, transaction } from '#core/records/record';

import { KeyDescriptionResponse } from '../common/key-description';

export class ComplaintUpdate extends /* @__PURE__ */ record({
  comments: 'string',
  complaintNumber: 'string',
  filesBase64: [KeyDescriptionResponse],
}) {}

export class ComplaintAttachment extends /* @__PURE__ */ openRecord({}) {}

export class ComplaintUpdateInfo extends /* @__PURE__ */ record({
  comments: 'string',
  file: ComplaintAttachment,
  fileName: 'string',
  filePath: 'string',
  files: [ComplaintAttachment],
  filesBase64: { map: 'string' },
  numberFilesUploaded: 'number',
  orlaAnswer: 'string',
}) {}

export class FilterComplaintCmd extends /* @__PURE__ */ record({
  page: 'number',
  resultPerPage: 'number',
  srnumber: 'string',
  status: 'string',
}) {}

export class SecuredAccountTypeInfo extends /* @__PURE__ */ record({
  secured: 'string',
  securedAccountType: 'boolean',
  type: 'string',
  number: 'string',
}) {}

export class ComplaintSelectValue extends /* @__PURE__ */ record({
  additionalInfo: SecuredAccountTypeInfo,
  code: 'string',
  label: 'string',
  parentCode: 'string',
}) {}

/** The complaint screens use `ComplaintsField` of complaints. */
export class ComplaintField extends /* @__PURE__ */ record({
  attributeName: 'string',
  dataType: 'string',
  digitType: 'string',
  fieldId: 'string',
  fieldName: 'string',
  fixedValue: { map: 'any' },
  fixedValueToShow: 'string',
  label: 'string',
  maxLength: 'number',
  parentId: 'string',
  readOnly: 'boolean',
  required: 'boolean',
  selectValues: { map: ComplaintSelectValue },
  selectable: 'boolean',
  tableId: 'string',
  tooltip: 'string',
  valueOrigin: 'string',
}) {}

export class ComplaintService extends /* @__PURE__ */ openRecord({}) {}

export class ComplaintSubarea extends /* @__PURE__ */ record({
  availableServices: [ComplaintService],
  code: 'string',
  label: 'string',
}) {}

/** The complaint screens use `ComplaintsArea` of complaints. */
export class ComplaintArea extends /* @__PURE__ */ record({
  availableSubareas: [ComplaintSubarea],
  code: 'string',
  complaintType: 'string',
  funcRoles: ['string'],
  label: 'string',
  requiredRole: 'string',
}) {}

export class ComplaintCmd extends /* @__PURE__ */ record({
  area: 'string',
  attributes: { map: 'string' },
  availableAreas: [ComplaintArea],
  checkDuplicity: 'boolean',
  complaintId: 'number',
  fields: { map: ComplaintField },
  fileBase64Internal: { map: 'string' },
  filesBase64Internal: { map: 'string' },
  filterComplaintCmd: FilterComplaintCmd,
  label: 'string',
  mobileNumber: 'string',
  service: 'string',
  srDescription: 'string',
  subarea: 'string',
  transactionCode: 'string',
  transactionType: 'string',
  type: 'string',
  updateInfo: ComplaintUpdateInfo,
}) {}

export class ComplaintsRequestTransaction extends /* @__PURE__ */ transaction({
  areaCode: 'string',
  checkDuplicity: 'boolean',
  cmd: ComplaintCmd,
  complaintType: 'string',
  fields: [KeyDescriptionResponse],
  filesBase64: [KeyDescriptionResponse],
  mobileNumber: 'string',
  reference: 'string',
  serviceCode: 'string',
  srDescription: 'string',
  status: 'string',
  statusDescription: 'string',
  subAreaCode: 'string',
}) {}
