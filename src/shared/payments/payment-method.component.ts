import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';

import { Amount } from '#api/records/common/amount';

import { PayingAccount, type PaymentSource } from '../accounts/paying-account';
import { PayingAccountComponent } from '../accounts/paying-account.component';
import { QuestionComponent } from '../results/question.component';

/** The account or card that pays a bill or a fee, and the message for one that can't. */
@Component({
  selector: 'app-payment-method',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PayingAccountComponent, QuestionComponent],
  template: `
    <app-paying-account
      #chooser
      fieldTest="method-panel"
      [placeholder]="'private.common.choose_payment_method'"
      [model]="payer()"
      [amount]="amount()"
      [optionTest]="optionTest"
    />
    <app-question
      #refusal
      [rejectButtonText]="refusalClose()"
      actionButtonText="components.payments.cannotPay.change"
      [title]="refusalTitle() ?? 'components.payments.cannotPay.title'"
      [subtitle]="refusalText() ?? 'components.payments.cannotPay.text'"
      [hasStyleError]="false"
      (action)="chooser.open()"
    />
  `,
})
export class PaymentMethodComponent {
  private readonly refusal = viewChild.required(QuestionComponent);

  readonly payer = input.required<PayingAccount>();
  /** What the balance must cover. */
  readonly amount = input.required<Amount | undefined>();
  readonly refusalTitle = input<string>();
  readonly refusalText = input<string>();
  readonly refusalClose = input('common.buttons.close');

  protected readonly optionTest = ({ number }: PaymentSource) => `method-${number}`;

  /** Whether the payment can be made; if not, the customer is told. */
  check(): boolean {
    const canPay = this.payer().covers(this.amount());
    if (!canPay) this.refusal().open();
    return canPay;
  }
}
