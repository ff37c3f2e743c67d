/*
 * Confirms that the block is lifted and shows the face of the card with its product picture. The
 * result's `done` is passed on through a sender made for this flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { productPicture } from '#shared/cards/product-picture';
import { eventSender } from '#shared/page/event-sender';

import { privateBankTriggeredBlock } from '../../debit-cards.flow-names';
import { BlockedCardsFacade } from '../blocked-cards.facade';

@Component({
  selector: 'app-unblock-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent],
  template: `
    <app-card-result
      heading="private.bankTriggeredBlock.unblockSuccess.title"
      lead="private.bankTriggeredBlock.unblockSuccess.subtitle"
      (done)="send('done')"
    >
      <app-card-face [card]="card" [picture]="picture()" />
    </app-card-result>
  `,
})
export class UnblockSuccessComponent {
  protected readonly send = eventSender(privateBankTriggeredBlock);
  protected readonly card = inject(BlockedCardsFacade).selectedCard;
  /**
   * Fields are initialised from top to bottom, so `card` has to stay above this one. The picture
   * is a function that the template calls, not a plain value.
   */
  protected readonly picture = productPicture(this.card);
}
