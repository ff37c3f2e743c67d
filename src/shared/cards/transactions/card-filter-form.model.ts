/*
 * Holds the fields that narrow a card's transactions, and turns their values into the filter that
 * a search takes. The options of the constructor let a screen reword the fields or make the
 * amounts and the period required. The types of the dropdown are not known here: whoever shows the
 * form has to set them.
 */
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { QuiGregorianDate, QuiRelativeDate } from '#kit/dates/values/date';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';

import { amountsInOrder } from '../../payments/filter-fields';
import type { CardTransactionFilter } from './card-transaction';

/** How far back the bank searches. */
const MONTHS_BACK = 6;

export class CardsDetailsFilterFormModel extends QuiFormModel {
  readonly fromAmount: QuiNumberFieldModel;
  readonly toAmount: QuiNumberFieldModel;
  readonly dateFieldRangeFiltered: QuiDateRangeFieldModel;
  readonly transactionType = new QuiDropdownFieldModel<KeyDescriptionResponse, string>({
    label: translated('private.accounts.inputLabels.transactionType'),
    emptyText: translated('private.creditCards.form.all_transaction_types'),
    textGetter: ({ description = '' }) => description,
    // A type without a key gets an empty value, which `getFilter` then treats as no type at all.
    valueGetter: ({ key = '' }) => key,
  });

  constructor({
    needsRanges = false,
    amountHint = '',
    periodText = 'private.accounts.inputLabels.timePeriod',
    periodHint = '',
  } = {}) {
    super();
    // The two amounts and the period share this list; the type stays optional even with
    // `needsRanges`.
    const validators = needsRanges ? [QuiValidators.required] : [];
    const amount = (label: string) =>
      new QuiNumberFieldModel({
        label: translated(label),
        placeholder: amountHint && translated(amountHint),
        decimals: 2,
        validators,
      });
    this.fromAmount = amount('private.accounts.inputLabels.fromAmount');
    this.toAmount = amount('private.accounts.inputLabels.toAmount');
    // `MONTHS_BACK` goes in negated, so a larger constant moves the earliest day further into the
    // past.
    this.dateFieldRangeFiltered = new QuiDateRangeFieldModel({
      label: translated(periodText),
      placeholder: periodHint && translated(periodHint),
      allowControls: false,
      minDate: new QuiGregorianDate(null, new QuiRelativeDate(0, -MONTHS_BACK)),
      maxDate: new QuiGregorianDate(),
      validators,
    });
    // Comes after the amounts and the period are assigned, as they are made in this constructor
    // and not in field initializers like the type.
    this.init([amountsInOrder]);
  }

  /** None while every field is empty. */
  getFilter(): CardTransactionFilter | undefined {
    // Without a period the value may be missing, and the empty object then leaves both days
    // undefined.
    const { from, to } = this.dateFieldRangeFiltered.value ?? {};
    const filter = {
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
      typeTrans: this.transactionType.value || undefined,
      dateFrom: from?.toJSON() ?? undefined,
      dateTo: to?.toJSON() ?? undefined,
    };
    // Compares with undefined and not by truthiness, so an amount of 0 counts as given: 0 in
    // `fromAmount` alone still yields a filter with `amountFrom` 0.
    return Object.values(filter).some((value) => value !== undefined) ? filter : undefined;
  }
}
