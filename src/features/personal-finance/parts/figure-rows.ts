import type { PricingDetailsLmp } from '#api/records/personal-finance/applications';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { newFinanceWords, type Words } from '../application/words';

export const percentValue = (percent: unknown, words = newFinanceWords): Pick<DetailRow, 'valueKey' | 'params'> =>
  percent === undefined || percent === null ? {} : { valueKey: words.percent, params: { percent } };

/** What a pricing costs, as the terms page shows it. */
export const pricingRows = (words: Words, pricing: PricingDetailsLmp): DetailRow[] => [
  { label: words.remainingInstallments, value: pricing.remainingInstallments },
  { label: words.lastInstallment, value: pricing.lastInstallment },
  { label: words.apr, value: pricing.aprAmount },
  { label: words.settlementAmount, value: pricing.settlementAmount },
  { label: 'private.personalFinance.principal_amount', value: pricing.principalAmount },
  { label: words.profitRate, ...percentValue(pricing.profitRate, words) },
  { label: words.profitAmount, value: pricing.profitAmount },
  { label: words.totalLoanAmount, value: pricing.totalLoanAmount, isTotal: true, id: 'total' },
  { label: words.adminFee, value: pricing.adminFee },
  { label: words.commodityFee, value: pricing.commodityFee },
];
