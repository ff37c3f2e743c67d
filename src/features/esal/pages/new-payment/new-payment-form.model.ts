/*
 * Asks whether a payer ID or an invoice number is to be entered and keeps only the matching fields
 * enabled. The values are tied to the facade's draft, from which the review page later reads the
 * short name and payer ID.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiFormModel, type QuiFormValues } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { InvoiceNumberFieldModel } from '#shared/payments/invoice-number-field.model';
import { shortNameRules } from '#shared/payments/short-name-rules';

import { EsalFacade } from '../../esal.facade';
import { type NewPaymentType } from '../../esal.types';

/**
 * Used as both minimum and maximum, so 11 or 13 digits are refused.
 */
const PAYER_ID_LENGTH = 12;

/** The fields of the type that is not chosen are switched off. */
export class NewEsalPaymentFormModel extends QuiFormModel {
  private readonly translate = inject(TranslateService);

  readonly paymentType = new QuiDropdownFieldModel<NewPaymentType, NewPaymentType>({
    id: 'paymentType',
    label: translated('private.esal.newPayment.label.payerIdOrInvoice'),
    emptyText: translated('private.esal.newPayment.emptyText'),
    data: ['invoice', 'payer'],
    textGetter: (type) =>
      this.translate.instant(
        type === 'payer' ? 'private.esal.newPayment.types.payer' : 'private.esal.newPayment.types.invoice',
      ),
    valueGetter: (type) => type,
    validators: [QuiValidators.required],
  });
  readonly inputPayer = new QuiTextFieldModel({
    id: 'payerId',
    label: translated('private.esal.newPayment.label.payerId'),
    validators: [
      QuiValidators.required,
      QuiValidators.onlyNumbers,
      QuiValidators.minLength(PAYER_ID_LENGTH),
      QuiValidators.maxLength(PAYER_ID_LENGTH),
    ],
  });
  readonly shortName = new QuiTextFieldModel({
    id: 'shortName',
    label: translated('private.esal.newPayment.label.shortName'),
    validators: shortNameRules(30),
  });
  readonly inputInvoice = new InvoiceNumberFieldModel({
    id: 'invoiceNumber',
    label: translated('private.esal.newPayment.label.invoice'),
    validators: [QuiValidators.required],
  });

  constructor(draft: EsalFacade['draft']) {
    super();
    this.init();
    // The draft goes by property names such as inputPayer, not by the field ids such as payerId.
    // Renaming a property here also changes what the review has to read.
    this.keepIn(draft as Partial<QuiFormValues<this>>);
    // Run once by hand, because the subscription below reports only later changes and a type
    // already set by then would go unnoticed.
    this.followType();
    this.paymentType.valueChange$.subscribe(() => this.followType());
  }

  private followType(): void {
    const type = this.paymentType.value;
    // For 'payer' the ID and short name are on and the invoice number is off; for 'invoice' it is
    // the reverse. Before a type is chosen all three are off.
    this.inputPayer.disabled = this.shortName.disabled = type !== 'payer';
    this.inputInvoice.disabled = type !== 'invoice';
  }
}
