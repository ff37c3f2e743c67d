/*
 * Holds the filter fields of the invoice list and turns their values into a search request. The
 * payers arrive after the form is built: offer fills the dropdown and selects the first payer, and
 * clear comes back to that one. Which fields are shown depends on whether a payer is selected.
 */
import { inject } from '@angular/core';

import { SadadEsalInvoicesSearchRequest } from '#api/records/esal/invoices';
import { SadadPayer } from '#api/records/esal/payers';
import { QuiDateService } from '#kit/dates/values/date.service';
import { translated } from '#kit/forms/models/translated';
import {
  amountField,
  amountsInOrder,
  choiceField,
  criterion,
  FilterFormModel,
  periodField,
  periodOf,
  textField,
} from '#shared/payments/filter-fields';
import { InvoiceNumberFieldModel } from '#shared/payments/invoice-number-field.model';

import { invoiceSearch } from '../../esal.types';

export class EsalFilterFormModel extends FilterFormModel {
  private firstPayerId?: string;

  readonly invoice = new InvoiceNumberFieldModel({
    label: translated('private.esal.esalDashboard.filter.form.invoice'),
  });
  readonly payerId = choiceField(
    'private.esal.esalDashboard.filter.form.payerId',
    'private.esal.esalDashboard.filter.form.payerId',
  );
  readonly supplierName = textField('private.esal.esalDashboard.filter.form.supplierName');
  readonly fromAmount = amountField(
    'private.esal.esalDashboard.filter.form.fromAmount',
    'private.esal.esalDashboard.filter.form.sar',
  );
  readonly toAmount = amountField(
    'private.esal.esalDashboard.filter.form.toAmount',
    'private.esal.esalDashboard.filter.form.sar',
  );
  /**
   * The date service is injected while the fields are set up, so the form has to be created in an
   * injection context, such as a field of a component.
   */
  readonly timePeriod = periodField(
    'private.esal.esalDashboard.filter.form.timePeriod',
    'private.esal.esalDashboard.filter.form.from',
    'private.esal.esalDashboard.filter.form.to',
    inject(QuiDateService).createGregorianDate(),
  );

  constructor() {
    super();
    // Called here and not by the base class, whose constructor runs before the fields above exist.
    this.init([amountsInOrder]);
  }

  /** Without a payer ID, an invoice can only be found by its number. */
  get shownFields() {
    return this.payerId.value
      ? [this.invoice, this.payerId, this.supplierName, this.fromAmount, this.toAmount, this.timePeriod]
      : [this.invoice];
  }

  get request(): SadadEsalInvoicesSearchRequest {
    return invoiceSearch({
      invoiceNumber: criterion(this.invoice),
      payerId: criterion(this.payerId),
      supplierName: criterion(this.supplierName),
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
      ...periodOf(this.timePeriod),
    });
  }

  offer(payers: readonly SadadPayer[]): void {
    // A payer with a short name reads like "Home • 123", one without it just "123".
    this.payerId.setData(
      payers.map(({ payerId = '', shortName }) => ({
        value: payerId,
        text: [shortName, payerId].filter(Boolean).join(' • '),
      })),
    );
    // With no payers this is undefined, which leaves the invoice number as the only field shown.
    this.firstPayerId = payers[0]?.payerId;
    this.payerId.value = this.firstPayerId;
  }

  /** Returns to the invoices of the first payer. */
  override clear(): void {
    super.clear();
    // Set after super.clear(), so that the reset doesn't have the last word and leave the form
    // without a payer.
    this.payerId.value = this.firstPayerId;
  }
}
