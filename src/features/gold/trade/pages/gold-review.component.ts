/*
 * Shows the quote that the weight screen obtained and lets the customer accept it or ask for a new
 * one. The signal holding the quote feeds the rows, the total and the body of the confirmation, so
 * what is shown is what is sent. Going on needs a total that can be displayed and a running timer;
 * once a confirmation has failed as unsettled, the timer no longer counts. A successful
 * confirmation sends the event of the trade side that the wrapping page provides.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { OwnTransfer } from '#api/records/transfers/transfer';
import { isUnsettled } from '#core/records/transaction-failure';
import { QuoteTimer } from '#shared/money/quote-timer';
import { QuoteValidityComponent } from '#shared/money/quote-validity.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { sellGold } from '../../gold.flow-names';
import { injectTradeRows } from '../trade-rows';
import { TRADE_SIDE } from '../trade-sides';

/** The bank's price, for as long as it holds. */
@Component({
  selector: 'app-gold-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    MissingContentComponent,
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
      nextId="confirm"
      [heading]="side.texts.reviewTitle"
      [lead]="side.texts.reviewSubtitle"
      [nextText]="
        total()?.display ? (side.texts.confirm | translate: { amount: total() | money }) : 'common.buttons.confirm'
      "
      [canGoOn]="!!total()?.display && (isUnsettled() || !timer.isOver())"
      (next)="confirm.run()"
    >
      <app-review-facts [rows]="rows()" />
      @if (!total()?.display) {
        <app-missing-content
          hasFailed
          heading="private.sellGold.sellGoldAmount.noRate"
          actionText="common.retry"
          (action)="refresh.run()"
        />
      } @else if (!isUnsettled()) {
        <app-quote-validity [timer]="timer" (refresh)="refresh.run()" />
      }
    </app-page>
  `,
  styles: ':host { display: contents; }',
})
export class GoldReviewComponent {
  /**
   * Must stay above the facade: fields are initialised in order, and the next line reads the
   * facade class from it.
   */
  protected readonly side = inject(TRADE_SIDE);
  private readonly facade = inject(this.side.facade);
  private readonly rowsOf = injectTradeRows();
  private readonly quote = signal(new OwnTransfer());

  protected readonly timer = new QuoteTimer();
  protected readonly total = computed(() => this.side.totalOf(this.quote()));
  protected readonly rows = computed(() => this.rowsOf(this.quote()));
  /**
   * Asks for a price for the same weight as the quote on screen. The old quote stays until the new
   * one arrives, then show() replaces it.
   */
  protected readonly refresh = pageAction(() => this.facade.postOwnTransfers(this.quote().amount?.value), {
    next: (quote) => this.show(quote),
  });
  protected readonly confirm = pageAction(() => this.facade.patchOwnTransfers(this.quote()), {
    flow: sellGold,
    next: this.side.events.confirmed,
  });
  /** Confirm then asks what became of this trade, however old its price is. */
  protected readonly isUnsettled = computed(() => isUnsettled(this.confirm.failure()));

  /**
   * The weight screen's quote is expected in the facade. Without one, an empty transfer stands in,
   * whose missing total leads to the retry content instead of the confirm button.
   */
  constructor() {
    this.show(this.facade.ownTransfer.value ?? new OwnTransfer());
  }

  /**
   * Changes quote and timer together. With only one of them changed, the countdown would belong to
   * another price.
   */
  private show(quote: OwnTransfer): void {
    this.quote.set(quote);
    this.timer.start(this.facade.priceSeconds(quote), this.facade.quotedAt(quote));
  }
}
