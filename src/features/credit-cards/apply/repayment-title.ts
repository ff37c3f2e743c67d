import { CardPaymentMethods } from '#api/records/credit-cards/payments';

import { MINIMUM_DEDUCT } from '../parts/repayment-panels.component';

/** The key of a repayment method's name. */
export const repaymentTitle = (method: CardPaymentMethods | undefined): string =>
  method?.value === MINIMUM_DEDUCT
    ? 'private.applyCreditCard.paymentMethod.sections.select.deductMinimum.title'
    : 'private.applyCreditCard.paymentMethod.sections.select.deductStatement.title';
