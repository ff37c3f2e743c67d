/*
 * Lets the customer pick a range of days in a sheet and hands it to the parent as a period.
 * Applying or clearing changes `chosen` at first; the sheet's close event then copies it to
 * `period`. The parent therefore reloads at most once per visit, and closing without applying
 * leaves the period as it was.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, model, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import type { NoticePeriod } from '../../notification-center.facade';

/**
 * In days, counted back from the day on which the component is created.
 */
const DAYS_KEPT = 90;

/** Narrows the notices to a period. */
@Component({
  selector: 'app-notification-filter-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiDatepickerRangeFieldModule, TranslatePipe],
  template: `
    <app-generic-hub-container
      headerTitle="private.notifications.filterHub.headerTitle"
      headerContentRight="private.notifications.filterHub.apply"
      [headerContentLeft]="'private.notifications.filterHub.clearAll' | translate"
      [showHeader]="true"
      [isValid]="true"
      (back)="clearFilters()"
      (next)="applyFormFilters()"
      (close)="period.set(chosen)"
    >
      <qui-datepicker-range-field [model]="dateFieldRangeFiltered" />
    </app-generic-hub-container>
  `,
})
export class NotificationFilterHubComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /** Changes when the sheet closes. */
  readonly period = model<NoticePeriod>();

  /**
   * What the next close will publish. Undefined stands for no limit.
   */
  protected chosen?: NoticePeriod;
  protected readonly dateFieldRangeFiltered = new QuiDateRangeFieldModel({
    label: translated('private.notifications.form.time_period'),
    placeholder: translated('private.notifications.form.all_time'),
    allowControls: false,
    minDate: daysAgo(DAYS_KEPT),
    maxDate: daysAgo(0),
    validators: [QuiValidators.required],
  });

  constructor() {
    // The field model is created by hand here, so it has to be disposed of by hand too.
    inject(DestroyRef).onDestroy(() => this.dateFieldRangeFiltered.dispose());
  }

  openHub(): void {
    this.hub().openHub();
  }

  /**
   * Doesn't touch `period` itself: the list stays narrowed until the sheet closes.
   */
  protected clearFilters(): void {
    this.dateFieldRangeFiltered.resetField();
    this.chosen = undefined;
  }

  protected applyFormFilters(): void {
    // A single picked day counts as a range of one: 2026-03-05 without an end gives that day
    // twice.
    const { from, to = from } = this.dateFieldRangeFiltered.gregorianDate ?? {};
    // Comes before the early return, so that an empty or invalid field shows its error while the
    // sheet stays open.
    this.dateFieldRangeFiltered.showErrorsInView();
    if (!from || !to || !this.dateFieldRangeFiltered.getValid()) return;
    // Set before the sheet is closed, because the close event reads it.
    this.chosen = { dateFrom: from.toJSON() ?? '', dateTo: to.toJSON() ?? '' };
    this.hub().closeHubWithAnimation();
  }
}

function daysAgo(days: number): QuiGregorianDate {
  const day = new QuiGregorianDate();
  // Changes the date in place, so each call needs a new one.
  day.addDays(-days);
  return day;
}
