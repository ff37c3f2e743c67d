/*
 * Shows the order for a last look and posts it when the customer agrees. The rows come from the
 * facade's request and draft, and the action names the summary as the step to follow the post.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';

import { privateTundraActivateStandingOrders } from '../../merged-bank.flow-names';
import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';
import { orderRows, reviewLabels } from './order-rows';

/** The order as the bank will get it. */
@Component({
  selector: 'app-tundra-activate-standing-orders-confirm-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, ReviewFactsComponent],
  template: `
    <app-page
      isBinding
      heading="private.tundraActivateStandingOrders.review"
      lead="private.tundraActivateStandingOrders.details"
      nextText="private.tundraActivateStandingOrders.activate_order"
      (next)="activate.run()"
    >
      <app-review-facts [rows]="rows" />
    </app-page>
  `,
})
export class TundraActivateStandingOrdersConfirmViewComponent {
  private readonly facade = inject(TundraStandingOrdersFacade);

  /**
   * Built once, when the page is created, so later changes to the draft would not show. It has to
   * stay a field initialiser or move to the constructor, because `orderRows` injects `Wording` by
   * default.
   */
  protected readonly rows = orderRows(this.facade.request, this.facade.draft, reviewLabels);
  protected readonly activate = pageAction(() => this.facade.postStandingordersSchedule(), {
    flow: privateTundraActivateStandingOrders,
    next: 'summary',
  });
}
