import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { CharityFacade } from '../charity.facade';
import { privateCharity } from '../charity.flow-names';
import { donationRows } from '../donation-rows';

const { steps } = privateCharity;

/** The last look at a donation. A code that is given up leaves the customer here. */
@Component({
  selector: 'app-charity-confirm',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.charity.confirm.title"
      nextText="common.buttons.confirm"
      nextId="confirm"
      (next)="donate.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class CharityConfirmComponent {
  private readonly facade = inject(CharityFacade);

  protected readonly rows = donationRows(this.facade.draft);
  protected readonly donate = pageAction(() => this.facade.donate(), {
    next: steps.charitySuccess,
    failed: steps.charityFailed,
    unsettled: steps.charityFailed,
  });
}
