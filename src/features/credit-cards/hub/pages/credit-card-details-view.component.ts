/*
 * Shows the selected card with its credit, its status and the actions open to it. `current` loads
 * the card first, and its callback then starts the details and the supplementary cards, which are
 * optional extras. The computed fields read the facade's selected card together with these
 * answers, so they settle step by step. Status and hub actions run as card services, while paying
 * and converting are sent as events to the active flow. Arrears disable some actions or answer
 * them with the popup about the overdue amount.
 */
import { ChangeDetectionStrategy, Component, computed, inject, type Signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Card } from '#api/records/credit-cards/card';
import { CompletedTransaction } from '#api/records/credit-cards/transactions';
import { ActiveFlow } from '#core/flows/active-flow';
import { cardServiceAction } from '#features/debit-cards/card-services.facade';
import type { CardServiceName } from '#features/debit-cards/debit-cards.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { canFreeze, canUnfreeze, isBankTriggeredBlockedCard, statusOfCard } from '#shared/cards/card-status';
import { CardStatusComponent } from '#shared/cards/card-status.component';
import type { MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { AmountComponent } from '#shared/money/amount.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { Wording } from '#shared/wording/wording';

import { findAgain, isBlockedCard, isBlockedForDelinquentCustomer, isPrimary } from '../../card-rules';
import { CreditCardsFacade } from '../../credit-cards.facade';
import { privateCreditCardPayment, privateCreditCards } from '../../credit-cards.flow-names';
import { creditCardHubOptions } from '../../credit-cards.options';
import { PayOverduePopupComponent } from '../../parts/pay-overdue-popup.component';
import { currentCard, extraLoad } from '../current-card';
import { CardCarouselComponent } from './card-carousel.component';
import { CreditCardTransactionsComponent } from './credit-card-transactions.component';

interface StatusAction {
  readonly id: string;
  readonly icon: string;
  readonly text: string;
  readonly service: CardServiceName;
}

// prettier-ignore
const statusActions: readonly (StatusAction & { isFor: (card: Card) => boolean })[] = [
  { id: 'unblock', icon: 'lock-open', text: 'private.creditCards.details.buttons.un_block', service: 'bankTriggeredBlock', isFor: isBankTriggeredBlockedCard },
  { id: 'freeze', icon: 'snowflake', text: 'private.creditCards.details.buttons.freeze', service: 'cardFreeze', isFor: canFreeze },
  { id: 'unfreeze', icon: 'sun', text: 'private.creditCards.details.buttons.un_freeze', service: 'cardFreeze', isFor: canUnfreeze },
  { id: 'activate', icon: 'check-circle', text: 'private.creditCards.details.hub.activate_card', service: 'activateCards', isFor: (card) => statusOfCard(card) === 'inactive' },
];

/**
 * The keys are the ids of `creditCardHubOptions`. A chosen id is looked up here, so an option
 * added there needs its service here.
 */
const hubServices: Readonly<Record<string, CardServiceName>> = {
  ACTIVATE_CARD: 'activateCards',
  BLOCK_REISSUE: 'stopCard',
  CHANGE_PIN: 'assignPin',
  VIEW_CARD_DETAILS: 'viewCardDetails',
  VIEW_PIN: 'viewPin',
};
/**
 * Activating and stopping a card are left out, so high arrears don't hold them up.
 */
const closedInHighArrears = ['CHANGE_PIN', 'VIEW_CARD_DETAILS', 'VIEW_PIN'];

/** One card as it is now: what is owed, what can be done with it, and what it was used for. */
@Component({
  selector: 'app-credit-card-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    CardCarouselComponent,
    CardStatusComponent,
    CreditCardTransactionsComponent,
    OptionsSheetComponent,
    PageComponent,
    PayOverduePopupComponent,
    QuiButtonModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './credit-card-details-view.component.html',
  styleUrl: './credit-card-details-view.component.scss',
})
export class CreditCardDetailsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly wording = inject(Wording);
  /**
   * Reading a required view child throws if it isn't rendered, so the popup must be in the
   * template whenever an action may open it.
   */
  private readonly overdue = viewChild.required(PayOverduePopupComponent);
  protected readonly facade = inject(CreditCardsFacade);

  protected readonly isPrimary = isPrimary;
  protected readonly send = eventSender(privateCreditCards);
  protected readonly service = cardServiceAction();
  /**
   * Nothing is requested until `retry()`. The cast relies on a card being selected by then, which
   * holds in `current`'s callback and in `turnTo`.
   */
  protected readonly details = extraLoad(() => this.facade.getCreditCardDetails(this.facade.selectedCard as Card));
  /**
   * Asks for the cards of the opened card, not of the selected one, so turning to a supplementary
   * card leaves the family as it is.
   */
  private readonly supplementary = extraLoad(() => this.facade.getSupplementaryCards(this.facade.openedCard as Card));
  protected readonly current = currentCard(() => {
    this.details.retry();
    if (this.facade.openedCard) this.supplementary.retry();
  });

  /**
   * The opened card comes first, then its supplementary cards once they have loaded. If a
   * supplementary card is selected before that, the list would lack it, so the selected card
   * stands alone until the others arrive.
   */
  protected readonly family = this.ofCard((card) => {
    const cards = [this.facade.openedCard ?? card, ...(this.supplementary.value() ?? [])];
    return findAgain(card, cards) ? cards : [card];
  });
  protected readonly status = this.ofCard(statusOfCard);
  protected readonly arrears = this.ofCard(isBlockedForDelinquentCustomer);
  /**
   * Gives both amounts or nothing: the text for the limit needs the details to have come with the
   * available credit and the card limit.
   */
  protected readonly available = computed(() => {
    const { availableCredit, cardLimit } = this.details.value() ?? {};
    return (
      availableCredit &&
      cardLimit && { available: this.wording.money(availableCredit), limit: this.wording.money(cardLimit) }
    );
  });
  /**
   * The first action that fits wins, so the order of `statusActions` decides when a card meets
   * several conditions. Any arrears, low or high, make a freeze wait for payment, whereas the hub
   * options wait only in high arrears.
   */
  protected readonly statusAction = this.ofCard((card) => {
    const action = statusActions.find(({ isFor }) => isFor(card));
    return action && { ...action, waitsForPayment: action.id === 'freeze' && !!this.arrears() };
  });
  protected readonly hubOptions = computed((): MenuRow[] =>
    this.menuOptions.getAvailableFeatures(creditCardHubOptions).map((option) => ({
      ...option,
      isDestructive: option.id === 'BLOCK_REISSUE',
      isDisabled: this.waitsForPayment(option.id) || this.isClosed(option.id),
    })),
  );

  protected turnTo(card: Card): void {
    // The card has to be selected first, since the request for the details reads it from the
    // facade. The supplementary cards are not asked for again.
    this.facade.select(card);
    this.details.retry();
  }

  protected pay({ id }: Card): void {
    this.activeFlow.sendEvent({ name: privateCreditCardPayment.flowName, data: { cardId: id } });
  }

  protected convert({ id }: Card, { itemId }: CompletedTransaction): void {
    // Only high arrears stop a conversion. Otherwise the event carries the card and the
    // transaction's `itemId`, and the flow passes both on to the installment flow.
    if (this.arrears() === 'high') this.overdue().openModal();
    else this.activeFlow.sendEvent({ name: privateCreditCards.events.installmentPlans, data: { cardId: id, itemId } });
  }

  protected onExecuteHubAction(id: string): void {
    const card = this.facade.selectedCard;
    // Payment is checked before the block: for a blocked card in high arrears `VIEW_PIN` opens the
    // popup, while without those arrears the same choice does nothing.
    if (this.waitsForPayment(id)) this.overdue().openModal();
    else if (card && !this.isClosed(id)) this.service.run(hubServices[id], card);
  }

  private waitsForPayment(id: string): boolean {
    return this.arrears() === 'high' && closedInHighArrears.includes(id);
  }

  /** A blocked card can only be stopped for good. */
  private isClosed(id: string): boolean {
    const card = this.facade.selectedCard;
    return !!card && isBlockedCard(card) && id !== 'BLOCK_REISSUE';
  }

  /**
   * Yields undefined while no card is selected, so `read` can count on one. `read` may use further
   * signals, as `family` does with the supplementary cards, and runs again when these change.
   */
  private ofCard<T>(read: (card: Card) => T): Signal<T | undefined> {
    return computed(() => this.facade.selectedCard && read(this.facade.selectedCard));
  }
}
