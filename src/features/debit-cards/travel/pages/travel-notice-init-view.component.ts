/*
 * Collects the countries and dates of a trip and sends them off as a travel notice. The page loads
 * the countries together with the travel service's entry for the selected card, and fills the form
 * from a notice if the flow carries one. Next opens once there is at least one country and a full
 * date range, unless the card turned out to be unlisted. Applying passes the trip, the listed
 * cards and the edited notice to the facade, then sends the flow its next event.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { TravelCountry, TravelNotice } from '#api/records/credit-cards/travel-notices';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiDateRange } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { translated } from '#kit/forms/models/translated';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { toCardModel } from '../../cards.types';
import { TravelNoticeFacade } from '../travel-notice.facade';
import { CountriesFieldComponent } from './countries-field.component';

/**
 * Keeps the day and drops any time: 2026-03-05T10:30 becomes 2026-03-05T00:00, which is read as
 * local midnight. A bare 2026-03-05 would be read as midnight UTC, and so fall on 4 March west of
 * Greenwich. As it calls inject, it works only while something is being constructed by Angular.
 */
const dayOf = (day: string) => inject(QuiDateService).createGregorianDate(new Date(`${day.slice(0, 10)}T00:00`));

class TripFormModel extends QuiFormModel {
  readonly dateRange = new QuiDateRangeFieldModel({
    id: 'dateRange',
    label: translated('private.travelNotice.dateRange'),
  });

  constructor({ startDate, endDate }: Partial<TravelNotice> = {}) {
    super();
    // Has to wait until here: dateRange is assigned after super returns, so the base constructor
    // couldn't see it yet.
    this.init();
    // Prefills only with both ends known; a notice with a single date starts with an empty range.
    // The value is set without emitting, since it is no input of the customer's.
    if (startDate && endDate) this.dateRange.setValueNoEmit(new QuiDateRange(dayOf(startDate), dayOf(endDate)));
  }
}

/** Where and when: a new notice, or the one that the list handed over. */
@Component({
  selector: 'app-travel-notice-init-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardSummaryComponent,
    CountriesFieldComponent,
    MissingContentComponent,
    MoneyPipe,
    PageComponent,
    QuiDatepickerRangeFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      heading="private.travelNotice.initTitle"
      lead="private.travelNotice.iniSubTitle"
      nextText="private.travelNotice.apply"
      [load]="choices"
      [form]="form"
      [canGoOn]="!isUnknown() && destinations().length > 0 && !!form.dateRange.value?.hasFromAndTo"
      (next)="apply.run()"
    >
      <app-card-summary [card]="card">
        @if (balance) {
          <small>{{ 'private.travelNotice.balance' | translate }}: {{ balance | money }}</small>
        }
      </app-card-summary>
      @if (isUnknown()) {
        <app-missing-content
          hasFailed
          heading="private.travelNotice.noCard"
          text="private.travelNotice.noCardText"
          actionText="common.retry"
          (action)="choices.retry()"
        />
      } @else {
        <app-countries-field [countries]="choices.value()?.countries ?? []" [(selected)]="destinations" />
        <qui-datepicker-range-field [model]="form.dateRange" />
      }
    </app-page>
  `,
})
export class TravelNoticeInitViewComponent {
  private readonly facade = inject(TravelNoticeFacade);
  /**
   * The notice that the list put into the event's data; undefined when a new trip is added.
   */
  private readonly edited = inject(ActiveFlow).getData<TravelNotice>('notice');

  protected readonly card = this.facade.selectedCard;
  protected readonly balance = toCardModel(this.card).balance;
  /**
   * The answer is undefined until it arrives, hence the fallbacks to an empty list wherever it is
   * read.
   */
  protected readonly choices = pageLoad(() => this.facade.loadChoices());
  /** The travel service doesn't list the card, so a notice would protect none. */
  protected readonly isUnknown = computed(() => this.choices.value()?.cards.length === 0);
  /**
   * Starts with the edited notice's countries and is bound two ways to the countries field.
   */
  protected readonly destinations = signal<readonly TravelCountry[]>(this.edited?.destinations ?? []);
  /**
   * Built in a field initializer because a prefilled form needs the injection context for its
   * dates.
   */
  protected readonly form = new TripFormModel(this.edited);
  protected readonly apply = pageAction(
    () => {
      // An empty range gives no object to take apart, so both days stay undefined instead of
      // throwing.
      const { from, to } = this.form.dateRange.gregorianDate ?? {};
      const trip = { destinations: this.destinations(), startDate: from?.toJSON(), endDate: to?.toJSON() };
      // Passing the edited notice on is what makes this a replacement: the facade takes its id
      // from there.
      return this.facade.createNewTravelNotice(trip, this.choices.value()?.cards ?? [], this.edited);
    },
    { next: FlowEvents.Next },
  );
}
