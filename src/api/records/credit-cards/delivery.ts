import { record } from '#core/records/record';

import { Amount } from '../common/amount';

export class DeliveryAddress extends /* @__PURE__ */ record({
  buildingNumber: 'string',
  city: 'string',
  latitude: 'number',
  longitude: 'number',
  neighborhood: 'string',
  postalCode: 'string',
  streetName: 'string',
}) {}

export class TrackedCards extends /* @__PURE__ */ record({
  cardNumber: 'string',
  creditCardType: 'string',
  holderName: 'string',
  outstandingBalance: Amount,
  shipmentNumber: 'string',
  shortName: 'string',
  totalCreditLimit: Amount,
}) {}
