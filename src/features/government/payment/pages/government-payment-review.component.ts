import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { tap } from 'rxjs';

import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { QuestionComponent } from '#shared/results/question.component';
import { toFailedPage } from '#shared/results/to-failed-page';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { privateGovernmentPayment } from '../../government.flow-names';
import { GovernmentReviewComponent, type ReviewTexts } from '../../steps/review.component';
import { GovernmentPaymentFacade } from '../government-payment.facade';

const { steps } = privateGovernmentPayment;

/** For whom, how much and from which account. */
@Component({
  selector: 'app-government-payment-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentReviewComponent, QuestionComponent],
  template: `
    <app-government-review
      [texts]="texts"
      [rows]="rows"
      [account]="facade.account"
      [accounts]="accounts"
      [amount]="due"
      (accountChosen)="checkBalance()"
      (confirm)="confirm()"
    />
    <app-question
      title="private.governmentPayment.paymentMethod.changePaymentMethod"
      subtitle="private.governmentPayment.paymentMethod.changePaymentMethodSubtitle"
      actionButtonText="private.governmentPayment.common.buttons.ok"
      rejectButtonText=""
      [hasStyleError]="false"
    />
  `,
})
export class GovernmentPaymentReviewComponent {
  private readonly tooLittleMoney = viewChild.required(QuestionComponent);
  protected readonly facade = inject(GovernmentPaymentFacade);

  protected readonly texts: ReviewTexts = {
    title: 'private.governmentPayment.review.title',
    subtitle: 'private.governmentPayment.review.subtitle',
    account: 'private.governmentPayment.review.labels.from',
    terms: 'private.governmentPayment.review.labels.terms',
    learnMore: 'private.governmentPayment.common.buttons.learnMore',
    confirm: 'components.payments.pay',
  };
  private readonly beneficiary = this.facade.calculateFeeResponseData?.beneficiaryName;
  protected readonly due = this.facade.calculateFeeResponseData?.dueAmount;
  protected readonly rows: DetailRow[] = [
    {
      id: 'to',
      label: 'private.governmentPayment.review.labels.to',
      value: this.facade.selectedService?.name,
      note: this.facade.selectedService?.billerName,
      isPayee: true,
    },
    {
      id: 'beneficiary',
      label: 'private.governmentPayment.review.labels.beneficiaryName',
      value: this.beneficiary || this.facade.formData?.id,
      note: this.beneficiary && this.facade.formData?.id,
    },
    { id: 'total', label: 'private.governmentPayment.review.labels.total', value: this.due, isTotal: true },
  ];

  protected readonly accounts = pageLoad(() => this.facade.loadAccounts().pipe(tap(() => this.checkBalance())));
  private readonly initiatePayment = pageAction(() => this.facade.createNewGovernmentPayment(), {
    flow: privateGovernmentPayment,
    next: 'success',
    failed: toFailedPage(steps.failed),
  });

  protected confirm(): void {
    if (this.checkBalance()) this.initiatePayment.run();
  }

  /** Without any account the panel says so itself. */
  protected checkBalance(): boolean {
    const { account } = this.facade;
    const isCovered = account.covers(this.due);
    if (!isCovered && account.source()) this.tooLittleMoney().open();
    return isCovered;
  }
}
