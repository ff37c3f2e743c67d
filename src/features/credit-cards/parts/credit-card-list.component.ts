/*
 * Loads the customer's credit cards and lists each as a button, with its balance and either its
 * status or an overdue notice. The parent names the event that a tap sends, can call `refresh`,
 * and can read `allowedToApplyCreditCard`. The list, the refresh and that permission all rest on
 * the one load in `cards`, so they follow it together.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Card } from '#api/records/credit-cards/card';
import { ActiveFlow } from '#core/flows/active-flow';
import { CardStatusComponent } from '#shared/cards/card-status.component';
import { AmountComponent } from '#shared/money/amount.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { hasTooManyCards, isBlockedForDelinquentCustomer } from '../card-rules';
import { CreditCardsFacade } from '../credit-cards.facade';
import { CreditCardSummaryComponent } from './credit-card-summary.component';

/** The customer's credit cards at a glance. A tap selects one and sends `openEvent` with its `cardId`. */
@Component({
  selector: 'app-credit-card-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    CardStatusComponent,
    CreditCardSummaryComponent,
    LoadingComponent,
    MissingContentComponent,
    TranslatePipe,
  ],
  template: `
    <app-loading failedText="private.creditCards.cards.failed" [load]="cards">
      <div class="cards">
        @for (card of cards.value(); track card.id) {
          <button type="button" [attr.data-test]="'card-' + card.id" (click)="open(card)">
            <app-credit-card-summary [card]="card" />
            <span class="facts">
              @if (isBlockedForDelinquentCustomer(card)) {
                <span class="overdue">{{ 'private.creditCards.cards.overdue' | translate }}</span>
              } @else {
                <app-card-status [card]="card" />
              }
              <span class="owed">
                <small>{{ 'private.creditCards.details.outstanding' | translate }}</small>
                <app-amount [amount]="card.balance" [isHidden]="card.hideBalance" />
              </span>
            </span>
          </button>
        }
        @if (cards.value()?.length === 0) {
          <app-missing-content
            icon="card"
            heading="private.creditCards.cards.none"
            text="private.creditCards.cards.noneText"
          />
        }
      </div>
    </app-loading>
  `,
  styleUrl: './credit-card-list.component.scss',
})
export class CreditCardListComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(CreditCardsFacade);

  /**
   * An input, so that the page around the list decides where a tap leads.
   */
  readonly openEvent = input.required<string>();

  /**
   * A template sees only the members of its class, so the imported rule is repeated as one.
   */
  protected readonly isBlockedForDelinquentCustomer = isBlockedForDelinquentCustomer;
  /**
   * Until there is an answer, `value()` is undefined and its length is not 0, so the message for
   * having no cards waits for a list that is really empty. `allowedToApplyCreditCard` takes a
   * missing value as an empty list, but is false while the load runs.
   */
  protected readonly cards = pageLoad(() => this.facade.getCreditCards());
  /** After a failure the application itself finds out. */
  readonly allowedToApplyCreditCard = computed(
    () => !this.cards.isLoading() && !hasTooManyCards(this.cards.value() ?? []),
  );

  refresh(): void {
    this.cards.refresh();
  }

  protected open(card: Card): void {
    // Comes before the event, because a page that the event opens may read the selected card from
    // the facade and would otherwise find the previous one.
    this.facade.open(card);
    // The name is read at the tap, so it is the input's current one. For a card with id 7, the
    // event's data is a `cardId` of 7.
    this.activeFlow.sendEvent({ name: this.openEvent(), data: { cardId: card.id } });
  }
}
