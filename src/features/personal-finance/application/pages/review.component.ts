/*
 * Shows the application in rows for a last look and submits it. The rows come from a request built
 * when the page opens, while the button runs submit, which calls the facade and then names the
 * event that decides where the flow goes.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { ApplicationRowsComponent } from '../../parts/application-rows.component';
import { attributionTokens } from '../../personal-finance.options';
import { pageCounter } from '../inject-application';
import { ApplicationPage } from './application-page';
import { ModalCancelPfComponent } from './modal-cancel.component';

/** The whole application as it will be sent, and the button that sends it. */
@Component({
  selector: 'app-pf-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ApplicationRowsComponent, ModalCancelPfComponent, PageComponent],
  template: `
    <app-page
      isBinding
      heading="private.personalFinance.review.title"
      lead="private.personalFinance.review.subtitle"
      nextId="pf-confirm"
      [barTitle]="counter"
      nextText="private.personalFinance.review.send"
      (next)="submit.run()"
    >
      <app-modal-cancel-pf headerAction />
      <app-application-rows [application]="request" [settlementAmount]="application.pricing?.settlementAmount" />
    </app-page>
  `,
})
export class TopUpReviewComponent extends ApplicationPage {
  protected readonly counter = pageCounter('review');
  /**
   * Built once, on construction, so a later change to the application would not show in the rows.
   * The submission is not handed this object.
   */
  protected readonly request = this.facade.toRequest();

  protected readonly submit = pageAction(() => this.facade.submit(), {
    next: () => {
      if (!this.facade.isTopUp) this.attribution.track(attributionTokens.NEW_PF.reviewConfirmed);
      // The salary choice splits the flow here: true gives Success, false gives Next.
      return { name: this.application.withSalary ? FlowEvents.Success : FlowEvents.Next };
    },
  });
}
