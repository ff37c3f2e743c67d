/*
 * Shows a time of day as text and opens the wheel picker, which writes its choice into the model.
 * It also watches the model for a switch from twelve to 24 hours and then rewrites the stored
 * value, so that a time kept as 3:15 with PM goes on as 15:15.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, ViewEncapsulation } from '@angular/core';

import { QuiFieldControlDirective } from '#kit/forms/field/field-control.directive';
import { QuiFormFieldInputWrapperComponent } from '#kit/forms/field/input-wrapper/input-wrapper.component';
import { QuiTimeFieldModel, QuiTimeFormat } from '#kit/forms/models/time-field.models';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { readAs24Hours, writeTime } from './clock';
import { QuiClockFieldBase } from './clock-field-base';
import { injectMeridiemNames } from './meridiem-names';
import { QuiTimepickerService } from './timepicker.service';

/** A time of day. */
@Component({
  selector: 'qui-timepicker-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiIconComponent],
  host: { class: 'qui-form-field--timepicker' },
  templateUrl: './clock-field.html',
})
export class QuiTimepickerFieldComponent extends QuiClockFieldBase<QuiTimeFieldModel> {
  private readonly quiTimepickerService = inject(QuiTimepickerService);
  private readonly getMeridiemNames = injectMeridiemNames();
  protected readonly iconName = 'clock';

  readonly textToShow = computed(() => {
    const { value, timeFormat, meridiem } = this.model();
    return value ? writeTime(value, timeFormat, meridiem, this.getMeridiemNames()) : '';
  });

  constructor() {
    super();
    // The effect runs again when another model is set, and its cleanup first ends the subscription
    // to the old one, so one model is listened to at a time.
    effect((onCleanup) => {
      const model = this.model();
      const changes = model.modelChange$.subscribe((change) => {
        const format = change?.['timeFormat'] as { previousValue: QuiTimeFormat; currentValue: QuiTimeFormat };
        // A change that does not concern timeFormat leaves format undefined and fails this test.
        // The opposite switch converts nothing, since writeTime can show hours of 0 to 23 with
        // twelve hours too.
        const isTo24Hours = format?.previousValue === '12-hour' && format.currentValue === '24-hour';
        if (isTo24Hours && model.value) model.value = readAs24Hours(model.value, model.meridiem);
      });
      onCleanup(() => changes.unsubscribe());
    });
  }

  protected openPicker(): QuiPickerRef {
    return this.quiTimepickerService.showIosTimepicker({ model: this.model() });
  }
}

/** What a screen imports to place time fields. */
export const QuiTimepickerFieldModule = [QuiTimepickerFieldComponent] as const;
