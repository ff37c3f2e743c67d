import type { Amount } from '#api/records/common/amount';
import type { CapitalTransfer } from '#api/records/transfers/capital';
import { amountOf, covers } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import type { Wording } from '#shared/wording/wording';

/** "1 SAR = 0.266667 USD". */
export function rateRow(transfer: CapitalTransfer | undefined, wording: Wording, equals = '='): DetailRow {
  const { rateOriginAmount, rateFinalAmount } = transfer?.crossCurrencyDeal?.rateOriginAmount ?? {};
  return {
    id: 'rate',
    label: 'private.orlacInvestment.addMoneyReview.labels.exchangeRate',
    value:
      rateOriginAmount?.currency &&
      rateFinalAmount?.display &&
      `${wording.money({ display: '1', currency: rateOriginAmount.currency })} ${equals} ${wording.money(rateFinalAmount)}`,
  };
}

/** The most that can be added instead of an amount above the daily limit. A limit in another currency is the bank's to check. */
export function offerInsteadOf(
  amount: Amount,
  available: Amount | undefined,
  balance: Amount | undefined,
): Amount | undefined {
  if (!available || available.currency !== amount.currency || covers(available, amount)) return undefined;
  return amountOf(Math.max(0, Math.min(available.value ?? 0, balance?.value ?? 0)), amount.currency);
}
