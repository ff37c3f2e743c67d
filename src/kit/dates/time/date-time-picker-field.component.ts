/*
 * Shows a day with its time as one line of text and opens the wheel picker for it. The text is
 * computed from the model. openPicker hands that same model to the picker service, and the picker
 * writes the chosen value into it on Done, so no result has to be read from the returned reference
 * here.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, ViewEncapsulation } from '@angular/core';

import { QuiFieldControlDirective } from '#kit/forms/field/field-control.directive';
import { QuiFormFieldInputWrapperComponent } from '#kit/forms/field/input-wrapper/input-wrapper.component';
import { QuiDateTimeFieldModel } from '#kit/forms/models/time-field.models';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { writeTime } from './clock';
import { QuiClockFieldBase } from './clock-field-base';
import { QuiDateTimePickerService } from './date-time-picker.service';
import { injectMeridiemNames } from './meridiem-names';

/** A day with a time. */
@Component({
  selector: 'qui-date-time-picker-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiIconComponent],
  host: { class: 'qui-form-field--date-time-picker' },
  templateUrl: './clock-field.html',
})
export class QuiDateTimePickerFieldComponent extends QuiClockFieldBase<QuiDateTimeFieldModel> {
  private readonly quiDateTimePickerService = inject(QuiDateTimePickerService);
  private readonly quiDateService = inject(QuiDateService);
  private readonly getMeridiemNames = injectMeridiemNames();
  protected readonly iconName = 'calendar';

  /** The day on which the picker opens when nothing is chosen. */
  readonly initialDate = input<QuiDate>();

  readonly textToShow = computed(() => {
    const { value, timeFormat, meridiem } = this.model();
    // No value and a value that getValid() rejects both give an empty text, so the next line can
    // use date and time without further checks.
    if (!value?.getValid()) return '';
    // With twelve hours, 16:15 on 15 June 2025 reads "15/06/2025 4:15 PM".
    return `${this.quiDateService.toString(value.date)} ${writeTime(value.time, timeFormat, meridiem, this.getMeridiemNames())}`;
  });

  protected openPicker(): QuiPickerRef {
    // Built at each opening, so the picker gets the model and initial date of that moment and does
    // not follow later inputs.
    const owner = { model: this.model(), initialDate: this.initialDate() };
    return this.quiDateTimePickerService.showIosDateTimePicker(owner);
  }
}

/** What a screen imports to place fields for a day with a time. */
export const QuiDateTimePickerModule = [QuiDateTimePickerFieldComponent] as const;
