/*
 * Loads the insurance policy of the selected lease and shows it as label and value rows. The page
 * component gets the load itself, next to the text for a failure, while the rows are computed from
 * the load's value and follow it when it changes. The page heading's lead is the car's name,
 * worked out once when the component is created.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { DayWording } from '#shared/wording/day-wording';

import { AutoLeaseManagementFacade } from '../../lease-management.facade';
import { AutoLeaseFacade } from '../../leases.facade';
import { carName } from '../../parts/car-name';

/** The car's insurance policy. */
@Component({
  selector: 'app-auto-lease-manage-account-insurance-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      heading="private.autoLeaseManageAccount.management.insurance"
      failedText="private.autoLeaseManageAccount.insurance.failed"
      [lead]="car"
      [load]="policy"
    >
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class AutoLeaseManageAccountInsuranceView {
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly wording = inject(DayWording);

  /**
   * A plain string and no signal: it keeps the name of the lease that was selected when the page
   * was created.
   */
  protected readonly car = carName(inject(AutoLeaseFacade).selectedLeaseAccount);
  protected readonly policy = pageLoad(() => this.management.loadInsurancePolicy());
  /**
   * Before the policy has arrived its value is undefined, so the same six rows come out with
   * nothing read from a policy. The optional chaining is what lets this run that early.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const policy = this.policy.value();
    return [
      { label: 'private.autoLeaseManageAccount.insurance.company', value: policy?.company },
      { label: 'private.autoLeaseManageAccount.insurance.policyNumber', value: policy?.policyNumber },
      { label: 'private.autoLeaseManageAccount.insurance.issueDate', value: this.wording.day(policy?.issueDate) },
      { label: 'private.autoLeaseManageAccount.insurance.expiryDate', value: this.wording.day(policy?.expiryDate) },
      { label: 'private.autoLeaseManageAccount.insurance.plateNumber', value: policy?.plateNumber },
      { label: 'private.autoLeaseManageAccount.insurance.companyWebsite', value: policy?.companyWebsite },
    ];
  });
}
