/*
 * Turns a payment draft into display rows: paying account, lease, instalment number, date and
 * total. Callers outside an injection context must pass the wording themselves. Until the payment
 * has a date, today's stands in for it.
 */
import { inject } from '@angular/core';

import { accountRow } from '#shared/accounts/account-row';
import { amountOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { carName } from '../parts/car-name';
import type { LeasePayDraft } from './lease-pay.facade';

/** What is paid, in the same words before and after. */
export function paymentRows(
  { entries, lease, leaseDetail, payer, payment }: LeasePayDraft,
  wording = inject(Wording),
): DetailRow[] {
  // Without lease details all three are undefined, and the instalment row gets no valueKey.
  // Leading zeros are cut from the total only: "060" becomes "60", while "000" becomes empty and
  // then undefined.
  const { currentInstallments, initialInstallments, number } = leaseDetail ?? {};
  return [
    accountRow('private.autoLeasePay.from_account', payer.account()),
    {
      ...accountRow('private.autoLeasePay.to_auto_lease', { nickName: carName(lease), number }),
      id: 'lease',
      isPayee: true,
    },
    {
      label: 'private.autoLeasePay.payment_number',
      valueKey: initialInstallments && 'private.autoLeasePay.payment_number_of',
      params: { number: currentInstallments, total: initialInstallments?.replace(/^0+/, '') || undefined },
    },
    { label: 'private.autoLeasePay.payment_date', value: wording.date(payment.value?.paymentDate ?? new Date()) },
    { id: 'total', label: 'private.autoLeasePay.total', value: amountOf(entries.amountToPay ?? 0), isTotal: true },
  ];
}
