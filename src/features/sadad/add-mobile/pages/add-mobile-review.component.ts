/*
 * Shows the drafted number for confirmation and saves it through the facade. The rows are taken
 * from the draft when the page is created, and confirming runs the save, which on success moves
 * the flow to its last step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { mobileNumber } from '#shared/wording/mobile-number';

import { privateAddMobile } from '../../mobile-recharge.flow-names';
import { AddMobileFacade } from '../add-mobile.facade';

/** The number that will be saved. */
@Component({
  selector: 'app-add-mobile-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, ReviewPageComponent],
  template: `
    <app-review-page
      termsText="private.addMobile.reviewView.termsAndConditions"
      termsLink="private.addMobile.reviewView.learnMore"
      heading="private.addMobile.reviewView.title"
      nextText="private.addMobile.common.buttons.next"
      (confirm)="save.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-review-page>
  `,
})
export class AddMobileReviewComponent {
  private readonly facade = inject(AddMobileFacade);

  /**
   * The operator's text is a translation key, so it goes in as valueKey, while the entered values
   * go in as value and are shown untranslated. The number passes through a wording helper for
   * display only; the draft keeps what was entered.
   */
  protected readonly rows = [
    { label: 'private.addMobile.common.labels.biller', valueKey: this.facade.draft.biller?.text },
    { label: 'private.addMobile.common.labels.mobileNumber', value: mobileNumber(this.facade.draft.mobileNumber) },
    { label: 'private.addMobile.common.labels.fullName', value: this.facade.draft.fullName },
    { label: 'private.addMobile.common.labels.shortName', value: this.facade.draft.shortName },
  ];
  /**
   * The facade's call also moves the list of numbers to the new operator, so that is settled
   * before the success page asks for the created number. The next name has to match the step that
   * reviewProcess expects.
   */
  protected readonly save = pageAction(() => this.facade.postMobilityAdd(), {
    flow: privateAddMobile,
    next: 'addSuccess',
  });
}
