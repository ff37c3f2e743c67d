/*
 * Shows the result page after a driver has been removed, with the period the authorisation
 * covered. The driver comes from the management facade, where it has to be stored before this page
 * is created, since name and rows are read from it once. Closing the page sends Confirm to the
 * active flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { DayWording } from '#shared/wording/day-wording';

import { AutoLeaseManagementFacade } from '../../lease-management.facade';
import { driverName } from '../driver-authorisations';

/** The driver is off the lease. */
@Component({
  selector: 'app-auto-lease-manage-account-removed-driver-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.autoLeaseManageAccount.drivers.removeDriver.confirmed.heading"
      [params]="{ driverName: driverName(driver), outcome }"
      [rows]="rows"
      (done)="done()"
    />
  `,
})
export class AutoLeaseManageAccountRemovedDriverView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly wording = inject(DayWording);

  /**
   * A template reaches only members of its class, so the imported function is made one here.
   */
  protected readonly driverName = driverName;
  protected readonly driver = inject(AutoLeaseManagementFacade).removedDriverData;
  /**
   * Translated at once because it is itself a parameter of the translated title. It does not
   * follow a later change of language.
   */
  protected readonly outcome: string = inject(TranslateService).instant(
    'private.autoLeaseManageAccount.drivers.removeDriver.confirmed.title',
  );
  /**
   * Built from driver and wording, so it has to stay below both fields. Without a driver the two
   * rows remain, with no date to word.
   */
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.autoLeaseManageAccount.drivers.removeDriver.confirmed.descriptionFrom',
      value: this.wording.day(this.driver?.driverAuthorizationStartDate),
    },
    {
      label: 'private.autoLeaseManageAccount.drivers.removeDriver.confirmed.descriptionTo',
      value: this.wording.day(this.driver?.authExpiryDate),
    },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
