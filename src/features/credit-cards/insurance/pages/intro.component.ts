/*
 * Introduces insurance for a card that has none, while checking with the bank whether that is
 * still so. If the check finds an insurance, the page sends the flow on to the plan step;
 * otherwise the customer stays and can go on to the types.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { tap } from 'rxjs';

import { cardLoad } from '#shared/cards/card-load';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { privateCardInsurance } from '../../credit-cards.flow-names';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CreditCardsInsuranceFacade } from '../credit-cards-insurance.facade';

@Component({
  selector: 'app-intro-card-insurance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, PageComponent],
  template: `
    <app-page
      heading="private.cardInsurance.intro_page_title"
      lead="private.cardInsurance.intro_page_p"
      failedText="private.creditCards.details.failed"
      nextText="private.cardInsurance.intro_page_add_button"
      [load]="status"
      (next)="send('types')"
    >
      <app-credit-card-summary [card]="card" />
    </app-page>
  `,
})
export class CardInsuranceIntroComponent {
  private readonly facade = inject(CreditCardsInsuranceFacade);

  protected readonly send = eventSender(privateCardInsurance);
  protected readonly card = this.facade.selectedCard;
  /**
   * The facade stores the type in the draft before tap runs, so the flow already knows it when the
   * plan event arrives. An undefined or empty type sends nothing.
   */
  protected readonly status = cardLoad(() =>
    this.facade.getInsurancePlanStatus().pipe(tap((type) => type && this.send(privateCardInsurance.steps.plan))),
  );
}
