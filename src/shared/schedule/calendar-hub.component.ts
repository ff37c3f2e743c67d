/*
 * Shows a button with the frequency of the current schedule and opens a sheet in which the
 * schedule is chosen. Each opening builds a new form from the schedule held here, or else from the
 * proposal, and gives it the list of frequencies, which is requested when an opening finds none.
 * Confirming writes the form's result to the `schedule` model and closes the sheet; going back
 * clears the model unless a schedule is required. Until one of these happens, edits stay in the
 * form.
 */
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  inject,
  input,
  model,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiDateService } from '#kit/dates/values/date.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiLanguageService } from '#kit/services/language.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { LoadingComponent } from '../page/loading.component';
import { pageLoad } from '../page/page-load';
import { type Schedule } from './schedule';
import { ScheduleFacade } from './schedule.facade';
import { ScheduleFormModel } from './schedule-form.model';

/** The keys of the sheet's words. */
export type CalendarHubTexts = Readonly<Record<'title' | 'firstDate' | 'repeat' | 'lastDate' | 'confirm', string>>;

/**
 * A calendar icon for a page's header, and the sheet that turns a payment into a standing order. Cancel in the sheet
 * drops the schedule. Dates are Hijri in Arabic, unless `isGregorian`.
 */
@Component({
  selector: 'app-calendar-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    LoadingComponent,
    QuiButtonModule,
    QuiDatepickerFieldModule,
    QuiDropdownFieldModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  template: `
    <button type="button" data-test="schedule" aria-haspopup="dialog" (click)="openHub()">
      {{ schedule()?.frequencyText }}
      <qui-icon
        role="img"
        [icon]="schedule() ? 'calendar-check' : 'calendar-plus'"
        [label]="texts().title | translate"
      />
    </button>
    <app-generic-hub-container top="44px" [heading]="texts().title" (back)="cancel()">
      @if (form(); as form) {
        <app-loading [load]="frequencies">
          <div class="fields">
            <qui-datepicker-field data-test="first-date" [model]="form.transferDate" />
            <qui-dropdown-field data-test="repeat" [model]="form.repeat" />
            <qui-datepicker-field data-test="last-date" [model]="form.lastTransferDate" />
            <qui-button
              type="full"
              typeStyle="primary"
              data-test="schedule-confirm"
              [text]="texts().confirm | translate"
              [disabled]="!form.getValid()"
              (execute)="doSchedule(form)"
            />
          </div>
        </app-loading>
      }
    </app-generic-hub-container>
  `,
  styles: `
    button {
      display: flex;
      gap: var(--space-2);
      align-items: center;
      justify-content: end;
      min-inline-size: var(--tap);
      min-block-size: var(--tap);
      color: var(--sea-700);
      font-size: var(--text-s);
      white-space: nowrap;
    }

    .fields {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
      padding-block: var(--space-2);
    }
  `,
})
export class CalendarHubComponent {
  private readonly dateService = inject(QuiDateService);
  private readonly facade = inject(ScheduleFacade);
  private readonly language = inject(QuiLanguageService);
  private readonly translate = inject(TranslateService);
  /**
   * A required query throws when it is read before the view exists, so it is read only in the
   * methods that run on a click.
   */
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /** None for a payment that is made once. */
  readonly schedule = model<Schedule>();
  /** For an order that cannot do without a schedule: Cancel keeps it. */
  readonly isRequired = input(false, { transform: booleanAttribute });
  /** What the sheet starts with while there is no schedule. A missing date has to be chosen. */
  readonly proposal = input<Partial<Schedule>>();
  readonly texts = input.required<CalendarHubTexts>();
  readonly isGregorian = input(false, { transform: booleanAttribute });

  /**
   * Undefined until the first opening, which keeps the fields out of the sheet until then. Each
   * opening replaces the whole form.
   */
  protected readonly form = signal<ScheduleFormModel | undefined>(undefined);
  /**
   * The form is looked up when the response arrives, not when the request starts, so a sheet that
   * was reopened in the meantime gets the list in its current form.
   */
  protected readonly frequencies = pageLoad(
    () => this.facade.loadScheduleFrequencies().pipe(tap((frequencies) => this.form()?.offer(frequencies))),
    { isLazy: true },
  );

  /** Every opening starts from the schedule that holds: what was changed and not confirmed is gone. */
  openHub(): void {
    // Arabic alone is not enough: with `isGregorian` set, or in any other language, the form works
    // with the Gregorian calendar.
    const isHijri = !this.isGregorian() && this.language.currentLanguageCode === 'ar';
    const today = this.dateService.createGregorianDate();
    // The schedule and the proposal are not merged: a held schedule hides the proposal completely.
    // With neither, the form proposes days of its own, whereas a proposal without a date leaves
    // that field empty.
    const form = new ScheduleFormModel(today, isHijri ? 'ummalqura' : 'gregorian', this.schedule() ?? this.proposal());
    const { firstDate, repeat, lastDate } = this.texts();
    // `instant` gives a plain string that does not follow a later change of language; the labels
    // are looked up again with each new form.
    form.transferDate.label = this.translate.instant(firstDate);
    form.repeat.label = this.translate.instant(repeat);
    form.lastTransferDate.label = this.translate.instant(lastDate);
    // Must come before the frequencies are requested, because the `tap` above offers them to the
    // form held here. Otherwise a response that came at once would reach the previous form, or
    // none.
    this.form.set(form);

    const frequencies = this.frequencies.value();
    // A list that is already loaded does not pass through the `tap` again, so the new form has to
    // be given it here. Without a value, be it before the first load or after a failed one, a load
    // is started.
    if (frequencies) form.offer(frequencies);
    else this.frequencies.retry();
    this.hub().openHub();
  }

  /**
   * With `isRequired` nothing needs restoring, since the form never writes to `schedule` before it
   * is confirmed.
   */
  protected cancel(): void {
    if (!this.isRequired()) this.schedule.set(undefined);
  }

  /**
   * An incomplete form yields undefined, which would clear the schedule. The confirm button is
   * disabled until the form is valid, so keep that condition if this gets another caller.
   */
  protected doSchedule(form: ScheduleFormModel): void {
    this.schedule.set(form.getSchedule());
    this.hub().closeHub();
  }
}
