/*
 * Shows the drafted bill for confirmation and saves it when the customer confirms. The rows come
 * from the facade's draft, and the confirm event of the review page runs the save, after which the
 * flow is told to go on to the success step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { nameOfBiller } from '../../billers/biller-name';
import { privateAddSadadBiller } from '../../sadad.flow-names';
import { AddSadadBillerFacade } from '../add-biller.facade';

/** The bill that will be saved. */
@Component({
  selector: 'app-add-sadad-biller-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, ReviewPageComponent],
  template: `
    <app-review-page
      termsText="private.addSadadBiller.reviewView.termsAndConditions"
      termsLink="private.addSadadBiller.reviewView.learnMore"
      heading="private.addSadadBiller.reviewView.title"
      nextText="private.addSadadBiller.reviewView.save"
      (confirm)="save.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-review-page>
  `,
})
export class AddSadadBillerReviewComponent {
  /**
   * Has to stay above the rows, whose initialiser reads it: class fields are set from top to
   * bottom.
   */
  private readonly facade = inject(AddSadadBillerFacade);

  /**
   * Built once, when the page is created, so a later change to the draft would not show. Coming
   * back from the form creates the rows afresh only because the page itself is created again.
   */
  protected readonly rows = [
    { label: 'private.addSadadBiller.common.labels.biller', value: nameOfBiller(this.facade.draft.biller) },
    { label: 'private.addSadadBiller.common.labels.subscriberNo', value: this.facade.draft.subscriberNo },
    { label: 'private.addSadadBiller.common.labels.shortName', value: this.facade.draft.shortName },
  ];
  /**
   * The next name has to equal the step that reviewProcess of the flow compares with, or the flow
   * would stay on this page after saving.
   */
  protected readonly save = pageAction(() => this.facade.createBillManagement(), {
    flow: privateAddSadadBiller,
    next: 'addSuccess',
  });
}
