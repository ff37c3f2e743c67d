import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';

import { Amount } from '../common/amount';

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
