import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { GOLD } from '#api/records/common/amount';
import type { OwnTransfer } from '#api/records/transfers/transfer';
import { amountOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { TRADE_SIDE } from './trade-sides';

/** Makes the row with the price of one gram. Call it in a field of a screen. */
export function injectRateRow(): (rate: Amount | undefined) => DetailRow {
  const { texts } = inject(TRADE_SIDE);
  const unit = inject(TranslateService).instant('private.sellGold.sellGoldAmount.ggm');
  const wording = inject(Wording);
  return (rate) => ({
    id: 'rate',
    label: texts.rate,
    valueKey: rate && 'private.sellGold.sellGoldAmount.rate',
    params: { unit, price: wording.money(rate) || undefined },
  });
}

/** What a trade costs or brings, in the same words on the review and on the receipt. */
export function injectTradeRows(): (transfer: OwnTransfer) => DetailRow[] {
  const { texts, totalOf } = inject(TRADE_SIDE);
  const rateRow = injectRateRow();
  const wording = inject(Wording);
  return (transfer) => {
    const { amount, crossCurrencyDeal, fee, vatAmount } = transfer;
    const price = crossCurrencyDeal?.convertedAmount;
    const rate = crossCurrencyDeal?.rateOriginAmount?.rateFinalAmount;
    const total = totalOf(transfer);
    // The price of a sale is what arrives: beside the weight it would seem that the fee still comes off.
    const note = price?.value === total?.value ? undefined : wording.money(price);
    return [
      {
        id: 'amount',
        label: texts.amount,
        value: amount?.value === undefined ? undefined : amountOf(amount.value, GOLD),
        note,
      },
      rateRow(rate),
      { label: texts.fees, value: fee?.amount },
      { label: texts.vat, value: vatAmount?.value ? vatAmount : amountOf(0, price?.currency) },
      { id: 'total', label: texts.total, value: total, isTotal: true },
    ];
  };
}
