/*
 * Collects what an old order needs to run again: the paying account, the schedule and the purpose.
 * The choices are held in the facade's draft, which the review and the receipt read later. A
 * change of account or frequency asks for the fee again, and the page counts as ready once
 * schedule, account and fee are all there. The flow moves on when `goNext` sends the confirm step.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { Purpose } from '#api/records/transfers/purposes';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { accountName } from '#shared/accounts/account-row';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { CategorizedListHubComponent } from '#shared/pickers/categorized-list-hub.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { CalendarHubComponent, type CalendarHubTexts } from '#shared/schedule/calendar-hub.component';
import { writeGregorianDay } from '#shared/wording/bank-day';
import { Wording } from '#shared/wording/wording';

import { privateTundraActivateStandingOrders } from '../../merged-bank.flow-names';
import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';
import { isComplete } from '../old-schedule';
import { TundraStandingOrderFeeHubComponent } from './fee-hub.component';
import { totalFee } from './order-rows';

class TundraStandingOrderDetailsForm extends QuiFormModel {
  readonly purpose = new QuiAutocompleteFieldModel<Purpose, Purpose>({
    label: translated('private.tundraActivateStandingOrders.purpose'),
    emptyText: translated('private.tundraActivateStandingOrders.select_one'),
    // The default covers a purpose without a description, which gives an empty text instead of
    // `undefined`.
    textGetter: ({ description = '' }) => description,
    // The whole purpose is the value, not its id, because `orderRows` reads
    // `choices.purpose?.description`.
    valueGetter: (purpose) => purpose,
    validators: [QuiValidators.required],
  });

  /**
   * `init` is called here because class fields are set only after `super()` returns: during the
   * base constructor `purpose` does not exist yet.
   */
  constructor() {
    super();
    this.init();
  }
}

/** When the old order is to run from now on, from which account and what for. */
@Component({
  selector: 'app-tundra-activate-standing-orders-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CalendarHubComponent,
    CategorizedListHubComponent,
    DetailRowsComponent,
    LoadingComponent,
    MenuListComponent,
    PageComponent,
    PayingAccountComponent,
    TundraStandingOrderFeeHubComponent,
  ],
  templateUrl: './details.component.html',
})
export class TundraActivateStandingOrdersDetailsViewComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(TundraStandingOrdersFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  protected readonly draft = this.facade.draft;
  /**
   * Gets the same `choices` object from which the review and the receipt later take the purpose.
   */
  protected readonly form = new TundraStandingOrderDetailsForm().keepIn(this.draft.choices);
  protected readonly accounts = pageLoad(() => this.draft.payer.load(this.accountsFacade.getAccounts(false)));
  protected readonly purposes = pageLoad(() => this.facade.loadPurposes());
  /**
   * The fee depends on the account and the frequency, so the effect in the constructor asks for
   * it, its first run included.
   */
  protected readonly fee = pageLoad(() => this.facade.loadTundraStandingOrderFee(), { isLazy: true });

  protected readonly calendarTexts: CalendarHubTexts = {
    title: 'components.standingOrdersCalendarHub.title',
    firstDate: 'components.standingOrdersCalendarHub.firstTransferDate',
    repeat: 'components.standingOrdersCalendarHub.repeat',
    lastDate: 'components.standingOrdersCalendarHub.lastTransferDate',
    confirm: 'components.standingOrdersCalendarHub.schedule',
  };
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.tundraActivateStandingOrders.beneficiary',
      value: accountName(this.facade.selectedStandingOrder?.toAccount),
    },
    { label: 'private.tundraActivateStandingOrders.transfer_amount', value: this.facade.selectedStandingOrder?.amount },
  ];
  /**
   * The search in a list of one uses `isComplete` as a type guard: the result is a full `Schedule`
   * or `undefined`, never a partial one.
   */
  protected readonly schedule = computed(() => [this.draft.schedule()].find(isComplete));
  /**
   * An order whose end has passed arrives with a start but no last date, since `scheduleOf` drops
   * it. The row then asks for the last date until the schedule is complete.
   */
  protected readonly scheduleRow = computed((): MenuRow => {
    const schedule = this.schedule();
    const text = 'components.standingOrdersCalendarHub.title';
    if (!schedule)
      return {
        id: 'dates',
        icon: 'exclamation-circle',
        text,
        description: 'private.tundraActivateStandingOrders.choose_last_date',
      };
    // The names follow the order of the list: first transfer, then last.
    const [startDate, endDate] = [schedule.transferDate, schedule.lastTransferDate].map((day) =>
      this.wording.date(writeGregorianDay(day)),
    );
    // `isComplete` does not look at `frequencyText`, so a complete schedule can lack it; the
    // calendar's title stands in.
    return {
      id: 'dates',
      icon: 'calendar',
      text: schedule.frequencyText ?? text,
      description: this.translate.instant('private.tundraActivateStandingOrders.between_start_and_end', {
        startDate,
        endDate,
      }),
    };
  });
  /**
   * `undefined` while the fee is loading, and also when it adds up to zero.
   */
  protected readonly feeTotal = computed(() => totalFee(this.fee.value()));
  /**
   * Asks for the loaded fee and not for `feeTotal`: a free order has no total, yet must be able to
   * go on. The purpose is not weighed here; its `required` rule belongs to the form.
   */
  protected readonly isReady = computed(() => !!this.schedule() && !!this.draft.payer.account() && !!this.fee.value());

  constructor() {
    // Joined into one string because a computed compares strings by value. Account 12 with
    // frequency M gives `12 M`; choosing another last date sets a new schedule object but leaves
    // this string as it was, so it causes no new request.
    const priced = computed(() => `${this.draft.payer.account()?.id} ${this.draft.schedule().frequency}`);
    // The bare call to `priced` is what ties the effect to the account and the frequency; its
    // result is not needed.
    effect(() => {
      priced();
      this.fee.retry();
    });
  }

  protected goNext(): void {
    this.activeFlow.sendEvent({ name: privateTundraActivateStandingOrders.steps.confirm });
  }
}
