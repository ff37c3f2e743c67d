/*
 * Shows the selected card with its present limit and offers a lower or a higher one. The chosen
 * row's id is sent as the event, and the flow's limitProcess goes forward to the step of that
 * name. The page loads nothing itself: the limit is the one the card was selected with.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { AmountComponent } from '#shared/money/amount.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { privateCreditCardLimit } from '../../credit-cards.flow-names';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CreditCardLimitFacade } from '../credit-card-limit.facade';

const { steps } = privateCreditCardLimit;

/** The limit as it is, and the two ways to change it. */
@Component({
  selector: 'app-credit-card-limit-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, CreditCardSummaryComponent, MenuListComponent, PageComponent, TranslatePipe],
  template: `
    <app-page heading="private.creditCardLimit.limit.title">
      <app-credit-card-summary [card]="card" />
      <div class="figure">
        <p>{{ 'private.creditCardLimit.currentLimit' | translate }}</p>
        <app-amount class="app-page__figure" [amount]="card.cardLimit" />
      </div>
      <app-menu-list testPrefix="limit-" [options]="options" (chosen)="send($event)" />
    </app-page>
  `,
  styleUrl: './limit.scss',
})
export class CreditCardLimitViewComponent {
  protected readonly send = eventSender(privateCreditCardLimit);
  /**
   * Read once, as the page is created. This is why the flow does not come back here after a change
   * whose answer was lost: the figure could be an old one.
   */
  protected readonly card = inject(CreditCardLimitFacade).selectedCard;
  /**
   * The ids have to be step names. The flow compares the event with its reduce and increase steps,
   * and a row with any other id would lead nowhere.
   */
  protected readonly options = [
    {
      id: steps.increase,
      icon: 'trend-up',
      text: 'private.creditCardLimit.increase.title',
      description: 'private.creditCardLimit.limit.increase',
    },
    {
      id: steps.reduce,
      icon: 'trend-down',
      text: 'private.creditCardLimit.reduce.title',
      description: 'private.creditCardLimit.limit.reduce',
    },
  ] satisfies MenuRow[];
}
