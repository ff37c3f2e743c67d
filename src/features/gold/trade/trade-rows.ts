import { GOLD } from '#api/records/common/amount';
import type { OwnTransfer } from '#api/records/transfers/transfer';
import { amountOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import type { Wording } from '#shared/wording/wording';

import type { TradeSide } from './trade-sides';

/** What a trade costs or brings, in the same words on the review and on the receipt. */
export function tradeRows(transfer: OwnTransfer, { texts, totalOf }: TradeSide, wording: Wording): DetailRow[] {
  const { amount, crossCurrencyDeal, fee, vatAmount } = transfer;
  const price = crossCurrencyDeal?.convertedAmount;
  const rate = crossCurrencyDeal?.rateOriginAmount?.rateFinalAmount;
  return [
    { id: 'amount', label: texts.amount, value: amountOf(amount?.value ?? 0, GOLD), note: wording.money(price) },
    {
      id: 'rate',
      label: texts.rate,
      valueKey: rate && 'private.sellGold.sellGoldAmount.rate',
      params: { price: wording.money(rate) },
    },
    { label: texts.fees, value: fee?.amount },
    { label: texts.vat, value: vatAmount?.value ? vatAmount : amountOf(0, price?.currency) },
    { id: 'total', label: texts.total, value: totalOf(transfer), isTotal: true },
  ];
}
