import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';

export class TravelAutomaticNotice extends /* @__PURE__ */ transaction({
  status: 'boolean',
}) {}

export class TravelCountry extends /* @__PURE__ */ record({
  code: 'string',
  name: 'string',
}) {}

export class TravelCard extends /* @__PURE__ */ record({
  cardNumber: 'string',
  idCard: 'string',
  shortName: 'string',
  type: 'string',
}) {}

export const TravelCardEnums = {
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class TravelNotice extends /* @__PURE__ */ transaction({
  cards: [TravelCard],
  destinations: [TravelCountry],
  endDate: 'string',
  startDate: 'string',
  travelNoticeId: 'number',
}) {}
