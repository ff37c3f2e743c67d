/*
 * Shows the lease payment for a last look and pays on Confirm. The rows come from the draft in the
 * facade, which also makes the payment, so the page holds no data of its own.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { LeasePayFacade } from '../lease-pay.facade';
import { paymentRows } from '../payment-rows';

/** The payment once more, and the button that pays. */
@Component({
  selector: 'app-auto-lease-pay-payment-method-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.autoLeasePay.review_details_title"
      lead="private.autoLeasePay.review_details_subtitle"
      nextText="common.buttons.confirm"
      nextId="confirm"
      (next)="pay.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class AutoLeasePayReviewViewComponent {
  private readonly facade = inject(LeasePayFacade);

  /**
   * Built once, when the page is created: a later change of the draft does not show.
   */
  protected readonly rows = paymentRows(this.facade.draft);
  /**
   * The arrow function puts off the payment until `run` is called. Success raises the flow's Next
   * event and names no step.
   */
  protected readonly pay = pageAction(() => this.facade.doPayment(), { next: FlowEvents.Next });
}
