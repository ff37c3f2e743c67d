/*
 * Lets the user pick a time of day and stores it in the field's model on Done. The wheels start
 * from the model's value or the current time, rounded up to the interval, and work on their own
 * signals, so closing without Done leaves the model unchanged.
 */
import { ChangeDetectionStrategy, Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

import { QuiWheelSheetComponent } from '../picker/wheel-sheet.component';
import { QuiTime } from '../values/time';
import { getMeridiem } from './clock';
import { injectMeridiemNames } from './meridiem-names';
import { createTimeWheels, roundUp } from './time-wheels';
import { QuiTimeWheelsComponent } from './time-wheels.component';
import type { QuiTimepickerOwner } from './timepicker.service';

/** Picks a time of day with wheels. */
@Component({
  selector: 'qui-timepicker-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiTimeWheelsComponent, QuiWheelSheetComponent, TranslatePipe],
  host: { class: 'qui-component qui-timepicker-modal' },
  template: `
    <qui-wheel-sheet
      block="qui-timepicker-modal"
      texts="timepicker"
      [label]="model.label || ('qui-component.timepicker.title' | translate)"
      [allowDone]="allowDone()"
      (done)="done()"
    >
      <qui-time-wheels [wheels]="wheels" [showMeridiem]="model.timeFormat === '12-hour'" />
    </qui-wheel-sheet>
  `,
})
export class QuiTimepickerModalComponent {
  private readonly ref = inject<QuiPickerRef<QuiTimepickerOwner>>(QuiPickerRef);
  protected readonly model = this.ref.owner.model;
  /**
   * Only the time of the rounding is used, as there is no day here to move on: 23:50 in steps of
   * 15 starts at 0:00.
   */
  protected readonly wheels = createTimeWheels({
    format: this.model.timeFormat,
    minutesInterval: this.model.minutesInterval,
    start: roundUp(this.model.value ?? new QuiTime(), this.model.minutesInterval).time,
    meridiem: this.model.meridiem,
    meridiemNames: injectMeridiemNames()(),
  });
  /**
   * Recomputed on each turn of a wheel; without a complete time the model is not asked.
   */
  protected readonly allowDone = computed(() => {
    const time = this.wheels.selectedTime();
    return !!time && this.model.allowTime(time);
  });

  protected done(): void {
    const time = this.wheels.selectedTime();
    if (!time || !this.allowDone()) return;
    // The hour is already one of 24, so 21 sets PM. With 24 hours the meridiem stays untouched.
    if (this.model.timeFormat === '12-hour') this.model.meridiem = getMeridiem(time);
    this.model.value = time;
    this.ref.close();
  }
}
