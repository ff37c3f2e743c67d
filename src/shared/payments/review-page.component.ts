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
import { type DetailRow, DetailRowsComponent, sumOfRow } from '../rows/detail-rows.component';
import { MoneyPipe } from '../wording/wording.pipes';
import { PaymentMethodComponent, type PaymentMethodOptions } from './payment-method.component';
import { PaymentMethods } from './payment-methods';
import { ReviewFactsComponent } from './review-facts.component';
import { TermsAcceptanceFormModel } from './terms-acceptance-form.model';

/**
 * The last page before the code, with its terms. Given a `payer`, it begins with the total and what pays it. A single
 * line is what the page is about, so its payee stands above the total; several lines have a card each.
 */
@Component({
  selector: 'app-review-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    MoneyPipe,
    TranslatePipe,
    AcceptTermsComponent,
    DetailRowsComponent,
    LabelPipe,
    PageComponent,
    PaymentMethodComponent,
    ReviewFactsComponent,
  ],
  template: `
    <app-page
      canCancel
      nextId="confirm"
      [isBinding]="!!payer()"
      [heading]="heading()"
      [lead]="lead()"
      [nextText]="buttonText() | translate: { amount: total() | money }"
      [load]="methods"
      [form]="form"
      (next)="goOn()"
    >
      @if (payer(); as payer) {
        <app-review-facts [rows]="facts()">
          <app-payment-method [payer]="payer" [amount]="toCover() ?? total()" [options]="methodOptions()" />
        </app-review-facts>
        @if (lines().length > 1) {
          @for (line of lines(); track $index) {
            <app-detail-rows [rows]="line" />
          }
        }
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
  /** The facts of each bill, number or invoice that is paid. */
  readonly lines = input<readonly (readonly DetailRow[])[]>([]);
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
  protected readonly facts = computed((): DetailRow[] => {
    const total = { label: this.totalLabel(), value: this.total(), isTotal: true };
    const [line = [], ...others] = this.lines();
    const saysMore = (row: DetailRow) => sumOfRow(row)?.display !== total.value?.display;
    return others.length ? [total] : [...line.filter(saysMore), total];
  });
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
