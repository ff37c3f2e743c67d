import { Amount } from '#api/records/common/amount';
import { amountOf, sumOf } from '#shared/money/money';

/** What a quote costs before VAT. */
export const calculateServiceFeeAmount = (total: Amount | undefined, vat: Amount | undefined): Amount | undefined =>
  total?.value === undefined ? undefined : amountOf(sumOf([total.value, -(vat?.value ?? 0)]), total.currency);
