/*
 * Shows what is being claimed and lets the user pick the receiving account before sending the
 * claim. The shared review component does the display and emits `confirm`, which runs the claim
 * through the facade. The answer then decides between the success and the failed step, and both of
 * those pages read the outcome from the same facade.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { privateGovernmentRefund } from '../../government.flow-names';
import { GovernmentReviewComponent, type ReviewTexts } from '../../steps/review.component';
import { GovernmentRefundFacade, isRejected } from '../government-refund.facade';

const { steps } = privateGovernmentRefund;

/** What is claimed, and which account receives it. */
@Component({
  selector: 'app-government-refund-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentReviewComponent],
  template: `
    <app-government-review
      [texts]="texts"
      [rows]="rows()"
      [account]="facade.account"
      [accounts]="accounts"
      (confirm)="confirmRefund.run()"
    />
  `,
})
export class GovernmentRefundReviewComponent {
  protected readonly facade = inject(GovernmentRefundFacade);

  protected readonly texts: ReviewTexts = {
    title: 'private.governmentRefund.review.title',
    subtitle: 'private.governmentRefund.review.subtitle',
    account: 'private.governmentRefund.review.labels.selectAccount',
    terms: 'private.governmentRefund.review.labels.terms',
    learnMore: 'private.governmentRefund.common.buttons.learnMore',
    confirm: 'private.governmentRefund.review.claim',
  };
  /**
   * The second row is labelled with the form's own description, because what the user entered
   * differs by service: it may be a person's id or a vehicle number. `enteredId` falls back to a
   * dash, so that row is not blank.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { enteredId, formData, selectedService } = this.facade;
    return [
      {
        label: 'private.governmentRefund.review.labels.from',
        value: selectedService?.name,
        note: selectedService?.billerName,
      },
      { id: 'id', label: formData?.description ?? '', value: enteredId },
    ];
  });

  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  protected readonly confirmRefund = pageAction(() => this.facade.initiateRefundTransaction(), {
    flow: privateGovernmentRefund,
    // A rejection comes as a completed request and so passes through here, not through `failed`. A
    // status code of 'REJECTED' gives the failed step; any answer that `isRejected` does not
    // recognise as a rejection gives success.
    next: ({ record }) => ({ name: isRejected(record) ? steps.failed : steps.success }),
    failed: 'failed',
  });
}
