import { constants } from '#core/records/constants';
import { openRecord, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { TermsConditionsVersionId } from '../common/terms';
import { Card } from './card';
import { DeliveryAddress } from './delivery';

export class PrepaidCardReceipt extends /* @__PURE__ */ openRecord({
  creditCardNumberMasked: 'string',
}) {}

export class PrepaidCreditCardApplication extends /* @__PURE__ */ transaction({
  account: Account,
  annualFeesAmount: 'string',
  annualFeesDescription: 'string',
  applicationNumber: 'string',
  applicationStatus: 'string',
  applicationStatusDisplay: 'string',
  cardFeesTotal: Amount,
  cardId: 'string',
  currentTimestamp: 'string',
  currentTimestampDisplay: 'string',
  cvv: 'string',
  declineResponse: 'string',
  declineResponseDescription: 'string',
  deliveryAddress: DeliveryAddress,
  deliveryDate: 'string',
  deliveryFee: Amount,
  deliveryMethod: 'string',
  embossedName: 'string',
  errorsDecline: 'string',
  expiryDate: 'string',
  expiryDateDisplay: 'string',
  fee: Amount,
  feeReferenceNumber: 'string',
  kioskReferenceNumber: 'string',
  logoId: 'number',
  pinCard: 'string',
  plastic: 'boolean',
  prepaidBalance: Amount,
  prepaidCardNumber: 'string',
  printedNameOnCardEnum: 'string',
  receipt: PrepaidCardReceipt,
  shipmentChargesAmount: 'string',
  shipmentChargesDescription: 'string',
  termsId: TermsConditionsVersionId,
  vat: Amount,
}) {}

export class PrepaidCardPayment extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amount: Amount,
  availableBalance: Amount,
  card: Card,
  journalId: 'string',
  paymentDate: 'string',
  paymentType: 'string',
}) {}

export const PrepaidCardPaymentEnums = {
  PaymentType: /* @__PURE__ */ constants('AMOUNT'),
};
