import { record } from '#core/records/record';

export class ErrorDetail extends /* @__PURE__ */ record({
  code: 'string',
  message: 'string',
  target: 'string',
}) {}

export class ErrorResponse extends /* @__PURE__ */ record({
  code: 'string',
  details: [ErrorDetail],
  message: 'string',
  reference: 'string',
  target: 'string',
  timestamp: 'string',
}) {}

export class StackTraceElement extends /* @__PURE__ */ record({
  className: 'string',
  fileName: 'string',
  lineNumber: 'number',
  methodName: 'string',
  nativeMethod: 'boolean',
}) {}

export class ServerThrowable extends /* @__PURE__ */ record({
  cause: 'self',
  localizedMessage: 'string',
  message: 'string',
  stackTrace: [StackTraceElement],
  suppressed: ['self'],
}) {}
