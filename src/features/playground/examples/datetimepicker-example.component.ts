/*
 * Shows two date and time picker fields that differ only in their calendar, one Gregorian and one
 * Umm al-Qura. A small factory builds both field models, the form gathers them, and the component
 * hands each model to its own picker in the template.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiDateTimePickerModule } from '#kit/dates/time/date-time-picker-field.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiDateTimeFieldModel, QuiDateTimeFieldModelParams } from '#kit/forms/models/time-field.models';

import { sampleText } from '../parts/sample-text';

/**
 * The calendar is the only argument, so label, 24-hour format and 15-minute interval stay equal
 * for both fields, and a change here reaches both pickers.
 */
const createField = (calendarType: QuiDateTimeFieldModelParams['calendarType']) =>
  new QuiDateTimeFieldModel({
    label: sampleText('playground.date.time-select'),
    timeFormat: '24-hour',
    minutesInterval: 15,
    calendarType,
  });

class DateTimesForm extends QuiFormModel {
  readonly dateTimePickerGreg = createField('gregorian');
  readonly dateTimePickerUmma = createField('ummalqura');

  constructor() {
    super();
    // Called in this constructor because the field initialisers run when super() returns; during
    // super() the two models do not exist yet.
    this.init();
  }
}

@Component({
  selector: 'app-datetimepicker-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiDateTimePickerModule, QuiTextModule, TranslatePipe],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.date.time-title' | translate }}</p>
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.time-gregorian' | translate }}</qui-text>
    <qui-date-time-picker-field inputType="iOS" [model]="myForm.dateTimePickerGreg" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.time-ummalqura' | translate }}</qui-text>
    <qui-date-time-picker-field inputType="iOS" [model]="myForm.dateTimePickerUmma" />
  `,
})
export class DatetimepickerExampleComponent {
  protected readonly myForm = new DateTimesForm();
}
