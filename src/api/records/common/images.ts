import { record } from '#core/records/record';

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

export class CommonImages extends /* @__PURE__ */ record({
  channel: 'string',
  defaultImage: 'string',
  imageData: ['Blob'],
  imageId: 'number',
  imageType: 'string',
  modificationDate: 'string',
  status: 'string',
  type: 'string',
}) {}

export class CommonImageUrl extends /* @__PURE__ */ record({
  defaultImage: 'boolean',
  lastModified: 'string',
  url: 'string',
}) {}
