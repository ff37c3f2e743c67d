import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { CreditCardLendingProgram } from './applications';
import { Card } from './card';
import { CardDetail } from './card-details';
import { DeliveryAddress } from './delivery';

export class ReceiptResponseDto extends /* @__PURE__ */ record({
  messageDate: 'string',
  messageTime: 'string',
  referenceNumber: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class CardShowPin extends /* @__PURE__ */ transaction({
  card: CardDetail,
  cardPin: 'string',
}) {}

export class CardReissue extends /* @__PURE__ */ transaction({
  card: Card,
  deliveryAddress: DeliveryAddress,
  deliveryOption: 'string',
  fee: Amount,
  holderName: 'string',
  reissueDate: 'string',
}) {}

export class CardDetailVirtual extends /* @__PURE__ */ transaction({
  card: Card,
  cardNumber: 'string',
  cvv: 'string',
  expiryDate: 'string',
  holderName: 'string',
  requiredCVV: 'boolean',
}) {}

export class CardChangePin extends /* @__PURE__ */ transaction({
  card: Card,
  newCardPin: 'string',
}) {}

export class CardChangePhoneNumber extends /* @__PURE__ */ transaction({
  card: Card,
  newPhoneNumber: 'string',
}) {}

export class CardChangeLimit extends /* @__PURE__ */ transaction({
  card: Card,
  creditCardLendingProgram: CreditCardLendingProgram,
  newLimit: Amount,
}) {}

export class CardChangeSheltra extends /* @__PURE__ */ transaction({
  card: Card,
  date: 'string',
  oldCurrentType: 'string',
  response: 'string',
  sheltraDescription: 'string',
  sheltraDisplayPercentage: 'number',
  sheltraType: 'string',
}) {}

export const CardChangeSheltraEnums = {
  SheltraType: /* @__PURE__ */ constants('NO_SHELTRA', 'SHELTRA', 'SHELTRA_PLUS'),
};

export class CardActivate extends /* @__PURE__ */ transaction({
  card: Card,
  expMonth: 'number',
  expYear: 'number',
  idCard: 'number',
  referenceNumber: 'string',
}) {}

export class CardActivateLastDigits extends /* @__PURE__ */ transaction({
  card: Card,
  cardLast8Digits: 'string',
  expMonth: 'number',
  expYear: 'number',
  referenceNumber: 'string',
}) {}

export class CardLimit extends /* @__PURE__ */ openRecord({
  maximumLimit: Amount,
  minimumLimit: Amount,
}) {}
