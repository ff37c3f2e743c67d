import { QuiDate } from '#kit/dates/values/date';
import { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { type QuiValidator, type QuiValidatorEntry } from '#kit/forms/models/validation';

export interface FilterOption {
  readonly value: string;
  readonly text: string;
}

/** The value of "Select all": a choice, though one that is not sent to the bank. */
export const EVERY_OPTION = '*';

/** What a field adds to a request; nothing when it is empty or names every option. */
export const criterion = ({ value }: { value: string | undefined }): string | undefined =>
  value === EVERY_OPTION ? undefined : value?.trim() || undefined;

export const choiceField = (label: string, emptyText: string, validators: QuiValidator[] = []) =>
  new QuiDropdownFieldModel<FilterOption, string>({
    label: translated(label),
    emptyText: translated(emptyText),
    validators,
  });

export const textField = (label: string, validators: QuiValidator[] = []) =>
  new QuiTextFieldModel({ label: translated(label), validators });

export const amountField = (label: string, currency: string) =>
  new QuiNumberFieldModel({ label: translated(label), decimals: 2, currency: translated(currency) });

const periodInOrder: QuiValidatorEntry = {
  type: 'error',
  customResourceKey: 'components.payments.filter.period',
  function: {
    name: 'periodInOrder',
    validatorFn: ({ value }) => (value?.from?.dayNumber > value?.to?.dayNumber ? { periodInOrder: true } : null),
  },
};

export const periodField = (label: string, from: string, to: string, maxDate?: QuiDate) =>
  new QuiDateRangeFieldModel({
    label: translated(label),
    placeholder: translated(from),
    placeholderTo: translated(to),
    allowControls: false,
    maxDate,
    validators: [periodInOrder],
  });

/** The period as the bank takes it: "2026-03-05". */
export const periodOf = ({ value }: QuiDateRangeFieldModel) => ({
  dateFrom: value?.from?.toJSON() ?? undefined,
  dateTo: value?.to?.toJSON() ?? undefined,
});

/** For `init` of a form with `fromAmount` and `toAmount`; it speaks under the second. */
export const amountsInOrder: QuiValidatorEntry = {
  type: 'error',
  customResourceKey: 'components.payments.filter.range',
  function: {
    name: 'amountsInOrder',
    params: ['fromAmount', 'toAmount'],
    validatorFn: ({ value: { fromAmount, toAmount } }) =>
      fromAmount && toAmount && Number(fromAmount) > Number(toAmount) ? { amountsInOrder: true } : null,
  },
};

/** The form of `app-filter-sheet`. */
export abstract class FilterFormModel extends QuiFormModel {
  /** Those that show at the moment, in their order. */
  abstract get shownFields(): readonly QuiBaseFieldModel[];
}
