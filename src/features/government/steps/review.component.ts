/*
 * Lays out the review page shared by payments and refunds: fact rows, account picker, terms and
 * the confirm button. The parent owns the account model and the loading of accounts; this
 * component owns only the terms form. `confirm` is emitted from the page's `next`, and `canGoOn`
 * is true only once the account model has a source. The parent does the sending.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Amount } from '#api/records/common/amount';
import { PayingAccount, type PaymentSource } from '#shared/accounts/paying-account';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import type { PageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

/**
 * Every text is required, so a page that leaves one out does not compile. The values are
 * translation keys, not finished wording.
 */
export type ReviewTexts = Readonly<
  Record<'title' | 'subtitle' | 'account' | 'terms' | 'learnMore' | 'confirm', string>
>;

/** The last page before the code, of a payment or a refund: the facts, the account and the terms. */
@Component({
  selector: 'app-government-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    MoneyPipe,
    PageComponent,
    PayingAccountComponent,
    ReviewFactsComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      isBinding
      nextId="confirm"
      [nextText]="texts().confirm | translate: { amount: amount() | money }"
      [heading]="texts().title"
      [lead]="texts().subtitle"
      [load]="accounts()"
      [form]="reviewForm"
      [canGoOn]="!!account().source()"
      (next)="confirm.emit()"
    >
      <app-review-facts [rows]="rows()">
        <app-paying-account
          fieldTest="method-panel"
          [model]="account()"
          [label]="texts().account"
          [amount]="amount()"
          [optionTest]="optionTest"
          (chosen)="accountChosen.emit()"
        />
      </app-review-facts>
      <app-accept-terms
        aboveAction
        data-test="terms-box"
        [model]="reviewForm.termsAndConditions"
        [text]="texts().terms | translate"
        [linkText]="texts().learnMore | translate"
      />
    </app-page>
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class GovernmentReviewComponent {
  readonly texts = input.required<ReviewTexts>();
  readonly rows = input.required<readonly DetailRow[]>();
  /**
   * A model shared with the parent's facade, not a copy: the account picked here is what the
   * refund facade reads when it builds the claim.
   */
  readonly account = input.required<PayingAccount>();
  readonly accounts = input.required<PageLoad>();
  /** What the account has to pay. */
  readonly amount = input<Amount>();
  /**
   * Lets a parent react to a new account; the refund page does not listen to it.
   */
  readonly accountChosen = output();
  readonly confirm = output();

  /**
   * Created with the component, so acceptance of the terms does not carry over when the page is
   * built anew.
   */
  protected readonly reviewForm = new TermsAcceptanceFormModel();
  /**
   * An arrow function in a field, because the template passes it on as a value. An account
   * numbered 42 gets the test id 'method-42'.
   */
  protected readonly optionTest = ({ number }: PaymentSource) => `method-${number}`;
}
