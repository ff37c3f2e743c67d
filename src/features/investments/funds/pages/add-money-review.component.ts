/*
 * Shows the deposit as quoted and sends it when the customer confirms. The quote signal is the
 * shared state: the constructor fills it from the facade, refresh replaces it, and the rows, the
 * amount and confirm all read from it. Where currencies differ, show also starts the timer for
 * each quote it sets, and the page goes on while that timer is not over. An unsettled confirm
 * lifts that limit and hides the validity display, so the customer can run confirm again on the
 * same quote.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { CapitalTransfer } from '#api/records/transfers/capital';
import { FlowEvents } from '#core/flows/flow-events';
import { isUnsettled } from '#core/records/transaction-failure';
import { dealSeconds, QuoteTimer } from '#shared/money/quote-timer';
import { QuoteValidityComponent } from '#shared/money/quote-validity.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { toFailedPage } from '#shared/results/to-failed-page';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { privateOrlacInvestment } from '../../investments.flow-names';
import { rateRow } from '../deposit-figures';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';

/** The deposit as the bank has worked it out. A rate holds for a short time only. */
@Component({
  selector: 'app-add-money-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    MoneyPipe,
    PageComponent,
    QuoteValidityComponent,
    ReviewFactsComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.orlacInvestment.addMoneyReview.title"
      lead="private.orlacInvestment.addMoneyReview.subtitle"
      nextId="confirm"
      [nextText]="
        'private.orlacInvestment.addMoneyReview.buttons.confirmDeposit' | translate: { amount: amount() | money }
      "
      [form]="form"
      [canGoOn]="isUnsettled() || !timer.isOver()"
      (next)="confirm.run()"
    >
      <app-review-facts [rows]="rows()" />
      @if (facade.hasCurrencyConversion && !isUnsettled()) {
        <app-quote-validity [timer]="timer" (refresh)="refresh.run()" />
      }
      <app-accept-terms
        aboveAction
        [model]="form.termsAndConditions"
        [text]="'private.orlacInvestment.addMoneyReview.termsAndConditions' | translate"
        [linkText]="'private.orlacInvestment.commons.actions.learnMore' | translate"
      />
    </app-page>
  `,
})
export class AddMoneyReviewComponent {
  protected readonly facade = inject(OrlacInvestmentFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  protected readonly quote = signal(new CapitalTransfer());
  /**
   * The facade's debit amount steps in only when the quote carries no amount, as with the blank
   * transfer that the constructor may set. The button text, the total row and refresh all use this
   * one value, so they can't disagree.
   */
  protected readonly amount = computed(() => this.quote().amount ?? this.facade.debitAmount);

  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly timer = new QuoteTimer();
  /**
   * Asks for a new quote for the amount that is on the page now. The answer goes through show, so
   * that the rate and its remaining time change together.
   */
  protected readonly refresh = pageAction(() => this.facade.postCapitaltransfers(this.amount()?.value), {
    next: (quote) => this.show(quote),
  });
  /**
   * Sends the quote as it stands when the button is pressed, so after a refresh it is the newest
   * one. Success raises the Confirm event in the flow, and a failure leads to the addMoneyFailed
   * step. The failure also stays readable here, which is what isUnsettled looks at.
   */
  protected readonly confirm = pageAction(() => this.facade.patchCapitaltransfers(this.quote()), {
    flow: privateOrlacInvestment,
    next: FlowEvents.Confirm,
    failed: toFailedPage(privateOrlacInvestment.steps.addMoneyFailed),
  });
  /** Confirm then asks what became of this deposit, however old its rate is. */
  protected readonly isUnsettled = computed(() => isUnsettled(this.confirm.failure()));

  /**
   * Gives three rows without a conversion and five with one. The rows follow the quote signal, so
   * a refresh redraws the converted amount, the rate and the total at once.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { crossCurrencyDeal } = this.quote();
    // The spread comes first and isPayee after it, which marks only this side as the receiver; the
    // debit account's row stays unmarked.
    const to = {
      ...this.accountRow(
        'private.orlacInvestment.addMoneyReview.labels.depositAccount',
        this.facade.cashAccount.account(),
      ),
      isPayee: true,
    };
    // The debit account may have no nickname, and then the translated primary account text serves
    // as its name. The deposit account gets no such text and falls back to its number.
    const from = this.accountRow(
      'private.orlacInvestment.addMoneyReview.labels.debitAccount',
      this.facade.payer.account(),
      this.translate.instant('private.orlacInvestment.addMoneyChooseAccount.primaryAccount'),
    );
    // Both accounts share one currency here, so a single amount is enough and there is no rate to
    // show.
    if (!this.facade.hasCurrencyConversion)
      return [
        to,
        from,
        { label: 'private.orlacInvestment.addMoneyReview.labels.amount', value: this.amount(), isTotal: true },
      ];
    // Each account is followed by the money on its own side: the converted amount under the
    // deposit account, then the rate and the debited total under the debit account. Without a deal
    // in the quote the converted amount is undefined.
    return [
      to,
      {
        id: 'converted',
        label: 'private.orlacInvestment.addMoneyReview.labels.depositAmount',
        value: crossCurrencyDeal?.convertedAmount,
      },
      from,
      rateRow(this.quote(), this.wording),
      { label: 'private.orlacInvestment.addMoneyReview.labels.debitAmount', value: this.amount(), isTotal: true },
    ];
  });

  constructor() {
    // Field initializers run before the constructor body, so quote and timer exist by now. Without
    // a transfer in the facade a blank one is shown, and amount then comes from the facade.
    this.show(this.facade.capitalTransfer ?? new CapitalTransfer());
  }

  /**
   * The one way in for a quote, used at the start and after each refresh. Setting the signal
   * elsewhere would leave the timer counting for the previous rate. Without a conversion the timer
   * is never started, so the page's canGoOn then rests on how an unstarted timer answers isOver.
   */
  private show(quote: CapitalTransfer): void {
    this.quote.set(quote);
    if (this.facade.hasCurrencyConversion) this.timer.start(dealSeconds(quote), this.facade.quotedAt(quote));
  }

  /**
   * With the nickname Savings the value is Savings and the number moves to the note. With neither
   * nickname nor fallback the number itself is the value, and the note is empty, so the number
   * never stands twice. A conversion adds a bullet and the currency's unit to the value.
   */
  private accountRow(label: string, account: Account | undefined, fallbackName = ''): DetailRow {
    const currency = this.facade.hasCurrencyConversion ? ` • ${this.wording.unit(account?.balance?.currency)}` : '';
    const number = accountNumber(account?.number);
    // An empty nickname counts as none, which is why this is not a check for null alone.
    const name = account?.nickName || fallbackName;
    return { label, value: `${name || number}${currency}`.trim(), note: name && number };
  }
}
