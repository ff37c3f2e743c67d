import { record } from '#core/records/record';

export class Promotion extends /* @__PURE__ */ record({
  description: 'string',
  descriptionDetails: 'string',
  id: 'string',
  img: 'string',
  logo: 'string',
  order: 'number',
  title: 'string',
  url: 'string',
}) {}

export class NearbyOffer extends /* @__PURE__ */ record({
  address: 'string',
  description: 'string',
  distanceMeters: 'number',
  dueDate: 'string',
  id: 'string',
  location: ['number'],
  logo: 'string',
  name: 'string',
  phone: 'string',
  title: 'string',
  url: 'string',
}) {}
