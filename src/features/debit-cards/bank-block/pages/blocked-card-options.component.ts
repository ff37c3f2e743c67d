/*
 * Lets the customer lift the block, stop the card or leave it blocked. The entry that the facade
 * loads from the risk service supplies the transactions and settles whether unblocking is on
 * offer. A choice arrives in `choose`, which runs the request, hands the card to the stop service
 * or sends the close event; the flow then decides what follows.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { eventSender } from '#shared/page/event-sender';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { cardServiceAction } from '../../card-services.facade';
import { privateBankTriggeredBlock, stopReissueCardManagement } from '../../debit-cards.flow-names';
import { BlockedCardsFacade } from '../blocked-cards.facade';

/**
 * The ids are what `choose` goes by, and the filter below looks for `unblock` as well. An id
 * without a branch of its own in `choose` falls through to the last one and sends the close event.
 */
const options: readonly MenuRow[] = [
  {
    id: 'unblock',
    icon: 'lock-open',
    text: 'private.bankTriggeredBlock.options.unblock.title',
    description: 'private.bankTriggeredBlock.options.unblock.subtitle',
  },
  {
    id: 'stop',
    icon: 'block',
    text: 'private.bankTriggeredBlock.options.stopCard.title',
    description: 'private.bankTriggeredBlock.options.stopCard.subtitle',
    isDestructive: true,
  },
  {
    id: 'close',
    icon: 'lock',
    text: 'private.bankTriggeredBlock.options.close.title',
    description: 'private.bankTriggeredBlock.options.close.subtitle',
  },
];

/** What made the bank wary, and what the customer can do. Stopping the card never waits for the risk service. */
@Component({
  selector: 'app-blocked-card-options',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardSummaryComponent,
    DetailRowsComponent,
    LoadingComponent,
    MenuListComponent,
    PageComponent,
    TranslatePipe,
  ],
  template: `
    <app-page heading="private.bankTriggeredBlock.title" lead="private.bankTriggeredBlock.subtitle">
      <app-card-summary [card]="card" />
      <app-loading [load]="blocked">
        @if (blocked.value()) {
          <app-detail-rows [rows]="transactions()" />
        } @else {
          <p>{{ 'private.bankTriggeredBlock.cannotUnblock' | translate }}</p>
        }
      </app-loading>
      <app-menu-list testPrefix="block-" [options]="options()" (chosen)="choose($event)" />
    </app-page>
  `,
})
export class BlockedCardOptionsComponent {
  private readonly facade = inject(BlockedCardsFacade);
  private readonly send = eventSender(privateBankTriggeredBlock);
  private readonly service = cardServiceAction();
  private readonly wording = inject(Wording);

  protected readonly card = this.facade.selectedCard;
  protected readonly blocked = pageLoad(() => this.facade.loadBlockedCard());
  /**
   * The bare `options` in here is the constant above, not this field. As long as no entry with a
   * `cardId` has been loaded, two of the three rows remain: stop and close.
   */
  protected readonly options = computed(() =>
    options.filter(({ id }) => id !== 'unblock' || this.blocked.value()?.cardId),
  );
  /**
   * Pending transactions come first, then completed ones, with each list in the order it was
   * received. A list that is left out counts as empty: 2 pending and none completed make 2 rows.
   */
  protected readonly transactions = computed((): DetailRow[] => {
    const { pendingTransactions = [], completedTransactions = [] } = this.blocked.value() ?? {};
    return [...pendingTransactions, ...completedTransactions].map(({ amount, date, description = '' }) => ({
      label: description,
      value: amount,
      note: this.wording.date(date),
    }));
  });
  /**
   * The id is read when the action runs, after the load has brought it. The fallback only
   * satisfies the type, since the row that leads here isn't offered without a `cardId`.
   */
  private readonly unblock = pageAction(() => this.facade.unblockCard(this.blocked.value()?.cardId ?? ''), {
    flow: privateBankTriggeredBlock,
    next: 'unblockSuccess',
  });

  /**
   * Stopping goes through the shared service action, which hands over the card before it sends the
   * event with the flow's name. That order matters, because the flow that opens next needs its
   * card.
   */
  protected choose(id: string): void {
    if (id === 'unblock') this.unblock.run();
    else if (id === 'stop') this.service.run(stopReissueCardManagement.flowName, this.card);
    else this.send(privateBankTriggeredBlock.events.close);
  }
}
