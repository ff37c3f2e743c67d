/*
 * Lets a date be chosen on wheels and writes it to the field model when Done is pressed. The
 * wheels are built from the model's calendar type, bounds and value, and are replaced as a whole
 * when one of these has to count anew. A single date takes one pass; a range takes two, with
 * selectingDate telling which end is being picked. The start is written to the model first, and
 * the wheels for the end read it back from there.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

import { isAvailableDay } from '../calendar/available-day';
import { QuiCalendarNames } from '../calendar/calendar-names';
import { QuiCalendarTypeComponent } from '../calendar/calendar-type.component';
import { QuiDate, QuiDateRange } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { createDateWheels, DateWheels } from '../wheel/date-wheels';
import { QuiDateWheelsComponent } from '../wheel/date-wheels.component';
import type { QuiDatepickerOwner } from './datepicker.service';
import { QuiWheelSheetComponent } from './wheel-sheet.component';

/** Picks a date with three wheels; for a range first its start, then its end. */
@Component({
  selector: 'qui-ios-datepicker-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiCalendarTypeComponent, QuiDateWheelsComponent, QuiWheelSheetComponent, TranslatePipe],
  host: { class: 'qui-component qui-ios-datepicker-modal' },
  templateUrl: './wheel-datepicker.component.html',
})
export class QuiIosDatepickerModalComponent {
  private readonly dates = inject(QuiDateService);
  private readonly names = inject(QuiCalendarNames);
  private readonly translate = inject(TranslateService);
  private readonly ref = inject<QuiPickerRef<QuiDatepickerOwner>>(QuiPickerRef);
  private readonly owner = this.ref.owner;
  protected readonly model = this.owner.model;

  private readonly sheet = viewChild.required(QuiWheelSheetComponent);

  /** The end of a range that is picked now; a single date has none. */
  private readonly selectingDate = signal<'from' | 'to' | undefined>(
    this.model instanceof QuiDateRangeFieldModel ? 'from' : undefined,
  );
  /**
   * createWheels reads the services, the model and selectingDate, so this field must stay below
   * them.
   */
  protected readonly wheels = signal(this.createWheels());
  protected readonly allowDone = computed(() => isAvailableDay(this.wheels().selectedDate(), this.model));
  /**
   * An empty label from the owner also falls back to the translated text. A single date gets no
   * label.
   */
  protected readonly label = computed(() => {
    const { popupFromLabel, popupToLabel } = this.owner;
    switch (this.selectingDate()) {
      case 'from':
        return popupFromLabel || this.translate.instant('qui-component.datepicker.popup-from-label');
      case 'to':
        return popupToLabel || this.translate.instant('qui-component.datepicker.popup-to-label');
    }
    return undefined;
  });

  /** The start of a range leaves the picker open for its end. */
  protected done(): void {
    const date = this.wheels().selectedDate();
    if (!date || !this.allowDone()) return;
    if (!(this.model instanceof QuiDateRangeFieldModel)) {
      this.model.value = date;
    } else if (this.selectingDate() === 'from') {
      // Drops the former end: with 10 to 20 June in the field, Done on the 10th leaves a range
      // with only its start. The value and selectingDate must both be set before createWheels,
      // which takes the lower bound from them.
      this.model.value = new QuiDateRange(date);
      this.selectingDate.set('to');
      this.wheels.set(this.createWheels());
      this.sheet().riseAgain();
      return;
    } else {
      this.model.value = new QuiDateRange(this.model.value?.from, date);
    }
    this.ref.close();
  }

  /** Shows the day on which the wheels stand in the other calendar. */
  protected showCalendarType(): void {
    // Handing over the selected day keeps a choice that is not yet in the model. If there is none,
    // the default parameter falls back to getDateToShow.
    this.wheels.set(this.createWheels(this.wheels().selectedDate()));
  }

  private createWheels(start = this.getDateToShow()): DateWheels {
    const { calendarType, minDate, maxDate, value } = this.model;
    // Only the second pass is bound by the start. Day numbers are compared below, so the later of
    // start and minDate wins.
    const from = this.selectingDate() === 'to' && value instanceof QuiDateRange ? value.from : undefined;
    return createDateWheels({
      dates: this.dates,
      names: this.names,
      calendarType,
      // The end lies on or after the start.
      minDate: from && from.dayNumber > minDate.dayNumber ? from : minDate,
      maxDate,
      start,
    });
  }

  /**
   * The start goes before the end, so the second pass opens on the start just picked. An empty
   * field takes the owner's initial date, then the one the service creates without arguments.
   */
  private getDateToShow(): QuiDate {
    const { value } = this.model;
    const date = value instanceof QuiDateRange ? (value.from ?? value.to) : value;
    return date ?? this.owner.initialDate ?? this.dates.createGregorianDate();
  }
}
