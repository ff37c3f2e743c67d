import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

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

  private readonly daysLeft = daysFromToday(readBankDay(this.earlier[0]?.internationalAuthorizationExpiryDate));
  protected readonly isAuthorized = this.daysLeft >= 0;
  /** An authorisation gets its last day once the bank has granted it. */
  protected readonly lead = this.isAuthorized
    ? 'private.autoLeaseDriveAbroad.manage.subtitle'
    : this.daysLeft < 0
      ? 'private.autoLeaseDriveAbroad.manage.subtitle_expired'
      : 'private.autoLeaseDriveAbroad.manage.subtitle_pending';
  protected readonly isCollapsedDriver = signal(true);
  protected readonly entries = this.earlier.map((entry) => {
    const { internationalAuthorizationStartDate: from, internationalAuthorizationExpiryDate: to } = entry;
    const { internationalAuthorizationCountries: countries, internationalAuthorizationService: reference } = entry;
    return {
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

  protected onNewRequest(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
