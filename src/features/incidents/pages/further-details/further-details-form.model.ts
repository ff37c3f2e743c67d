/*
 * Turns the bank's list of questions into form controls and the answers back into texts. The
 * constructor makes one control for each field, in the bank's order, and registers those that can
 * be edited with the form. Choice fields start without options; these come later through offer,
 * which also ties a field to its parent. When the complaint is sent, the same list of controls is
 * read again, read-only fields included.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { ComplaintsField } from '#api/records/incidents/forms';
import { readDate, writeDate } from '#core/ui/date-text';
import { QuiDateStruct } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { QuiDateTime } from '#kit/dates/values/date-time';
import { QuiDateTimeService } from '#kit/dates/values/date-time.service';
import { QuiTime, QuiTimeStruct } from '#kit/dates/values/time';
import { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel, QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiDateTimeFieldModel } from '#kit/forms/models/time-field.models';

import type { FieldOption } from '../../incidents-and-complaints.facade';

/**
 * The branch field has this type, and so does whatever fills it in from the branch sheet.
 */
export type ChoiceModel = QuiAutocompleteFieldModel<FieldOption, string>;

/** A field of the bank with what stands for it on the page. */
export type DetailControl = { readonly field: ComplaintsField; readonly label: string } & (
  | { readonly kind: 'fixed'; readonly model?: undefined }
  | { readonly kind: 'choice'; readonly model: QuiDropdownFieldModel<FieldOption, string> }
  | { readonly kind: 'branch'; readonly model: ChoiceModel }
  | { readonly kind: 'date'; readonly model: QuiDateFieldModel }
  | { readonly kind: 'dateTime'; readonly model: QuiDateTimeFieldModel }
  | { readonly kind: 'text'; readonly model: QuiTextFieldModel }
);

/**
 * An option is shown by its text and stored by its value, in the dropdowns and the branch field
 * alike.
 */
const getters = { textGetter: ({ text }: FieldOption) => text, valueGetter: ({ value }: FieldOption) => value };

/** The questions that the bank asks about one subject. */
export class AddIncidentFurtherDetailsFormModel extends QuiFormModel {
  private readonly dates = inject(QuiDateService);
  private readonly dateTimes = inject(QuiDateTimeService);
  private readonly translate = inject(TranslateService);

  readonly controls: readonly DetailControl[];

  constructor(fields: readonly ComplaintsField[]) {
    super();
    this.init();
    // The labels need the injected translation service, which is ready here because field
    // initializers run right after super().
    this.controls = fields.map((field) => this.controlOf(field));
    // By place: the bank's names could be those of the form's own members.
    this.controls.forEach(
      ({ model }, index) => model && this.addControl({ [`answer${index}`]: model as QuiBaseFieldModel }),
    );
  }

  /** A field with a parent offers what belongs to the parent's value. */
  offer(
    { field: { fixedValue, parentId } }: DetailControl,
    model: QuiDropdownFieldModel<FieldOption, string>,
    options: readonly FieldOption[],
  ): void {
    // The parent may be named by its attribute name or by its table id. Without a parentId nothing
    // is found, and all options are offered.
    const parent = this.controls.find(
      ({ field }) => parentId && [field.attributeName, field.tableId].includes(parentId),
    );
    const update = () => {
      const offered = options.filter(({ parentCode }) => !parent || parentCode === textOf(parent));
      // Read before the data are replaced. The customer's own choice goes before the bank's
      // preset, which counts while the field has no value.
      const wanted = model.value ?? fixedValue;
      model.setData(offered);
      // A value that the new parent does not offer is dropped. With B1 chosen under parent A, a
      // change to parent B clears the field unless B1 is among its options too.
      model.value = offered.find(({ value }) => value === wanted)?.value;
    };
    // Runs once for the present value of the parent, then again at each change. A read-only parent
    // has no model and cannot change, so the first run is enough for it.
    update();
    parent?.model?.control.valueChanges.subscribe(update);
  }

