/*
 * Shows the donation's rows for a last check and sends it when the customer confirms. All that is
 * shown is read from the draft once, when the page is created, and `donate` then sends that same
 * draft. The outcome decides which step of the flow comes next.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { CharityFacade } from '../charity.facade';
import { privateCharity } from '../charity.flow-names';
import { donationRows } from '../donation-rows';

/** The last look at a donation. A code that is given up leaves the customer here. */
@Component({
  selector: 'app-charity-confirm',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.charity.confirm.title"
      nextId="confirm"
      [nextText]="nextText | translate: { amount: amount | money }"
      (next)="donate.run()"
    >
      <app-review-facts [rows]="rows" />
    </app-page>
  `,
})
export class CharityConfirmComponent {
  private readonly facade = inject(CharityFacade);

  /**
   * Runs as a field initialiser, where `donationRows` can inject its own Wording. The facade has
   * to be declared above it.
   */
  protected readonly rows = donationRows(this.facade.draft);
  protected readonly amount = this.facade.draft.selectedAmount;
  /**
   * A repeated donation is set up rather than donated, so its button has another text; the
   * template offers the amount to both.
   */
  protected readonly nextText = this.facade.draft.schedule()
    ? 'private.transfers.confirm.schedule.setUp'
    : 'private.charity.confirm.donate';
  /**
   * A refusal and an unknown outcome lead to the same page, which can call `donate()` again to
   * settle the record.
   */
  protected readonly donate = pageAction(() => this.facade.donate(), {
    flow: privateCharity,
    next: 'charitySuccess',
    failed: 'charityFailed',
    unsettled: 'charityFailed',
  });
}
