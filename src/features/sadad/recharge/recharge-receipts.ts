/*
 * Turns the stored recharge payment into one receipt per line and a single PDF for them all,
 * shared by the success and failure pages. Each line from the bank is paired with the bill the
 * customer chose, which fills in what the line lacks.
 */
import { inject } from '@angular/core';

import { BillDetail } from '#api/records/sadad/bills';
import { sharedFile } from '#shared/files/shared-file';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { paidFromRow } from '#shared/payments/payment-methods';
import { mobileNumber } from '#shared/wording/mobile-number';
import { Wording } from '#shared/wording/wording';

import { isFailure } from '../bill-row';
import { SadadRechargeFacade } from './recharge.facade';

/** The receipts of the top-up that has just ended, and their PDF. For a field of a result page. */
export function rechargeReceipts(facade = inject(SadadRechargeFacade), wording = inject(Wording)) {
  // Read when the function is called, not later, so the payment must already be stored.
  const payment = facade.sadadRechargeRequestData;
  // The lines share the timestamp of the payment, so it is formatted once.
  const time = wording.dateTime(payment?.timestamp);
  const receiptOf = (line: BillDetail): PaymentFacts => {
    const chosen = facade.chosenFor(line);
    // The amount before VAT. It comes from the chosen bill because line.amount includes the tax:
    // 100 chosen with 15 VAT is a line amount of 115, shown as the total.
    const amount = chosen?.amount ?? line.rechargeAmount;
    const rows = [
      { label: 'private.sadadRecharge.common.labels.to', value: line.nickname ?? chosen?.nickname },
      { label: 'private.sadadRecharge.common.labels.mobileNumber', value: mobileNumber(line.subscription) },
      { label: 'private.sadadRecharge.paymentSuccess.dateTime', value: time },
      { label: 'private.sadadRecharge.common.labels.amount', value: amount },
      { label: 'private.sadadRecharge.common.labels.vat', value: line.vatAmount },
      { label: 'private.sadadRecharge.paymentSuccess.totalAmount', value: line.amount },
      {
        label: 'private.sadadRecharge.common.labels.status',
        valueKey: isFailure(line) ? 'components.payments.status.failed' : 'components.payments.status.success',
      },
      paidFromRow('private.sadadRecharge.common.labels.from', payment),
    ];
    return { title: 'private.sadadRecharge.common.labels.mobileRecharge', amount, sections: [{ rows }] };
  };
  // Without a payment there are no slides.
  return {
    slides: payment?.bills?.map(receiptOf) ?? [],
    pdf: sharedFile(() => facade.getReceiptPdf(), 'sadad-mobile-recharge.pdf'),
  };
}
