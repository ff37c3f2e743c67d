/*
 * Shows either the sum the bank would lend, with two declarations to accept, or a refusal with a
 * way to customer care. The pricing starts from the application and sits in a signal, so a new
 * calculation changes heading, text and buttons in place. "Next" is offered only to an eligible
 * customer and opens up once the declarations are accepted.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { type Declaration, DeclarationsComponent } from '#shared/forms/declarations.component';
import { AmountComponent } from '#shared/money/amount.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { CustomerCareButtonComponent } from '../../parts/customer-care-button.component';
import { TOP_UP_FLOWS } from '../../personal-finance.flow-names';
import { attributionTokens } from '../../personal-finance.options';
import { TopUpFacade } from '../../top-up/top-up.facade';
import { ApplicationPage } from './application-page';

/** What the bank would lend on the last pricing, and the two declarations that lead on. */
@Component({
  selector: 'app-eligible-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    CustomerCareButtonComponent,
    DeclarationsComponent,
    MoneyPipe,
    PageComponent,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      [heading]="
        (isEligible() ? eligibleTitle() : refusalText) | translate: { amount: pricing()?.eligibleAmount | money }
      "
      [lead]="isEligible() ? undefined : 'private.personalFinance.new_not_eligible.subtitle'"
      [barTitle]="words.header"
      [nextText]="isEligible() ? words.confirm : undefined"
      [canGoOn]="!!boxes()?.areAccepted()"
      (next)="confirm()"
    >
      @if (mayApply) {
        <qui-text headerAction type="link" data-test="recalculate" (click)="recalculate()">{{
          words.recalculate | translate
        }}</qui-text>
      }
      @if (isEligible()) {
        @if (pricing()?.eligibleAmount; as sum) {
          <p class="app-page__figure"><app-amount [amount]="sum" /></p>
        }
        <p>{{ words.eligibleLead | translate }}</p>
      }
      @if (isEligible()) {
        <app-declarations
          aboveAction
          [declarations]="declarations"
          [linkText]="words.learnMore"
          [ticksOnLearnMore]="facade.isTopUp"
        />
      } @else {
        <app-customer-care-button action [text]="words.customerCare" />
      }
    </app-page>
  `,
})
export class EligibleViewComponent extends ApplicationPage {
  /**
   * Injected for a new finance as well, but read only behind a check for a top-up.
   */
  private readonly topUp = inject(TopUpFacade);
  private isConfirmed = false;

  /**
   * Undefined while the refusal is shown, as the declarations are then not rendered; the template
   * turns that into "cannot go on".
   */
  protected readonly boxes = viewChild(DeclarationsComponent);
  /**
   * A copy of the reference taken at construction. Later pricings reach the view only through set.
   */
  protected readonly pricing = signal(this.application.pricing);
  /** A new finance with a certificate is not offered again. */
  protected readonly mayApply = this.facade.isTopUp || !this.application.withSalary;
  /**
   * A positive pricing is not enough. A top-up priced as eligible is still refused when its
   * expenses are high, and a new finance with a certificate is refused whatever the pricing says.
   * A missing pricing counts as not eligible.
   */
  protected readonly isEligible = computed(
    () => this.mayApply && !!this.pricing()?.eligible && !(this.facade.isTopUp && this.topUp.isExpensesHigh),
  );
  /** The heading names the sum, if the bank does. */
  protected readonly eligibleTitle = computed(() =>
    this.pricing()?.eligibleAmount ? this.words.eligibleTitle : 'private.monthlyExpenses.eligibility',
  );
  protected readonly refusalText = this.facade.isTopUp
    ? 'private.personalFinance.top_up.not_eligible.title'
    : 'private.personalFinance.new_not_eligible.title';
  protected readonly declarations: Declaration[] = [
    {
      testId: 'declare-1',
      text: this.words.declareAll,
      title: this.words.declareAll,
      explanation: this.words.declareAllText,
    },
    {
      testId: 'declare-2',
      text: this.words.declareLifestyle,
      title: this.words.declareLifestyleTitle,
      explanation: this.words.declareLifestyleText,
    },
  ];

  /**
   * Used for a new finance only. The fresh pricing may turn an offer into a refusal or the
   * reverse, and the customer stays on this page.
   */
  private readonly calculation = pageAction(() => this.facade.doPostLoansCalculate(), {
    next: (pricing) => this.pricing.set(pricing),
  });

  constructor() {
    super();
    if (this.facade.isTopUp) this.attribution.track(attributionTokens.PF_TOPUP.eligibleShown);
  }

  /** A top-up is priced on the page before this one. */
  protected recalculate(): void {
    if (this.facade.isTopUp) this.send(TOP_UP_FLOWS.steps.aboutYou);
    else this.calculation.run();
  }

  /**
   * The flag is set before the event is sent and never reset, so one instance of the page sends
   * the declaration once. The tracking comes after the check and is likewise not repeated.
   */
  protected confirm(): void {
    if (this.isConfirmed) return; // a second "next" would pass for the consent to the credit check
    if (this.facade.isTopUp) this.attribution.track(this.tokens.expensesConfirmed);
    this.isConfirmed = true;
    this.send(this.events.declared);
  }
}
