import { record } from '#core/records/record';

export class MailRequest extends /* @__PURE__ */ record({
  description: 'string',
  email: 'string',
  fileBase64: 'string',
  fileName: 'string',
  from: 'string',
  recipientName: 'string',
  subject: 'string',
  to: 'string',
}) {}

export class AvatarImageRequest extends /* @__PURE__ */ record({
  base64File: 'string',
  color: 'string',
  contentType: 'string',
  path: 'string',
}) {}

export class AvatarImageDto extends /* @__PURE__ */ record({
  color: 'string',
  contentType: 'string',
  path: 'string',
}) {}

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

export class FileRest extends /* @__PURE__ */ record({
  absolute: 'boolean',
  absoluteFile: 'Blob',
  absolutePath: 'string',
  canonicalFile: 'Blob',
  canonicalPath: 'string',
  directory: 'boolean',
  file: 'boolean',
  freeSpace: 'number',
  hidden: 'boolean',
  name: 'string',
  parent: 'string',
  parentFile: 'Blob',
  path: 'string',
  totalSpace: 'number',
  usableSpace: 'number',
}) {}

export class BannerRest extends /* @__PURE__ */ record({
  contentType: 'string',
  id: 'string',
  keyFlow: 'string',
  name: 'string',
  url: 'string',
}) {}

export class AlertMessage extends /* @__PURE__ */ record({
  date: 'string',
  description: 'string',
  subject: 'string',
}) {}

export class TypedCodeDescription extends /* @__PURE__ */ record({
  code: 'string',
  description: 'string',
  type: 'string',
}) {}

export class NamedCodeEntry extends /* @__PURE__ */ record({
  code: 'string',
  name: 'string',
  nameArabic: 'string',
}) {}
