/*
 * Shows the settlement for a last look and submits it once the terms are accepted. The rows and
 * the step before come from the facade's draft, and Confirm runs `submit`, which leads to success
 * or deals with the failure.
 */
import { ChangeDetectionStrategy, Component, ErrorHandler, inject } from '@angular/core';

import { isRefusal } from '#core/http/response';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { EARLY_SETTLEMENT_FLOWS } from '../../auto-lease.flow-names';
import { EarlySettlementFacade } from '../early-settlement.facade';
import { rejectedFor } from '../rejection';
import { reviewRows } from '../settlement-rows';

const { steps } = EARLY_SETTLEMENT_FLOWS;

/** The whole settlement once more. Confirm pays it or, for a Sadad payer, asks for the quote. */
@Component({
  selector: 'app-early-settlement-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.earlySettlement.steps.review.title"
      lead="private.earlySettlement.steps.review.subtitle"
      nextText="common.buttons.confirm"
      nextId="confirm"
      [backEvent]="stepBefore"
      [canGoOn]="!!acceptConditions.value"
      (next)="submit.run()"
    >
      <app-detail-rows [rows]="rows" />
      <app-accept-terms aboveAction data-test="terms-box" [model]="acceptConditions" />
    </app-page>
  `,
})
export class EarlySettlementReviewViewComponent {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(EarlySettlementFacade);

  /**
   * Read once, when the page is created, as are the rows below. Both need `facade`, so it has to
   * be declared above them. A customer who pays from an account comes from delivery, a Sadad payer
   * from payment.
   */
  protected readonly stepBefore = this.facade.draft.isORLACustomer ? steps.delivery : steps.payment;
  protected readonly rows = reviewRows(this.facade.draft);
  /**
   * The template binds `canGoOn` to this value, so the terms have to be ticked first.
   */
  protected readonly acceptConditions = new QuiCheckboxFieldModel();
  protected readonly submit = pageAction(() => this.facade.doEarlySettlementSubmit(), {
    next: steps.success,
    failed: (failure) => {
      // Reported before the choice below, so that a refusal and a broken line both reach the error
      // handler.
      this.errorHandler.handleError(failure);
      // A line that broke is no refusal: the review stays, with all that was uploaded.
      return isRefusal(failure) ? rejectedFor('RegistrationUnsuccessful') : undefined;
    },
  });
}
