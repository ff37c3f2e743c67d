import { openRecord, openTransaction, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { SecuredAccountTypeInfo } from '../incidents/registration';
import { Card } from './card';
import { CardDetail } from './card-details';

export class CardOtherPayment extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amount: Amount,
  cardNumber: 'string',
  cardNumberMasked: 'string',
  journalId: 'string',
  paymentDate: 'string',
}) {}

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

export class CardAvailablePaymentTypes extends /* @__PURE__ */ openRecord({}) {}

export class CardPaymentMethods extends /* @__PURE__ */ openRecord({
  description: 'string',
  value: 'string',
}) {}

export class CardChangePaymentMethod extends /* @__PURE__ */ openRecord({
  card: Card,
  newPaymentMethod: 'any',
}) {}

export class CardOwnPayment extends /* @__PURE__ */ openTransaction({
  accountFrom: Account,
  amount: Amount,
  card: Card,
  paymentType: 'any',
}) {}

export class CardDetailWithPaymentTypes extends /* @__PURE__ */ record({
  availablePaymentTypes: ['string'],
  cardDetail: CardDetail,
  defaultPaymentType: 'string',
  possiblePaymentTypes: ['string'],
}) {}

export class CardScheduledPayment extends /* @__PURE__ */ record({
  card: CardDetail,
  description: 'string',
  fromAccount: SecuredAccountTypeInfo,
  nextDue: 'string',
  paid: 'string',
  reference: 'string',
  transactionName: 'string',
}) {}
