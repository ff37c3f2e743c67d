import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardPrintChoiceComponent } from '#shared/cards/order/card-print-choice.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { InsufficientFundsComponent } from '../insufficient-funds.component';
import { NewCardFacade } from '../new-card.facade';
import { holdsAtLeast, LEAST_BALANCE_FOR_PLASTIC } from '../order-fees';

/** Plastic or virtual. */
@Component({
  selector: 'app-new-debit-card-print-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardPrintChoiceComponent, InsufficientFundsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.newDebitCard.print.title"
      lead="private.newDebitCard.print.subtitle"
      nextText="common.buttons.next"
      (next)="!draft.isPlastic ? send('next') : hasFunds ? send('delivery') : funds.open()"
    >
      <app-card-print-choice
        [note]="draft.isPrepaidCard ? undefined : 'private.newDebitCard.print.plasticDescriptionCharges'"
        [(method)]="draft.selectedPrintMethod"
      />
    </app-page>
    <app-insufficient-funds #funds />
  `,
})
export class NewDebitCardPrintViewComponent {
  protected readonly send = eventSender();
  protected readonly draft = inject(NewCardFacade).draft;
  protected readonly hasFunds = holdsAtLeast(this.draft.account, LEAST_BALANCE_FOR_PLASTIC);
}