  /**
   * One entry for each field in the order of the controls. A field left empty is still in the
   * list, with an undefined description.
   */
  getAnswers(): KeyDescriptionResponse[] {
    return this.controls.map(
      (control) => new KeyDescriptionResponse({ key: control.field.attributeName, description: textOf(control) }),
    );
  }

  /**
   * The order of the checks decides the kind: read-only wins over everything, then a field with
   * select values, then the data type, then the name. A selectable field whose list of values is
   * empty falls through to the later checks, and what matches none of them becomes a text field.
   */
  private controlOf(field: ComplaintsField): DetailControl {
    const { dataType, description, digitType, fieldName = '', fixedValue, maxLength, readOnly, required } = field;
    const name = description || fieldName;
    // A read-only field is not marked as optional, since there is nothing to fill in.
    const isOptional = !required && !readOnly;
    const label: string = isOptional
      ? this.translate.instant('private.addIncident.further_details.optional', { field: name })
      : name;
    const validators = required ? [QuiValidators.required] : [];
    const common = { label, validators };
    if (readOnly) return { field, label, kind: 'fixed' };
    if (field.selectable && field.selectValues?.length)
      return {
        field,
        label,
        kind: 'choice',
        model: new QuiDropdownFieldModel({ ...common, ...getters, nullable: !required }),
      };

    const preset = readDate(fixedValue ?? '');
    // The struct takes its month one lower than readDate gives it, so March goes in as 2. Without
    // a readable preset the date stays undefined and the field starts empty.
    const date = preset && this.dates.createGregorianDate(new QuiDateStruct(preset.year, preset.month - 1, preset.day));
    if (dataType === 'DATE')
      return { field, label, kind: 'date', model: new QuiDateFieldModel({ ...common, defaultValue: date }) };
    if (dataType === 'DATETIME') {
      // Depends on the date, not on the hours, so that a preset at 0:00 keeps its time.
      const defaultValue =
        date &&
        new QuiDateTime(this.dateTimes, {
          date,
          time: new QuiTime(new QuiTimeStruct(preset.hours, preset.minutes)),
        });
      return { field, label, kind: 'dateTime', model: new QuiDateTimeFieldModel({ ...common, defaultValue }) };
    }
    if (/branch/i.test(fieldName)) {
      // The field knows no branches of its own. A preset therefore needs an option to be shown
      // with, and the bare value serves as its text if the bank sends none.
      const data = fixedValue ? [{ value: fixedValue, text: field.fixedValueToShow ?? fixedValue }] : [];
      return {
        field,
        label,
        kind: 'branch',
        model: new QuiAutocompleteFieldModel({ ...common, ...getters, data, defaultValue: fixedValue }),
      };
    }
    // A numeric field with amount in its name, in any case, must also be a whole number. A
    // required one with a maxLength of 8 gets four rules: required, at most 8 characters, only
    // numbers, whole number.
    const isSum = digitType === 'N' && /amount/i.test(fieldName);
    const rules = [
      ...validators,
      ...(maxLength ? [QuiValidators.maxLength(maxLength)] : []),
      ...(digitType === 'N' ? [QuiValidators.onlyNumbers] : []),
      ...(isSum ? [QuiValidators.wholeNumber] : []),
    ];
    return {
      field,
      label,
      kind: 'text',
      model: new QuiTextFieldModel({ label, validators: rules, defaultValue: fixedValue }),
    };
  }
}

/** The bank takes every value as a text, and dates in the Gregorian calendar. */
function textOf(control: DetailControl): string | undefined {
  // An empty date stays undefined and is not formatted.
  const written = (moment: Date | undefined, pattern: string) => moment && writeDate(readDate(moment), pattern);
  switch (control.kind) {
    case 'fixed':
      return control.field.fixedValue;
    case 'date':
      return written(control.model.gregorianDate?.getDate(), 'YYYY-MM-DD');
    case 'dateTime':
      return written(control.model.value?.getDate(), 'YYYY-MM-DD[T]HH:mm');
    // Choice and branch fields give the stored value here, not the text that the customer sees.
    default:
      return control.model.value;
  }
}
