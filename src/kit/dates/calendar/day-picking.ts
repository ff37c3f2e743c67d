import { computed } from '@angular/core';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';

import { QuiDate, QuiDateRange } from '../values/date';
import { isAvailableDay } from './available-day';

/** Picks days into the model of a date field: one day, or a start and an end. */
export class DayPicking {
  readonly isRange: boolean;
  /** The chosen day, or the start of the chosen range. */
  readonly from = computed(() => this.ends().from ?? undefined);
  readonly to = computed(() => this.ends().to ?? undefined);
  private readonly ends = computed((): QuiDateRange => {
    const { value } = this.model;
    return value instanceof QuiDateRange ? value : new QuiDateRange(value);
  });

  constructor(private readonly model: QuiDateFieldModel | QuiDateRangeFieldModel) {
    this.isRange = model instanceof QuiDateRangeFieldModel;
  }

  isAvailableDay(day: QuiDate | null | undefined): boolean {
    return isAvailableDay(day, this.model);
  }

  /** Takes a day that is available, and tells whether nothing more is to be chosen. */
  pick(day: QuiDate): boolean {
    if (!this.isAvailableDay(day)) return false;
    if (!(this.model instanceof QuiDateRangeFieldModel)) {
      this.model.value = day;
      return true;
    }
    const { from, to } = this.ends();
    const isEnd = !!from && !to && day.dayNumber >= from.dayNumber;
    // An end that was typed without a start stays when it fits.
    const keptEnd = !from && to && to.dayNumber >= day.dayNumber ? to : undefined;
    this.model.value = isEnd ? new QuiDateRange(from, day) : new QuiDateRange(day, keptEnd);
    return isEnd || !!keptEnd;
  }
}
