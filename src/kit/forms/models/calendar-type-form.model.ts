/*
 * Builds a form around one radio field with the values gregorian and ummalqura, starting on
 * gregorian. The caller supplies both texts.
 */
import { QuiCalendarType } from '#kit/dates/values/date';

import { QuiFormModel } from './form.model';
import { QuiRadioFieldModel } from './radio-field.model';

/** The choice between the two calendars that the datepickers offer. */
export class QuiCalendarTypeFormModel extends QuiFormModel {
  readonly datePickerRadioModel: QuiRadioFieldModel<{ text: string; value: QuiCalendarType }, QuiCalendarType>;

  constructor(toggleGregorianText: string, toggleUmmalquraText: string) {
    super();
    this.datePickerRadioModel = new QuiRadioFieldModel({
      data: [
        { text: toggleGregorianText, value: 'gregorian' },
        { text: toggleUmmalquraText, value: 'ummalqura' },
      ],
      defaultValue: 'gregorian',
    });
    // Runs only after the field is assigned: while `super()` runs, the base class cannot see it
    // yet.
    this.init();
  }
}
