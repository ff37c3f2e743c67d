import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';

import { Card } from '#api/records/credit-cards/card';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';

import { CreditCardsFacade } from '../credit-cards.facade';

/** Names a credit card in one row, with its product's picture. Content inside stands below the name. */
@Component({
  selector: 'app-credit-card-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent],
  template: `<app-card-summary [card]="card()" [picture]="facade.getCreditCardImageUrl(card())"
    ><ng-content
  /></app-card-summary>`,
  styles: ':host { display: block; padding-block-end: var(--space-1); }',
})
export class CreditCardSummaryComponent {
  protected readonly facade = inject(CreditCardsFacade);

  readonly card = input.required<Card>();
}
