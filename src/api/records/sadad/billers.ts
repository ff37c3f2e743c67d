import { openRecord, record } from '#core/records/record';

export class BillerBasic extends /* @__PURE__ */ record({
  billerGroups: ['number'],
  description: 'string',
  id: 'string',
}) {}

export class BillerLogo extends /* @__PURE__ */ record({
  billerId: 'string',
  contentType: 'string',
  id: 'string',
  serviceGroupId: 'number',
}) {}

export class BillerOptionParameter extends /* @__PURE__ */ record({
  description: 'string',
  maximumLength: 'number',
  minimumLength: 'number',
  name: 'string',
  required: 'boolean',
  type: 'string',
}) {}

export class BillerOption extends /* @__PURE__ */ record({
  description: 'string',
  id: 'string',
  parameters: { map: BillerOptionParameter },
}) {}

export class BillerDTO extends /* @__PURE__ */ record({
  billerPaymentType: 'boolean',
  description: 'string',
  groupIdList: ['any'],
  id: 'string',
  paymentTypeList: [BillerOption],
  serviceTypeDescription: 'string',
  serviceTypeId: 'string',
}) {}

export class BillerPaymentParameterDTO extends /* @__PURE__ */ record({
  description: 'string',
  optionList: [BillerOption],
  options: { map: 'string' },
  required: 'boolean',
}) {}

export class BillerPaymentInputDTO extends /* @__PURE__ */ record({
  description: 'string',
  maxLength: 'number',
  minLength: 'number',
  required: 'boolean',
}) {}

export class BillerGroup extends /* @__PURE__ */ openRecord({
  description: 'string',
  id: 'any',
}) {}

export class BillerParameter extends /* @__PURE__ */ record({
  code: 'string',
  description: 'string',
  filter: 'string',
  filterSource: 'string',
  forRefund: 'boolean',
  maximumLength: 'number',
  minimumLength: 'number',
  name: 'string',
  order: 'number',
  required: 'boolean',
  type: 'string',
}) {}

export class BillerService extends /* @__PURE__ */ record({
  allowAdvancePay: 'boolean',
  allowCCPay: 'boolean',
  allowCCRefund: 'boolean',
  allowCCReversal: 'boolean',
  allowOverPay: 'boolean',
  allowRefund: 'boolean',
  allowReversal: 'boolean',
  allowUnderPay: 'boolean',
  name: 'string',
  parameters: [BillerParameter],
  rank: 'number',
  serviceCode: 'string',
}) {}
