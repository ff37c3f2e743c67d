import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  type OnInit,
  output,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';

import { PayingAccount } from '../accounts/paying-account';
import { PageComponent } from '../page/page.component';
import { pageLoad } from '../page/page-load';
import { AcceptTermsComponent } from '../reference/accept-terms.component';
import type { TermsSheet } from '../reference/terms-sheet';
import { MoneyPipe } from '../wording/wording.pipes';
import { PaymentMethodComponent, type PaymentMethodOptions } from './payment-method.component';
import { PaymentMethods } from './payment-methods';
import { TermsAcceptanceFormModel } from './terms-acceptance-form.model';
import { TotalComponent } from './total.component';

/** The last page before the code: the facts placed inside, the terms and, given a `payer`, the total and what pays it. */
@Component({
  selector: 'app-review-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    MoneyPipe,
    TranslatePipe,
    AcceptTermsComponent,
    LabelPipe,
    PageComponent,
    PaymentMethodComponent,
    TotalComponent,
  ],
  template: `
    <app-page
      canCancel
      nextId="confirm"
      [heading]="heading()"
      [lead]="lead()"
      [nextText]="buttonText() | translate: { amount: total() | money }"
      [load]="methods"
      [form]="form"
      (next)="goOn()"
    >
      @if (payer(); as payer) {
        <app-total [label]="totalLabel()" [amount]="total()" />
        <app-payment-method [payer]="payer" [amount]="toCover() ?? total()" [options]="methodOptions()" />
      }
      <ng-content />
      <app-accept-terms
        aboveAction
        data-test="terms"
        [model]="form.termsAndConditions"
        [text]="termsText() | label"
        [linkText]="termsLink() | label"
        [sheet]="termsSheet()"
      />
    </app-page>
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class ReviewPageComponent implements OnInit {
  private readonly paymentMethods = inject(PaymentMethods);
  private readonly method = viewChild(PaymentMethodComponent);

  readonly heading = input.required<string>();
  readonly lead = input<string>();
  /** A key, whose text may name the total as `amount`. By default the button says how much it pays, if it pays. */
  readonly nextText = input<string>();
  readonly termsText = input('common.terms.accept_terms_and_conditions');
  readonly termsLink = input('common.terms.learn_more');
  readonly termsSheet = input<TermsSheet>();
  readonly payer = input<PayingAccount>();
  readonly total = input<Amount>();
  readonly totalLabel = input('components.payments.total');
  /** What the balance must cover, where that is not the total. */
  readonly toCover = input<Amount>();
  /** Offers the accounts that the customer has hidden, too. */
  readonly withHiddenAccounts = input(false, { transform: booleanAttribute });
  readonly methodOptions = input<PaymentMethodOptions>();

  /** The terms are accepted and the balance is enough. */
  readonly confirm = output();

  protected readonly buttonText = computed(
    () => this.nextText() ?? (this.total() ? 'components.payments.pay' : 'common.buttons.confirm'),
  );
  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly methods = pageLoad(
    () => this.paymentMethods.load(this.payer()!, this.withHiddenAccounts()).pipe(tap(() => this.method()?.warn())),
    {
      isLazy: true,
    },
  );

  ngOnInit(): void {
    if (this.payer()) this.methods.retry();
  }

  protected goOn(): void {
    if (!this.payer() || this.method()?.check()) this.confirm.emit();
  }
}
