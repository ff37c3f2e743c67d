/*
 * Ties a toggle with two choices to the calendar type of a date field's model. The type flows from
 * the model to the toggle through an effect, and a choice flows back through valueChange$ into the
 * model. Listeners of changed hear of it once the model is up to date.
 */
import { ChangeDetectionStrategy, Component, effect, inject, input, output, ViewEncapsulation } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';

import { QuiCalendarTypeFormModel } from '#kit/forms/models/calendar-type-form.model';
import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiRadioToggleFieldComponent } from '#kit/forms/radio-field/radio-toggle-field.component';

import { QuiCalendarType } from '../values/date';

/** Switches a date field between the two calendars; the chosen days stay the same. */
@Component({
  selector: 'qui-calendar-type',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiRadioToggleFieldComponent],
  template: `<qui-radio-toggle-field [model]="radioToggleForm.datePickerRadioModel" />`,
})
export class QuiCalendarTypeComponent {
  private readonly translate = inject(TranslateService);

  readonly model = input.required<QuiDateFieldModel | QuiDateRangeFieldModel>();
  readonly changed = output<void>();

  protected readonly radioToggleForm = new QuiCalendarTypeFormModel(
    this.translate.instant('qui-component.datepicker.label-gregorian'),
    this.translate.instant('qui-component.datepicker.label-ummalqura'),
  );

  constructor() {
    const { datePickerRadioModel } = this.radioToggleForm;
    datePickerRadioModel.label = this.translate.instant('qui-component.datepicker.calendar');
    // A required input cannot be read yet in the constructor, so this waits in an effect. Setting
    // the value without an event keeps the model's own type from coming back below as if it had
    // been chosen.
    effect(() => datePickerRadioModel.setValueNoEmit(this.model().calendarType));
    datePickerRadioModel.valueChange$
      .pipe(takeUntilDestroyed())
      .subscribe((type) => type && this.toggleCalendarType(type));
  }

  private toggleCalendarType(type: QuiCalendarType): void {
    const model = this.model();
    // Has to come before the value is set again, since that is when the model takes its days over
    // into the new calendar.
    model.calendarType = type;
    // The model keeps its value in the field's own calendar; it takes it over anew, and nobody hears of a new day.
    if (model instanceof QuiDateRangeFieldModel) model.setValueNoEmit(model.value);
    else model.setValueNoEmit(model.value);
    // Comes last and carries no value: a listener reads the new type and the converted days from
    // the model.
    this.changed.emit();
  }
}
