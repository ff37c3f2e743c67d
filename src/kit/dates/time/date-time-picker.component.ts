/*
 * Combines date wheels and time wheels in one sheet and writes the result to the field's model.
 * The starting moment is worked out first and feeds both sets of wheels. The time wheels then ask
 * for each minute whether it lies within the limits on the selected day, so turning the date
 * changes the hours and minutes on offer. Nothing reaches the model until Done, which also
 * requires the model's own check to accept the moment.
 */
import { ChangeDetectionStrategy, Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { earliest, latest } from '#kit/forms/models/date-field.models';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

import { QuiCalendarNames } from '../calendar/calendar-names';
import { QuiWheelSheetComponent } from '../picker/wheel-sheet.component';
import { QuiGregorianDate, QuiUmmalquraDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiDateTime } from '../values/date-time';
import { QuiDateTimeService } from '../values/date-time.service';
import { QuiTime } from '../values/time';
import { createDateWheels } from '../wheel/date-wheels';
import { QuiDateWheelsComponent } from '../wheel/date-wheels.component';
import { getMeridiem } from './clock';
import type { QuiDateTimePickerOwner } from './date-time-picker.service';
import { injectMeridiemNames } from './meridiem-names';
import { createTimeWheels, roundUp } from './time-wheels';
import { QuiTimeWheelsComponent } from './time-wheels.component';

/** Picks a day with a time. On the days of the limits only the hours and minutes within them are on offer. */
@Component({
  selector: 'qui-date-time-picker-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiDateWheelsComponent, QuiTimeWheelsComponent, QuiWheelSheetComponent, TranslatePipe],
  host: { class: 'qui-component qui-date-time-picker-modal' },
  template: `
    <qui-wheel-sheet
      block="qui-date-time-picker-modal"
      texts="date-time-picker"
      [label]="model.label || ('qui-component.date-time-picker.title' | translate)"
      [allowDone]="allowDone()"
      (done)="done()"
    >
      <qui-date-wheels [wheels]="dateWheels" />
      <qui-time-wheels [wheels]="timeWheels" [showMeridiem]="model.timeFormat === '12-hour'" />
    </qui-wheel-sheet>
  `,
})
export class QuiDateTimePickerModalComponent {
  private readonly quiDateService = inject(QuiDateService);
  private readonly quiDateTimeService = inject(QuiDateTimeService);
  private readonly ref = inject<QuiPickerRef<QuiDateTimePickerOwner>>(QuiPickerRef);
  protected readonly model = this.ref.owner.model;

  /**
   * Field initialisers run from top to bottom: getStart needs ref, model and the date service
   * above it, and both sets of wheels below need its result.
   */
  private readonly start = this.getStart();
  /**
   * Without limits in the model, the shared earliest and latest dates bound the wheels.
   */
  protected readonly dateWheels = createDateWheels({
    dates: this.quiDateService,
    names: inject(QuiCalendarNames),
    labels: 'date-time-picker',
    calendarType: this.model.calendarType,
    minDate: this.model.minDateTime?.date ?? earliest,
    maxDate: this.model.maxDateTime?.date ?? latest,
    start: this.start.date,
  });
  protected readonly timeWheels = createTimeWheels({
    format: this.model.timeFormat,
    minutesInterval: this.model.minutesInterval,
    start: this.start.time,
    meridiem: this.model.meridiem,
    meridiemNames: injectMeridiemNames()(),
    // Reads the selected day through a signal, so the time wheels recompute their offer when the
    // day changes. This is why dateWheels has to be created before timeWheels.
    isOffered: (minute) => this.isWithinLimits(minute),
  });
  private readonly chosen = computed(() => {
    const [date, time] = [this.dateWheels.selectedDate(), this.timeWheels.selectedTime()];
    return date && time && this.quiDateTimeService.createQuiDateTime(date, time);
  });
  protected readonly allowDone = computed(() => this.isAvailableDateTime(this.chosen()));

  protected done(): void {
    const chosen = this.chosen();
    // Checks again what the sheet was told through allowDone, so a done event that arrives at a
    // moment the model refuses changes nothing and leaves the picker open.
    if (!chosen || !this.allowDone()) return;
    // The wheels give the hour as 0 to 23, so 16 yields PM here. With 24 hours the model's
    // meridiem is left as it was.
    if (this.model.timeFormat === '12-hour') this.model.meridiem = getMeridiem(chosen.time);
    this.model.value = chosen;
    this.ref.close();
  }

  /** The value, or else now: the next moment on offer, which may lie on the next day. */
  private getStart(): { date: QuiGregorianDate; time: QuiTime } {
    const { value, minutesInterval } = this.model;
    const day = value?.date ?? this.ref.owner.initialDate;
    // An existing value is rounded up as well: with steps of 15 minutes, 10:07 starts at 10:15.
    const { time, isNextDay } = roundUp(value?.time ?? new QuiTime(), minutesInterval);
    const date = this.quiDateService.createGregorianDate(day);
    // Rounding 23:50 up gives 0:00, which belongs to the following day. addDays changes the date
    // in place.
    if (isNextDay) date.addDays(1);
    return { date, time };
  }

  private isWithinLimits(minuteOfDay: number): boolean {
    const day = this.dateWheels.selectedDate()?.dayNumber;
    // Without a selected day no minute can be compared with the limits, so none is offered.
    if (day === undefined) return false;
    const { minDateTime, maxDateTime } = this.model;
    // Day and time become one count of minutes, so a limit only cuts into its own day. With a
    // minimum of 9:30, minute 570 of that day is offered and 555 is not, while on the next day
    // both are. Both limits are inclusive.
    const minute = day * 24 * 60 + minuteOfDay;
    return (
      (!minDateTime || minute >= countMinutes(minDateTime)) && (!maxDateTime || minute <= countMinutes(maxDateTime))
    );
  }

  /**
   * The model has a separate check for each calendar, so the class of the chosen date decides
   * which one is asked.
   */
  private isAvailableDateTime(chosen: QuiDateTime | undefined): boolean {
    if (!chosen) return false;
    const { date, time } = chosen;
    return date instanceof QuiUmmalquraDate
      ? this.model.allowUmmalquraDateTime(date, time)
      : this.model.allowGregorianDateTime(date as QuiGregorianDate, time);
  }
}

/**
 * Has to count in the same way as isWithinLimits, from the same day numbers, or the comparison
 * there loses its meaning.
 */
const countMinutes = ({ date, time }: QuiDateTime) => (date.dayNumber * 24 + time.hour) * 60 + time.minutes;
