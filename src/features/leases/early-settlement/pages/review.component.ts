/*
 * Shows the settlement for a last look and submits it once the terms are accepted. Car, account
 * and fees come from the draft as the earlier steps left them. The submit action has two outcomes
 * that leave the page: the success step, or the rejections step with the bank's own message. For a
 * customer who pays from an account the button names the sum; for a Sadad payer, who pays later,
 * it only speaks of a request.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { errorBody } from '#core/http/response';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { EARLY_SETTLEMENT_FLOWS } from '../../leases.flow-names';
import { EarlySettlementFacade } from '../early-settlement.facade';
import { rejectedFor } from '../rejection';
import { settlementRows } from '../settlement-rows';

/** The whole settlement once more. Confirm pays it or, for a Sadad payer, asks for the quote. */
@Component({
  selector: 'app-early-settlement-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.earlySettlement.steps.review.title"
      lead="private.earlySettlement.steps.review.subtitle"
      nextId="confirm"
      [nextText]="
        total
          ? ('components.payments.pay' | translate: { amount: total | money })
          : 'private.earlySettlement.steps.review.request'
      "
      [canGoOn]="!!acceptConditions.value"
      (next)="submit.run()"
    >
      <app-review-facts [rows]="rows" />
      <app-accept-terms aboveAction data-test="terms-box" [model]="acceptConditions" />
    </app-page>
  `,
})
export class EarlySettlementReviewViewComponent {
  private readonly facade = inject(EarlySettlementFacade);

  private readonly draft = this.facade.draft;

  /** What leaves the account now; a Sadad payer only asks for a quote. */
  protected readonly total = this.draft.isORLACustomer ? this.draft.total : undefined;
  /**
   * Built once, when the page opens, from the figures the customer has already seen; nothing has
   * been filed yet. Since it isn't computed, the payer's account has to be chosen before this page
   * is created.
   */
  protected readonly rows = settlementRows(this.draft, this.draft.preLoadResponse);
  /**
   * Belongs to this component and not to the draft, so opening the review anew starts with a new
   * field and the terms must be accepted again. The page's `canGoOn` depends on it.
   */
  protected readonly acceptConditions = new QuiCheckboxFieldModel();
  /**
   * Started by the page's Next through `submit.run()`. If the refusal's body has no message,
   * undefined reaches `rejectedFor`, whose default turns it into an empty string.
   */
  protected readonly submit = pageAction(() => this.facade.doEarlySettlementSubmit(), {
    flow: EARLY_SETTLEMENT_FLOWS,
    next: 'success',
    // A line that broke is no refusal: the review stays, with all that was uploaded.
    refused: (failure) => rejectedFor('RegistrationUnsuccessful', errorBody(failure).message),
  });
}
