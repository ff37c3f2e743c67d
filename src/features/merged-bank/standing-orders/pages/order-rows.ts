import { inject } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { StandingOrderFee, StandingOrders } from '#api/records/transfers/standing-orders';
import { amountOf, sumOf } from '#shared/money/money';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';

/** The fee with its VAT; none while it is unknown or nothing. */
export function totalFee(fee?: StandingOrderFee): Amount | undefined {
  const total = fee?.feeWithoutVAT && sumOf([fee.feeWithoutVAT, fee.vatAmount ?? 0]);
  return total ? amountOf(total, fee?.feeWithoutVAT?.currency) : undefined;
}

export const feeRows = (fee?: StandingOrderFee): DetailRow[] =>
  totalFee(fee)
    ? [
        { label: 'private.tundraActivateStandingOrders.standing_order_fee', value: fee?.feeWithoutVAT },
        { label: 'private.tundraActivateStandingOrders.vat', value: fee?.vatAmount },
      ]
    : [];

/** The order in the same words on the review and on the receipt. Sums in two currencies have no total. */
export function orderRows(
  order: StandingOrders,
  { fee, choices }: TundraStandingOrdersFacade['draft'],
  wording = inject(Wording),
): DetailRow[] {
  const { amount, fromAccount, toAccount } = order;
  const charged = totalFee(fee);
  const total =
    amount && charged && amount.currency === charged.currency
      ? amountOf(sumOf([amount, charged]), amount.currency)
      : undefined;
  return [
    { label: 'private.tundraActivateStandingOrders.beneficiary', value: toAccount?.nickName, note: toAccount?.number },
    {
      id: 'from',
      label: 'private.tundraActivateStandingOrders.from',
      value: fromAccount?.nickName,
      note: accountNumber(fromAccount?.number),
    },
    { id: 'repeat', label: 'components.standingOrdersCalendarHub.repeat', value: order.frequencyDescription },
    { label: 'private.tundraActivateStandingOrders.start_date', value: wording.date(order.startDate) },
    { label: 'components.standingOrdersCalendarHub.lastTransferDate', value: wording.date(order.endDate) },
    { label: 'private.tundraActivateStandingOrders.purpose', value: choices.purpose?.description },
    { label: 'private.tundraActivateStandingOrders.transfer_amount', value: amount },
    ...feeRows(fee),
    { label: 'private.tundraActivateStandingOrders.total', value: total, isTotal: true },
  ];
}
