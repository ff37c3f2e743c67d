import { record } from '#core/records/record';

export class GenerateDocument extends /* @__PURE__ */ record({
  dmsReferenceId: 'string',
  documentCode: 'string',
  documentNameArabic: 'string',
  documentNameDefault: 'string',
  documentNameEnglish: 'string',
  signed: 'boolean',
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
