import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { QuiGregorianDate, QuiRelativeDate } from '#kit/dates/values/date';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';

import type { CardTransactionFilter } from './card-transaction';

/** How far back the bank searches. */
const MONTHS_BACK = 6;

export class CardsDetailsFilterFormModel extends QuiFormModel {
  readonly fromAmount = new QuiNumberFieldModel({
    label: translated('private.accounts.inputLabels.fromAmount'),
    decimals: 2,
  });
  readonly toAmount = new QuiNumberFieldModel({
    label: translated('private.accounts.inputLabels.toAmount'),
    decimals: 2,
  });
  readonly dateFieldRangeFiltered = new QuiDateRangeFieldModel({
    label: translated('private.accounts.inputLabels.timePeriod'),
    allowControls: false,
    minDate: new QuiGregorianDate(null, new QuiRelativeDate(0, -MONTHS_BACK)),
    maxDate: new QuiGregorianDate(),
  });
  readonly transactionType = new QuiDropdownFieldModel<KeyDescriptionResponse, string>({
    label: translated('private.accounts.inputLabels.transactionType'),
    emptyText: translated('private.creditCards.form.all_transaction_types'),
    textGetter: ({ description = '' }) => description,
    valueGetter: ({ key = '' }) => key,
  });

  constructor() {
    super();
    this.init();
  }

  /** None while every field is empty. */
  getFilter(): CardTransactionFilter | undefined {
    const { from, to } = this.dateFieldRangeFiltered.value ?? {};
    const filter = {
      amountFrom: this.fromAmount.value,
      amountTo: this.toAmount.value,
      typeTrans: this.transactionType.value || undefined,
      dateFrom: from?.toJSON() ?? undefined,
      dateTo: to?.toJSON() ?? undefined,
    };
    return Object.values(filter).some((value) => value !== undefined) ? filter : undefined;
  }
}
