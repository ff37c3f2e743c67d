import { CustomTypeChoice } from '#api/records/government/payments';
import { QuiGregorianDate, QuiRelativeDate } from '#kit/dates/values/date';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { writeBankDay } from '#shared/wording/bank-day';

import type { BeneficiaryFields, ServiceField } from './form-row';
import type { GovernmentParam } from './government-form-data';

/** A field of the service with the model that its kind needs. */
export type ServiceControl = { readonly field: ServiceField } & (
  | { readonly kind: 'digits'; readonly model: QuiTextFieldModel }
  | { readonly kind: 'date'; readonly model: QuiDateFieldModel }
  | { readonly kind: 'list'; readonly model: QuiDropdownFieldModel<CustomTypeChoice, string> }
);

export const digitsModel = ({ name, id = name, label, validators }: BeneficiaryFields['typed']): QuiTextFieldModel =>
  new QuiTextFieldModel({ id, label: translated(label), validators: [QuiValidators.onlyNumbers, ...validators] });

export function controlOf(field: ServiceField): ServiceControl {
  if (!field.date && field.codeList === undefined) return { field, kind: 'digits', model: digitsModel(field) };

  const params = { id: field.id ?? field.name, label: translated(field.label), validators: field.validators };
  if (field.date) {
    const bounds = field.date === 'fromToday' && {
      minDate: new QuiGregorianDate(),
      maxDate: new QuiGregorianDate(null, new QuiRelativeDate(10, 12, 31)),
    };
    return { field, kind: 'date', model: new QuiDateFieldModel({ ...params, ...bounds, calendarType: 'ummalqura' }) };
  }
  const model = new QuiDropdownFieldModel<CustomTypeChoice, string>({
    ...params,
    emptyText: field.emptyText && translated(field.emptyText),
    textGetter: ({ baseValue = '', name }) => name || baseValue,
    valueGetter: ({ baseValue }) => baseValue ?? '',
  });
  return { field, kind: 'list', model };
}

/** A date travels as "1446-09-15", whichever calendar it was chosen in. */
export function paramOf(control: ServiceControl): GovernmentParam {
  const name = control.field.param;
  if (control.kind !== 'date') return { name, value: control.model.value || null };

  const { ummalquraDate, value: chosen } = control.model;
  return { name, value: chosen?.getValid() ? writeBankDay(ummalquraDate) : null };
}
