/*
 * Works out what an order costs and lays it out as rows for the fee sheet, the review and the
 * receipt. `totalFee` decides whether there is a charge at all, and both `feeRows` and
 * `totalAmount` go by its answer. `orderRows` injects `Wording` unless it is given one, so a
 * caller outside an injection context has to pass it.
 */
import { inject } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { StandingOrderFee, StandingOrders } from '#api/records/transfers/standing-orders';
import { accountRow } from '#shared/accounts/account-row';
import { amountOf, sumOf } from '#shared/money/money';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';

/** The fee with its VAT; none while it is being loaded, or where the order is free. */
export function totalFee(fee?: StandingOrderFee): Amount | undefined {
  const total = fee && sumOf([fee.feeWithoutVAT, fee.vatAmount]);
  // A fee of 10 with VAT of 1.50 gives 11.50 in the fee's currency. A sum of zero counts as no
  // fee, which also removes both fee rows.
  return total ? amountOf(total, fee?.feeWithoutVAT?.currency) : undefined;
}

export const feeRows = (
  fee?: StandingOrderFee,
  label = 'private.tundraActivateStandingOrders.standing_order_fee',
): DetailRow[] =>
  totalFee(fee)
    ? [
        { label, value: fee?.feeWithoutVAT },
        { label: 'private.tundraActivateStandingOrders.vat', value: fee?.vatAmount },
      ]
    : [];

/** The amount with the fee. Sums in two currencies have no total. */
export function totalAmount({ amount }: StandingOrders, fee?: StandingOrderFee): Amount | undefined {
  const charged = totalFee(fee);
  // Without a charge the amount is the total; without an amount there is no total, even if a fee
  // is known.
  if (!amount || !charged) return amount;
  // 100 and a fee of 11.50 in the same currency give 111.50.
  return amount.currency === charged.currency ? amountOf(sumOf([amount, charged]), amount.currency) : undefined;
}

/**
 * The type of this object is what `orderRows` accepts, so `receiptLabels` must keep the same two
 * names.
 */
export const reviewLabels = {
  fee: 'private.tundraActivateStandingOrders.standing_order_fee',
  total: 'private.tundraActivateStandingOrders.total',
};
export const receiptLabels = {
  fee: 'private.tundraActivateStandingOrders.fee',
  total: 'private.tundraActivateStandingOrders.total_amount',
};

/** The order as the review and the receipt show it. */
export function orderRows(
  order: StandingOrders,
  { fee, choices }: TundraStandingOrdersFacade['draft'],
  labels: typeof reviewLabels,
  wording = inject(Wording),
): DetailRow[] {
  // No row is filtered out here: an order without a purpose still yields that row, with an
  // `undefined` value.
  const { amount, fromAccount, toAccount } = order;
  return [
    { ...accountRow('private.tundraActivateStandingOrders.beneficiary', toAccount), id: 'to', isPayee: true },
    { ...accountRow('private.tundraActivateStandingOrders.from', fromAccount), id: 'from' },
    { id: 'repeat', label: 'components.standingOrdersCalendarHub.repeat', value: order.frequencyDescription },
    { label: 'private.tundraActivateStandingOrders.start_date', value: wording.date(order.startDate) },
    { label: 'components.standingOrdersCalendarHub.lastTransferDate', value: wording.date(order.endDate) },
    { label: 'private.tundraActivateStandingOrders.purpose', value: choices.purpose?.description },
    { label: 'private.tundraActivateStandingOrders.transfer_amount', value: amount },
    ...feeRows(fee, labels.fee),
    { id: 'total', label: labels.total, value: totalAmount(order, fee), isTotal: true },
  ];
}
