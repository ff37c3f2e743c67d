/*
 * Repeats the subscription for a last check and sends it once the customer confirms. The inner
 * component loads the offering again, shows the facts and holds the terms form, but only emits an
 * event on confirmation; the outer one answers that event by subscribing. Everything hangs on the
 * total: without one the page cannot go on, the button falls back to a plain label, and a retry
 * takes the place of the terms.
 */
import { ChangeDetectionStrategy, Component, computed, inject, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { subscriptionRows } from '../../ipo-rows';
import { IpoSubscribeFacade } from '../../ipo-subscribe.facade';

/** The subscription once more, by the bank's latest answer about the subscribers. */
@Component({
  selector: 'app-ipo-review-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    MissingContentComponent,
    MoneyPipe,
    PageComponent,
    ReviewFactsComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      isBinding
      heading="components.ipoReviewDetails.title"
      [nextText]="
        facade.ipoTotalShare
          ? ('components.ipoReviewDetails.confirmSub' | translate: { amount: facade.ipoTotalShare | money })
          : 'common.buttons.confirm'
      "
      nextId="confirm"
      [load]="inquiry"
      [form]="form"
      [canGoOn]="!!facade.ipoTotalShare"
      (next)="confirmed.emit()"
    >
      <app-review-facts [rows]="rows()" />
      @if (facade.ipoTotalShare) {
        <app-accept-terms aboveAction [model]="form.termsAndConditions" />
      } @else {
        <app-missing-content
          hasFailed
          heading="components.ipoReviewDetails.noSubscribers"
          actionText="common.retry"
          (action)="inquiry.retry()"
        />
      }
    </app-page>
  `,
  styles: ':host { display: contents; }',
})
export class IpoReviewDetailsComponent {
  protected readonly facade = inject(IpoSubscribeFacade);

  /**
   * Keeps the act of subscribing out of this component: whoever embeds it decides what a
   * confirmation does.
   */
  readonly confirmed = output();

  /**
   * Shared by the page, which takes it as its form, and by the terms box, which is bound to its
   * termsAndConditions.
   */
  protected readonly form = new TermsAcceptanceFormModel();
  /**
   * The same object serves the first load and the retry offered when there is no total.
   */
  protected readonly inquiry = pageLoad(() => this.facade.loadDataByIndex());
  /**
   * A computed is lazy, so the facade is first read when the template asks for the rows, not while
   * the component is being built. The payer chosen on the payment page comes in here, between the
   * name and the common subscription rows.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'components.ipoReviewDetails.name', value: this.facade.ipoDetails?.name, isPayee: true },
    accountRow('components.ipoReviewDetails.account', this.facade.payer.account()),
    ...subscriptionRows(this.facade),
  ]);
}

/**
 * Wraps the review for the subscription flow and supplies the action behind its confirm button.
 */
@Component({
  selector: 'app-ipo-capital-increase-review-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [IpoReviewDetailsComponent],
  template: '<app-ipo-review-details (confirmed)="confirm.run()" />',
})
export class IpoSubscribeReviewDetailsComponent {
  private readonly facade = inject(IpoSubscribeFacade);

  /**
   * Runs performSubscribe when the review emits confirmed, with the Next event given as what
   * follows.
   */
  protected readonly confirm = pageAction(() => this.facade.performSubscribe(), { next: FlowEvents.Next });
}
