import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardPrintChoiceComponent } from '#shared/cards/order/card-print-choice.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { privateNewDebitCard } from '../../debit-cards.flow-names';
import { NewCardFacade } from '../new-card.facade';
import { holdsAtLeast, LEAST_BALANCE_FOR_PLASTIC } from '../order-fees';

/** Plastic or virtual. Without the balance for a plastic card, that choice says so. */
@Component({
  selector: 'app-new-debit-card-print-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPrintChoiceComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.newDebitCard.print.title"
      lead="private.newDebitCard.print.subtitle"
      nextText="common.buttons.next"
      (next)="send(draft.isPlastic ? 'delivery' : 'next')"
    >
      <app-card-print-choice [isDisabled]="!hasFunds" [note]="note" [(method)]="draft.selectedPrintMethod" />
    </app-page>
  `,
})
export class NewDebitCardPrintViewComponent {
  protected readonly send = eventSender(privateNewDebitCard);
  protected readonly draft = inject(NewCardFacade).draft;
  protected readonly hasFunds = holdsAtLeast(this.draft.account, LEAST_BALANCE_FOR_PLASTIC);
  protected readonly note = !this.hasFunds
    ? 'private.newDebitCard.insufficientFunds.subtitle'
    : this.draft.isPrepaidCard
      ? undefined
      : 'private.newDebitCard.print.plasticDescriptionCharges';
}
