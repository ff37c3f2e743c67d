import { ChangeDetectionStrategy, Component, computed, inject, type Signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { accountName } from '#shared/accounts/account-row';
import { type AnyCard, isDebit, kindTextOf } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { type CardStatus, isBankTriggeredBlockedCard, statusOfCard } from '#shared/cards/card-status';
import { CardStatusComponent } from '#shared/cards/card-status.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { AmountComponent } from '#shared/money/amount.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { CardsFacade } from '../../cards.facade';
import { privateActivateDebitCard } from '../../debit-cards.flow-names';
import type { CardAction } from '../card-actions';
import { DebitCardFacade, isShownAccount } from '../debit-card.facade';
import { hubActions } from '../hub-actions';
import { PrepaidTransactionsComponent } from './prepaid-transactions.component';

const { steps } = privateActivateDebitCard;

const notes: Partial<Record<CardStatus, string>> = {
  inactive: 'private.debitCard.details.inactive',
  frozen: 'private.debitCard.details.frozen',
  bankBlocked: 'private.debitCard.details.bankBlocked',
  closed: 'private.debitCard.details.closed',
};

/** One card as it is now, and all that can be done with it. */
@Component({
  selector: 'app-debit-card-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    CardFaceComponent,
    CardStatusComponent,
    MenuListComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    PageComponent,
    PrepaidTransactionsComponent,
    QuiButtonModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './debit-card-details.component.html',
  styles: `
    .state {
      display: grid;
      justify-items: center;
      gap: var(--space-2);
      text-align: center;
    }
    p {
      color: var(--ink-600);
    }
    .buttons {
      display: flex;
      flex-wrap: wrap;
      justify-content: center;
      gap: var(--space-2);
      margin-block-start: var(--space-2);
    }
  `,
})
export class DebitCardDetailsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly debitCardFacade = inject(DebitCardFacade);
  private readonly facade = inject(CardsFacade);

  protected readonly notes = notes;
  // These two only add to the page, which works without them.
  protected readonly details = pageLoad(() => this.facade.loadCardDetails(), { isLazy: true });
  private readonly linkedAccounts = pageLoad(() => this.debitCardFacade.loadLinkedAccounts(), { isLazy: true });
  protected readonly selected = pageLoad(() =>
    this.facade
      .loadSelectedCard()
      .pipe(tap((card) => card && (card.isDebitCard ? this.linkedAccounts : this.details).retry())),
  );
  protected readonly actions = hubActions(() => this.selected.refresh());

  private readonly card = computed(() => this.selected.value()?.model);
  protected readonly title = this.ofCard(kindTextOf);
  protected readonly status = this.ofCard(statusOfCard);
  private readonly offered = this.ofCard((card) => this.actions.of(card));
  protected readonly buttons = computed(() => this.offered()?.filter(isButton));
  protected readonly rows = computed((): MenuRow[] => {
    const linked = this.linkedAccounts.value()?.filter((account) => account.linked && isShownAccount(account));
    const description = linked
      ?.map(({ shortName, accountNumber }) => accountName({ nickName: shortName, number: accountNumber }))
      .join(' • ');
    return (this.offered() ?? [])
      .filter((action) => !isButton(action))
      .map((action) => (action.id === 'link' ? { ...action, description } : action))
      .map((action) =>
        action.id === 'stop' ? { ...action, text: 'private.debitCard.cardHubDetails.labels.blockOrReissue' } : action,
      );
  });
  protected readonly headerAction = this.ofCard((card): CardAction | undefined => {
    if (isBankTriggeredBlockedCard(card)) return this.offered()?.find(({ id }) => id === 'unblock');
    return isDebit(card)
      ? undefined
      : { id: 'manage', text: 'private.debitCard.common.buttons.manage', step: steps.manage };
  });

  protected choose(id: string): void {
    const [action, card] = [this.offered()?.find((one) => one.id === id), this.card()];
    if (action && card) this.actions.run(action, card);
  }

  protected showList(): void {
    this.activeFlow.sendEvent({ name: steps.cards });
  }

  private ofCard<T>(read: (card: AnyCard) => T): Signal<T | undefined> {
    return computed(() => {
      const card = this.card();
      return card && read(card);
    });
  }
}

/** Stopping a card for good stays a row, away from a hasty thumb. */
const isButton = ({ isOnTile, isDestructive }: CardAction) => !!isOnTile && !isDestructive;
