/*
 * Gives each earlier authorisation a state, turns it into the data of a card and picks the lead
 * text from the mix of states. All of this is worked out once, while the component's fields are
 * set up, so the draft must already hold the driver's authorisations when the page is created.
 * Their order matters too, as the first entry can decide the lead.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { DriverAuthorizationDetail } from '#api/records/leases/auto-leases';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { ContactCustomerCareHubComponent } from '#shared/contact/contact-customer-care-hub.component';
import { PageComponent } from '#shared/page/page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { daysFromToday, readBankDay } from '#shared/wording/bank-day';

import { AuthorisationCardComponent } from '../../parts/authorisation-card.component';
import { DoneLinkComponent } from '../../parts/done-link.component';
import { DriverWording } from '../../parts/driver-wording';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';
import { AbroadDriverComponent } from './abroad-driver.component';
import { abroadRows } from './abroad-rows';

/**
 * The keys of this object are also the return type of stateOf, so a new state has to be added here
 * before stateOf can return it.
 */
const STATES = {
  valid: {
    name: 'private.autoLeaseDriveAbroad.manage.valid',
    lead: 'private.autoLeaseDriveAbroad.manage.subtitle',
  },
  pending: {
    name: 'private.autoLeaseDriveAbroad.manage.pending',
    lead: 'private.autoLeaseDriveAbroad.manage.subtitle_pending',
  },
  expired: {
    name: 'private.autoLeaseDriveAbroad.manage.expired',
    lead: 'private.autoLeaseDriveAbroad.manage.subtitle_expired',
  },
};

/** An authorisation gets its last day once the bank has granted it. */
function stateOf({ internationalAuthorizationExpiryDate: lastDay }: DriverAuthorizationDetail): keyof typeof STATES {
  const daysLeft = daysFromToday(readBankDay(lastDay));
  // Zero days left still counts as valid, so an authorisation holds through its last day. Without
  // a last day neither this comparison nor the next one is true, as with NaN, and the result is
  // 'pending'. Turning the test around to a plain "else expired" would show open requests as
  // expired.
  if (daysLeft >= 0) return 'valid';
  return daysLeft < 0 ? 'expired' : 'pending';
}

/** The driver's authorisations abroad so far. */
@Component({
  selector: 'app-auto-lease-drive-abroad-manage-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AbroadDriverComponent,
    AuthorisationCardComponent,
    ContactCustomerCareHubComponent,
    DetailRowsComponent,
    DoneLinkComponent,
    PageComponent,
    QuiButtonModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './manage.component.html',
})
export class AutoLeaseDriveAbroadManageViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly earlier = inject(AutoLeaseDriveAbroadFacade).draft.earlierAuthorisations;
  private readonly rows = abroadRows();
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(DriverWording);

  protected readonly allStates = STATES;
  protected readonly isCollapsedDriver = signal(true);
  /**
   * Keeps the order of the draft's list. An entry without countries gets a general title instead,
   * and missing days are filtered out before the join, so a request with only a start date shows
   * that one day and no dash.
   */
  protected readonly entries = this.earlier.map((entry) => {
    const { internationalAuthorizationStartDate: from, internationalAuthorizationExpiryDate: to } = entry;
    const { internationalAuthorizationCountries: countries, internationalAuthorizationService: reference } = entry;
    return {
      state: stateOf(entry),
      title: countries || this.translate.instant('private.autoLeaseDriveAbroad.manage.request'),
      dates: [from, to]
        .filter(Boolean)
        .map((day) => this.wording.day(day))
        .join(' – '),
      reference,
      rows: [
        { label: 'private.autoLeaseDriveAbroad.common.inputs.country', value: countries },
        this.rows.dates(from, to),
        { label: 'private.autoLeaseDriveAbroad.common.inputs.SIEBLE_number', value: reference },
      ],
    };
  });

  private readonly states = this.entries.map(({ state }) => state);
  /**
   * One valid entry is enough, whatever the state of the others.
   */
  protected readonly isAuthorized = this.states.includes('valid');
  /**
   * True as well when nothing is valid, even without a pending entry. Valid with expired gives
   * isAuthorized true and isWaiting false; valid with pending gives true for both; expired alone,
   * or an empty list, gives false and true.
   */
  protected readonly isWaiting = !this.isAuthorized || this.states.includes('pending');
  /**
   * A valid entry beside one in another state gets the mixed text. In the remaining cases the
   * first entry speaks for all: pending before expired gives the pending text, and an empty list
   * is treated as pending.
   */
  protected readonly lead =
    this.isAuthorized && this.states.some((state) => state !== 'valid')
      ? 'private.autoLeaseDriveAbroad.manage.subtitle_mixed'
      : STATES[this.states[0] ?? 'pending'].lead;

  protected onNewRequest(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
