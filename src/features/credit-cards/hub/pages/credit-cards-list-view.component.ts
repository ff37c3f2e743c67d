/*
 * Puts the credit card list on a page of its own under a translated heading, and tells the list to
 * use "details" as its open event; it keeps no state.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';

import { CreditCardListComponent } from '../../parts/credit-card-list.component';

@Component({
  selector: 'app-credit-cards-list-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardListComponent, PageComponent],
  template: `
    <app-page heading="private.creditCards.cards.title">
      <app-credit-card-list openEvent="details" />
    </app-page>
  `,
})
export class CreditCardsListViewComponent {}
