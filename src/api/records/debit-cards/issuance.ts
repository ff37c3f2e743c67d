import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { DeliveryAddress } from '../credit-cards/delivery';
import { DebitCard } from './card';

export class NewDebitCardRequest extends /* @__PURE__ */ transaction({
  accountIban: 'string',
  accountId: 'string',
  cardId: 'string',
  cardNumber: 'string',
  cvv: 'string',
  date: 'string',
  deliveryAddress: DeliveryAddress,
  deliveryFee: Amount,
  deliveryFeeVat: Amount,
  deliveryMethod: 'string',
  deliveryOption: 'string',
  expiryDate: 'string',
  feeWithoutVAT: Amount,
  isPlastic: 'boolean',
  issuanceDate: 'string',
  issuanceDateTime: 'string',
  issueFee: Amount,
  journalId: 'string',
  middleName: 'string',
  newIssuance: 'string',
  operationType: 'string',
  pinCard: 'string',
  plastic: 'boolean',
  printedCustomerName: 'string',
  time: 'string',
  vat: Amount,
}) {}

export const NewDebitCardRequestEnums = {
  OperationType: /* @__PURE__ */ constants('ADDITIONAL'),
  DeliveryOption: /* @__PURE__ */ constants('S', 'F'),
};

export class EmbossedNameResponse extends /* @__PURE__ */ record({
  embossedName: 'string',
  embossedNameWithInitial: 'string',
  embossedNameWithMiddleName: 'string',
  fullLengthBeforeTrimming: 'number',
  initialLengthBeforeTrimming: 'number',
  noneLengthBeforeTrimming: 'number',
}) {}

export class EmbossedNameOptions extends /* @__PURE__ */ record({
  embossedName: 'string',
  embossedNameWithInitial: 'string',
  embossedNameWithMiddleName: 'string',
}) {}

export class DebitCardRenew extends /* @__PURE__ */ transaction({
  card: DebitCard,
  fee: Amount,
  feeWithoutVAT: Amount,
  vat: Amount,
}) {}

export class DebitCardReissue extends /* @__PURE__ */ transaction({
  card: DebitCard,
  deliveryAddress: DeliveryAddress,
  deliveryOption: 'string',
  fee: Amount,
  feeWithoutVAT: Amount,
  vat: Amount,
}) {}

export class ConvertCardReceipt extends /* @__PURE__ */ transaction({
  cardId: 'string',
  deliveryAddress: DeliveryAddress,
  deliveryOption: 'string',
  messageDate: 'string',
  messageTime: 'string',
  referenceNumber: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class GenerateATMReference extends /* @__PURE__ */ record({
  accountId: 'string',
  cif: 'string',
  expiryDate: 'string',
  referenceNumber: 'string',
}) {}

export class CardFee extends /* @__PURE__ */ openRecord({
  cardFee: 'any',
  vat: 'any',
}) {}

export class DeliveryFee extends /* @__PURE__ */ openRecord({
  deliveryFee: 'any',
  vat: 'any',
}) {}
