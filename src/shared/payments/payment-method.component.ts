import { ChangeDetectionStrategy, Component, computed, input, viewChild } from '@angular/core';

import { Amount } from '#api/records/common/amount';

import { PayingAccount, type PaymentSource } from '../accounts/paying-account';
import { PayingAccountComponent } from '../accounts/paying-account.component';
import { QuestionComponent } from '../results/question.component';

const usual = {
  label: 'components.payingAccount.label',
  refusalTitle: 'components.payments.cannotPay.title',
  refusalText: 'components.payments.cannotPay.text',
  refusalClose: 'common.buttons.close',
  /** A tap in the sheet chooses without Done, and is refused when the balance is too low. */
  checksOnTap: false,
  /** The message for a balance that is too low opens with the page. */
  warnsAtOnce: false,
};

/** The text keys and habits in which a journey's payment method differs from the usual one. */
export type PaymentMethodOptions = Partial<typeof usual>;

/** The account or card that pays a bill or a fee, and the message for one that can't. */
@Component({
  selector: 'app-payment-method, app-account-selection',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PayingAccountComponent, QuestionComponent],
  template: `
    <app-paying-account
      #chooser
      fieldTest="method-panel"
      [placeholder]="'private.common.choose_payment_method'"
      [label]="settings().label"
      [checksOnTap]="settings().checksOnTap"
      [model]="payer()"
      [amount]="amount()"
      [optionTest]="optionTest"
      (refused)="refusal.open()"
    />
    <app-question
      #refusal
      actionButtonText="components.payments.cannotPay.change"
      [title]="settings().refusalTitle"
      [subtitle]="settings().refusalText"
      [rejectButtonText]="settings().refusalClose"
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
  readonly options = input<PaymentMethodOptions>();

  protected readonly settings = computed(() => ({ ...usual, ...this.options() }));
  protected readonly optionTest = ({ number }: PaymentSource) => `method-${number}`;

  /** For a page whose methods have just arrived. */
  warn(): void {
    if (this.settings().warnsAtOnce && this.payer().source()) this.check();
  }

  /** Whether the payment can be made; if not, the customer is told. */
  check(): boolean {
    const canPay = this.payer().covers(this.amount());
    if (!canPay) this.refusal().open();
    return canPay;
  }
}
