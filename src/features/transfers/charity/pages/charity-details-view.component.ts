/*
 * Collects the paying account, the purpose, the notes and an optional schedule for a donation. The
 * page works directly on the facade's draft, so the later steps find the answers there and nothing
 * is passed along with the event. A schedule changes the page: its rows take the place of the
 * notes, and the account field is no longer given the amount. `startDonation` must have run before
 * the page is created, because the draft is read only once.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { DonationPurpose } from '#api/records/transfers/donations';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { askWhile } from '#shared/forms/ask-while';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { CalendarHubComponent, type CalendarHubTexts } from '#shared/schedule/calendar-hub.component';
import { Wording } from '#shared/wording/wording';

import { scheduleRows } from '../../transfer-rows';
import { standingOrderOptions } from '../../transfers.options';
import { CharityFacade, purposesOf } from '../charity.facade';
import { charityName } from '../donation-rows';

/**
 * 150 characters are still accepted, 151 are not.
 */
const NOTES_LENGTH = 150;

/**
 * Its field names match those of `DonationDraft.choices`, with which the form is kept.
 */
class CharityDetailsForm extends QuiFormModel {
  /**
   * The option and the value are of the same type, as the whole purpose is what gets chosen.
   */
  readonly purpose = new QuiDropdownFieldModel<DonationPurpose, DonationPurpose>({
    label: translated('private.charity.charityDetails.purposeLabel'),
    emptyText: translated('private.charity.charityDetails.common.selectPlaceholder'),
    // A purpose may come without a description and then shows as an empty text.
    textGetter: ({ description = '' }) => description,
    // Keeps the whole record instead of its code, because the request needs both the code and the
    // description.
    valueGetter: (purpose) => purpose,
    validators: [QuiValidators.required],
  });
  readonly additionalNotes = new QuiTextFieldModel({
    label: translated('private.charity.charityDetails.notesPlaceholder'),
    validators: [QuiValidators.maxLength(NOTES_LENGTH)],
  });

  /**
   * Fields of a subclass exist only after `super()` has returned, so the base class cannot set
   * them up in its own constructor. `init()` therefore comes last, when the fields and the options
   * are there.
   */
  constructor(purposes: readonly DonationPurpose[] = []) {
    super();
    this.purpose.setData(purposes);
    this.init();
  }
}

/** From which account, what for, and whether once or again and again. */
@Component({
  selector: 'app-charity-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CalendarHubComponent,
    DetailRowsComponent,
    PageComponent,
    PayingAccountComponent,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      heading="private.charity.charityDetails.title"
      nextText="common.buttons.next"
      [form]="form"
      [canGoOn]="!!draft.payer.account()"
      (next)="next()"
    >
      @if (canSchedule) {
        <app-calendar-hub headerAction isGregorian [texts]="calendarTexts" [(schedule)]="draft.schedule" />
      }
      <p lead>{{ 'private.charity.charityDetails.summary' | translate: summary }}</p>
      <app-paying-account
        label="private.charity.charityDetails.fromLabel"
        fieldTest="from-account"
        [model]="draft.payer"
        [amount]="draft.schedule() ? null : draft.selectedAmount"
      />
      <qui-dropdown-field data-test="purpose" [model]="form.purpose" />
      @if (draft.schedule()) {
        <app-detail-rows [rows]="scheduleRows()" />
      } @else {
        <qui-text-field data-test="notes" [model]="form.additionalNotes">
          <ng-template #detailsTop
            ><bdi dir="ltr"
              >{{ form.additionalNotes.value.length }}/{{ form.additionalNotes.maxLength }}</bdi
            ></ng-template
          >
        </qui-text-field>
      }
    </app-page>
  `,
  styles: 'bdi { display: block; color: var(--ink-600); font-size: var(--text-xs); text-align: end; }',
})
export class CharityDetailsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly wording = inject(Wording);
  /**
   * The same object that the facade holds, not a copy: a schedule set in the calendar is at once
   * the donation's schedule.
   */
  protected readonly draft = inject(CharityFacade).draft;
  private readonly charity = this.draft.selectedDonationBeneficiary;

  /**
   * Worked out once, as neither the amount nor the charity can be changed on this page. An empty
   * name is turned into undefined.
   */
  protected readonly summary = {
    amount: this.wording.money(this.draft.selectedAmount),
    name: charityName(this.draft) || undefined,
  };
  /**
   * Without a charity the form gets undefined, and its default gives an empty list of purposes.
   * `choices` already holds the preset purpose, or the earlier answers after a step back.
   */
  protected readonly form = new CharityDetailsForm(this.charity && purposesOf(this.charity)).keepIn(this.draft.choices);
  /**
   * Decides whether the calendar is shown. Without it the customer can't set a schedule here.
   */
  protected readonly canSchedule = inject(MenuOptionsFacade).getEnabledFeatures(
    standingOrderOptions,
    MenuOptionIds.Transfers.StandingOrders.charity,
  );
  protected readonly calendarTexts: CalendarHubTexts = {
    title: 'private.charity.charityDetails.calendarHub.title',
    firstDate: 'private.charity.charityDetails.calendarHub.charityDateLabel',
    repeat: 'private.charity.charityDetails.calendarHub.repeat.label',
    lastDate: 'private.charity.charityDetails.calendarHub.lastCharityDateLabel',
    confirm: 'common.buttons.next',
  };
  /**
   * Computed, unlike the summary, because the schedule can change while the page is open.
   */
  protected readonly scheduleRows = computed(() => scheduleRows(this.draft.schedule(), this.wording));

  constructor() {
    // Follows the template, which hides the notes once there is a schedule. The request for a
    // standing order doesn't carry them either.
    askWhile(() => !this.draft.schedule(), this.form.additionalNotes);
  }

  /**
   * Carries no data; PrivateCharityFlow answers this event by going on to the confirmation.
   */
  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
