/*
 * Lowers the limit of a card on a single page, with the range, the slider and the change all
 * coming from limitChoice. When the range leaves no room to move, a line of text takes the
 * slider's place, and a debt that sets the lowest limit is explained with the amount owed.
 */
import { ChangeDetectionStrategy, Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LimitSliderComponent } from '#shared/cards/limit-slider.component';
import { AmountComponent } from '#shared/money/amount.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { privateCreditCardLimit } from '../../credit-cards.flow-names';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { limitChoice } from '../limit-choice';

/**
 * With equal bounds the slider stays at the present limit, so nothing counts as changed and the
 * button remains blocked.
 */
@Component({
  selector: 'app-credit-card-limit-reduce-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, CreditCardSummaryComponent, LimitSliderComponent, MoneyPipe, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      [cancelEvent]="() => send('close')"
      heading="private.creditCardLimit.reduce.title"
      lead="private.creditCardLimit.reduce.subtitle"
      nextText="private.sccCardLimitChange.change_limit_button"
      [load]="limit.range"
      [canGoOn]="limit.isChanged()"
      (next)="limit.change.run()"
    >
      <app-credit-card-summary [card]="limit.card" />
      <div class="figure"><app-amount class="app-page__figure" [amount]="limit.chosen()" /></div>
      @if (limit.slider.min !== limit.slider.max) {
        <app-limit-slider [model]="limit.slider" [showsValue]="false" />
      } @else if (!isHeldByDebt()) {
        <p>{{ 'private.creditCardLimit.reduce.lowest' | translate }}</p>
      }
      @if (isHeldByDebt()) {
        <p>{{ 'private.creditCardLimit.reduce.owed' | translate: { owed: limit.card.balance | money } }}</p>
      }
    </app-page>
  `,
  styleUrl: './limit.scss',
})
export class CreditCardLimitReduceViewComponent {
  protected readonly send = eventSender(privateCreditCardLimit);
  /**
   * The slider ends at the present limit, even where the bank would allow more.
   */
  protected readonly limit = limitChoice({ onlyDown: true });
  /** The lowest limit is the first step of the slider that covers what is owed. */
  protected readonly isHeldByDebt = computed(() => {
    const owed = this.limit.card.balance?.value ?? 0;
    const lowest = this.limit.range.value()?.minimumLimit?.value ?? 0;
    // With steps of 100 and a lowest limit of 5,000, a debt of 4,950 is above 4,900 and so holds
    // the limit up. A debt of 4,900 does not, as the step below would have covered it. The first
    // test matters when the lowest limit is 0: a card that owes nothing would otherwise pass,
    // since 0 is more than -100.
    return owed > 0 && owed > lowest - this.limit.slider.step;
  });
}
