import { constants } from '#core/records/constants';
import { openRecord, openTransaction, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Card, DeliveryAddress } from './cards';
import { CreditCardLendingProgram } from './credit-card-applications';
import { CardDetail } from './credit-cards';
import { Account } from './shared';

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

export class CardOtherPayment extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amount: Amount,
  cardNumber: 'string',
  cardNumberMasked: 'string',
  journalId: 'string',
  paymentDate: 'string',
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

export class CardCashAdvance extends /* @__PURE__ */ transaction({
  accountTo: Account,
  amount: Amount,
  availableBalance: Amount,
  cardFrom: Card,
  fee: Amount,
  feeWithoutVAT: Amount,
  journalId: 'string',
  substractFeeFromAmount: 'boolean',
  vat: Amount,
}) {}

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

export class CardAvailablePaymentTypes extends /* @__PURE__ */ openRecord({}) {}

export class CardPaymentMethods extends /* @__PURE__ */ openRecord({
  description: 'string',
  value: 'string',
}) {}

export class CardChangePaymentMethod extends /* @__PURE__ */ openRecord({
  card: Card,
  newPaymentMethod: 'any',
}) {}

export class CardLimit extends /* @__PURE__ */ openRecord({
  maximumLimit: Amount,
  minimumLimit: Amount,
}) {}

export class CardOwnPayment extends /* @__PURE__ */ openTransaction({
  accountFrom: Account,
  amount: Amount,
  card: Card,
  paymentType: 'any',
}) {}
