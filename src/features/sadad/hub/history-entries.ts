/*
 * Gives four unlike records one common shape: a title, date and amount for the row, and labelled
 * sections for the sheet. Each method works on its own and stores nothing; the injected services
 * supply the wording of dates and statuses. That wording is fixed when an entry is made, so
 * entries have to be made again to appear in another language. If the field that normally gives
 * the title is empty, another one takes its place.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { SadadEsalInvoiceDetail } from '#api/records/esal/invoices';
import { SadadMOIPaymentHistoryAPI } from '#api/records/government/payment-history';
import { RefundRecordAPI } from '#api/records/government/refunds';
import { SadadPaymentSummaryDTOAPI } from '#api/records/sadad/payment-history';
import { type Payable } from '#shared/payments/payable';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { statusText } from '#shared/payments/status-text';
import { Wording } from '#shared/wording/wording';

import { billerName } from '../billers/biller-name';

/** A row of the history, with what its sheet shows. */
export interface HistoryEntry extends Payable {
  /**
   * Typed after PaymentFacts, so that a sheet made for payment facts can take the sections
   * unchanged.
   */
  readonly sections: PaymentFacts['sections'];
}

/** Turns the records of the four histories into rows. */
@Injectable({ providedIn: 'root' })
export class HistoryEntries {
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  ofBill({
    billAmount,
    billerDescription,
    paymentDate,
    paymentTypeDesc,
    sadadRefNum,
    subscriberNumber,
  }: SadadPaymentSummaryDTOAPI): HistoryEntry {
    // Both texts are worked out once and used in the row as well as in the sheet, which keeps the
    // two alike.
    const [name, date] = [billerName(billerDescription), this.wording.dateTime(paymentDate)];
    const biller = [
      { label: 'private.sadadDashboard.details_hub.short_name', value: name },
      { label: 'private.sadadDashboard.details_hub.subscriber_no', value: subscriberNumber },
    ];
    const payment = [
      { label: 'private.sadadDashboard.details_hub.reference_no', value: sadadRefNum },
      { label: 'private.sadadDashboard.details_hub.date_and_time', value: date },
      { label: 'private.sadadDashboard.details_hub.amount', value: billAmount },
      { label: 'private.sadadDashboard.details_hub.from', value: paymentTypeDesc },
    ];
    const sections = [
      { title: 'private.sadadDashboard.details_hub.biller_details', rows: biller },
      { title: 'private.sadadDashboard.details_hub.payment_details', rows: payment },
    ];
    // Uses || rather than ??, so an empty name also gives way to the subscriber number.
    return { title: name || subscriberNumber, date, amount: billAmount, sections };
  }

  /**
   * Differs from ofBill in two ways: the biller's description is used directly as text, and the
   * date is written without a time.
   */
  ofGovernmentPayment({
    amount,
    billerDescription,
    sadadRefNumber,
    tranDate,
  }: SadadMOIPaymentHistoryAPI): HistoryEntry {
    const date = this.wording.date(tranDate);
    const rows = [
      { label: 'private.sadadDashboard.details_hub.short_name', value: billerDescription },
      { label: 'private.sadadDashboard.details_hub.reference_no', value: sadadRefNumber },
      { label: 'private.sadadDashboard.details_hub.transaction_date', value: date },
      { label: 'private.sadadDashboard.details_hub.amount', value: amount },
    ];
    // The reference number is turned into text to serve as a title: without a description, 12345
    // becomes '12345'. The ?? keeps a missing number from turning into the word 'undefined'.
    return {
      title: billerDescription || String(sadadRefNumber ?? ''),
      date,
      amount,
      sections: [{ title: 'private.sadadDashboard.details_hub.biller_details', rows }],
    };
  }

  /**
   * A refund carries two statuses, refundStatus and the value of displayStatus. The sheet shows
   * both, each in its own row, while the list has room for one and prefers refundStatus.
   */
  ofRefund(refund: RefundRecordAPI): HistoryEntry {
    const { refundAmount: amount, refundId, refundStatus: status, refundType } = refund;
    const date = this.wording.date(refund.refundProcessDate);
    // Without the ??, a missing value would become the text 'undefined', which is truthy and would
    // end up as the status of the row.
    const statusDetails = String(refund.displayStatus?.value ?? '');
    // The sheet writes '-' for a missing amount or status. With no refundStatus and a display
    // value of 'Open', the sheet shows '-' and 'Open' in two rows, and the list shows 'Open'.
    const rows = [
      { label: 'private.sadadDashboard.details_hub.refund_type', value: refundType },
      { label: 'private.sadadDashboard.details_hub.refund_amount', value: amount ?? '-' },
      { label: 'private.sadadDashboard.details_hub.refund_id', value: refundId },
      { label: 'private.sadadDashboard.details_hub.status', value: status || '-' },
      { label: 'private.sadadDashboard.details_hub.status_details', value: statusDetails },
      { label: 'private.sadadDashboard.details_hub.progress_date', value: date },
      { label: 'private.sadadDashboard.details_hub.request_date', value: this.wording.date(refund.refundRequestDate) },
    ];
    return {
      title: refundType || refundId,
      date,
      amount,
      // A claim that is still open has neither an amount nor a status yet.
      status: status || statusDetails,
      sections: [{ title: 'private.sadadDashboard.details_hub.refund_details', rows }],
    };
  }

  ofInvoice({
    dueAmount,
    dueDate,
    invoiceNumber,
    invoiceStatus,
    partialPayment,
    sadadBillId,
    supplierName,
  }: SadadEsalInvoiceDetail): HistoryEntry {
    // The date of an invoice entry is the day it falls due, not the day of a payment as in ofBill.
    const date = this.wording.dateTime(dueDate);
    // With no status the && stops here and nothing is looked up. Otherwise statusText gives the
    // key and the translation gives the text.
    const status: string = invoiceStatus && this.translate.instant(statusText(invoiceStatus));
    const invoice = [
      { label: 'private.sadadDashboard.details_hub.supplier_name', value: supplierName },
      { label: 'private.sadadDashboard.details_hub.invoice_number', value: invoiceNumber },
      { label: 'private.sadadDashboard.details_hub.status', value: status },
    ];
    // Partial payment is passed as a translation key in valueKey, unlike its neighbours, which
    // carry finished values in value. A missing flag reads as not allowed.
    const payment = [
      { label: 'private.sadadDashboard.details_hub.sadad_bill_id', value: sadadBillId },
      { label: 'private.sadadDashboard.details_hub.due_date', value: date },
      {
        label: 'private.sadadDashboard.details_hub.partial_payment',
        valueKey: partialPayment
          ? 'private.sadadDashboard.details_hub.allowed'
          : 'private.sadadDashboard.details_hub.not_allowed',
      },
      { label: 'private.sadadDashboard.details_hub.due_amount', value: dueAmount },
    ];
    const sections = [
      { title: 'private.sadadDashboard.details_hub.invoice_details', rows: invoice },
      { title: 'private.sadadDashboard.details_hub.payment_details', rows: payment },
    ];
    return { title: supplierName || invoiceNumber, date, status, amount: dueAmount, sections };
  }
}
