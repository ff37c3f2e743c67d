import { constants } from '#core/records/constants';
import { openRecord, openTransaction, record, transaction } from '#core/records/record';

import { Card } from '../credit-cards/card';
import { DebitCard } from './card';

export class DebitCardShowPin extends /* @__PURE__ */ transaction({
  cardId: 'number',
  cardPin: 'string',
}) {}

export class DebitCardChangePin extends /* @__PURE__ */ transaction({
  card: DebitCard,
  newCardPin: 'string',
  successMessage: 'string',
}) {}

export class DebitCardDetailVirtual extends /* @__PURE__ */ transaction({
  card: DebitCard,
  cardNumber: 'string',
  cvv: 'string',
  expiryDate: 'string',
  holderName: 'string',
  requiredCVV: 'boolean',
}) {}

export class UnmaskedCardDetails extends /* @__PURE__ */ record({
  cardCVV: 'string',
  expiryDate: 'string',
  unMaskedCardNo: 'string',
}) {}

export class LinkedAccount extends /* @__PURE__ */ record({
  accountNumber: 'string',
  id: 'string',
  linked: 'boolean',
  primary: 'boolean',
  shortName: 'string',
}) {}

export class DebitCardLinkAccounts extends /* @__PURE__ */ transaction({
  accountIdsToLink: ['string'],
  cardIndex: 'number',
}) {}

export class DebitCardEcommerce extends /* @__PURE__ */ transaction({
  card: DebitCard,
}) {}

export class FreezeCardRequest extends /* @__PURE__ */ record({
  card: Card,
  operation: 'string',
  reason: 'string',
  reasonDescription: 'string',
}) {}

export const FreezeCardRequestEnums = {
  Operation: /* @__PURE__ */ constants('FREEZE', 'UNFREEZE'),
  Reason: /* @__PURE__ */ constants('L'),
};

export class DebitCardActivate extends /* @__PURE__ */ openTransaction({
  card: DebitCard,
}) {}

export class DebitCardFreeze extends /* @__PURE__ */ openRecord({
  card: DebitCard,
  reason: 'string',
}) {}

export const DebitCardFreezeEnums = {
  Reason: /* @__PURE__ */ constants('FREEZE', 'UNFREEZE'),
};
