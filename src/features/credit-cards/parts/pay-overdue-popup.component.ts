/*
 * Opens a question about an overdue card when a parent calls `openModal`. If the customer agrees
 * to pay, it sends an event named after the payment flow, with the card's id.
 */
import { ChangeDetectionStrategy, Component, inject, input, viewChild } from '@angular/core';

import { Card } from '#api/records/credit-cards/card';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuestionComponent } from '#shared/results/question.component';

import { privateCreditCardPayment } from '../credit-cards.flow-names';

/** Says why a service is closed to a card in arrears, and leads to its payment. */
@Component({
  selector: 'app-pay-overdue-popup',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  template: `
    <app-question
      title="private.creditCards.payOverduePopUp.title"
      subtitle="private.creditCards.payOverduePopUp.subtitle"
      actionButtonText="private.creditCards.payOverduePopUp.pay"
      [hasStyleError]="false"
      (action)="pay()"
    />
  `,
  styles: ':host { display: contents; }',
})
export class PayOverduePopupComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Found only once the view exists, so a parent must not open the question while it is still
   * being created.
   */
  private readonly question = viewChild.required(QuestionComponent);

  /**
   * May be undefined, so a parent can place the popup before it has a card.
   */
  readonly card = input.required<Card | undefined>();

  openModal(): void {
    this.question().open();
  }

  protected pay(): void {
    // The card is read at the tap; without one, `cardId` goes as undefined.
    this.activeFlow.sendEvent({ name: privateCreditCardPayment.flowName, data: { cardId: this.card()?.id } });
  }
}
