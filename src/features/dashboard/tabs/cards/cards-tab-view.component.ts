/*
 * Shows a menu with the debit card row above the list of credit cards, and an offer to apply for a
 * credit card if the list allows it. A tap on a menu row or on the offer yields a flow name, which
 * goes out through one shared sender. The credit card list gets the name of its own event as an
 * input instead.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { privateApplyCreditCard, privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { CreditCardListComponent, creditCardListTexts } from '#features/credit-cards/credit-cards.tab';
import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';

import type { TabView } from '../tab';
import { TabPlusComponent } from '../tab-plus.component';
import { cardsTabOptions } from './cards-tab.options';

/** The customer's debit and credit cards. */
@Component({
  selector: 'app-cards-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardListComponent, MenuListComponent, TabPlusComponent, TranslatePipe],
  template: `
    <app-menu-list testPrefix="dash-open-" [options]="options()" (chosen)="send($event)" />
    <h2>{{ 'private.dashboard.cards.credit' | translate }}</h2>
    <app-credit-card-list #list [openEvent]="creditCards" />
    @if (list.allowedToApplyCreditCard()) {
      <app-tab-plus
        product="APPLY_CREDIT_CARD"
        [text]="'private.dashboard.plus.credit_card' | translate"
        [needsFullLogin]="true"
        (chosen)="send(applyCreditCard)"
      />
    }
  `,
  styleUrl: '../tab.scss',
  styles: 'h2 { margin-block-end: calc(-1 * var(--space-2)); font-size: var(--text-m); }',
})
export class CardsTabViewComponent implements TabView {
  /**
   * Built from the two flows whose names the template hands to it.
   */
  protected readonly send = eventSender(privateActivateDebitCard, privateApplyCreditCard);
  /**
   * Static, so the texts can be read without creating the tab.
   */
  static readonly texts = creditCardListTexts;

  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly list = viewChild.required(CreditCardListComponent);

  /**
   * The ids of these options are flow names, so a chosen one can be sent as it is.
   */
  protected readonly options = computed(() => this.menuOptions.getAvailableFeatures(cardsTabOptions));
  protected readonly applyCreditCard = privateApplyCreditCard.flowName;
  protected readonly creditCards = privateCreditCards.flowName;

  /**
   * Only the credit cards are loaded again; the debit card row is a menu entry without data of its
   * own.
   */
  refresh(): void {
    this.list().refresh();
  }
}
