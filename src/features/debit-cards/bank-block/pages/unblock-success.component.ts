import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { eventSender } from '#shared/cards/page-helpers';

import { BlockedCardsFacade } from '../blocked-cards.facade';

@Component({
  selector: 'app-unblock-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent],
  template: `
    <app-card-result
      heading="private.bankTriggeredBlock.unblockSuccess.title"
      lead="private.bankTriggeredBlock.unblockSuccess.subtitle"
      [offersWallet]="false"
      (done)="send('done')"
    >
      <app-card-face [card]="card" />
    </app-card-result>
  `,
})
export class UnblockSuccessComponent {
  protected readonly send = eventSender();
  protected readonly card = inject(BlockedCardsFacade).selectedCard;
}
