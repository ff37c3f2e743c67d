/*
 * Shows the payment for a last look and sends it when the button is pressed. The amount and rows
 * are read from the draft once, at creation, whereas the payment reads the draft again when it
 * runs, so the draft must not change in between.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { LeasePayFacade } from '../lease-pay.facade';
import { paymentRows } from '../payment-rows';

/** The payment once more, and the button that pays. */
@Component({
  selector: 'app-auto-lease-pay-payment-method-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.autoLeasePay.review_details_title"
      lead="private.autoLeasePay.review_details_subtitle"
      nextId="confirm"
      [nextText]="'components.payments.pay' | translate: { amount: amount | money }"
      (next)="pay.run()"
    >
      <app-review-facts [rows]="rows" />
    </app-page>
  `,
})
export class AutoLeasePayReviewViewComponent {
  private readonly facade = inject(LeasePayFacade);

  /**
   * A missing entry shows as 0 on the button.
   */
  protected readonly amount = amountOf(this.facade.draft.entries.amountToPay ?? 0);
  protected readonly rows = paymentRows(this.facade.draft);
  /**
   * After a payment that went through, Next takes the flow to its success step.
   */
  protected readonly pay = pageAction(() => this.facade.doPayment(), { next: FlowEvents.Next });
}
