/*
 * Confirms the activation and shows the face of the card. The main action runs the service for
 * viewing the card's details, and being done sends a cancel event to leave.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { productPicture } from '#shared/cards/product-picture';
import { eventSender } from '#shared/page/event-sender';

import { cardServiceAction } from '../../card-services.facade';
import { CardActivationFacade } from '../card-activation.facade';

@Component({
  selector: 'app-card-activated-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent],
  template: `
    <app-card-result
      heading="private.activateCards.activated"
      lead="private.activateCards.activatedSubtitle"
      actionText="private.activateCards.button_text"
      (action)="service.run('viewCardDetails', card)"
      (done)="send('cancel')"
    >
      <app-card-face [card]="card" [picture]="picture()" />
    </app-card-result>
  `,
})
export class CardActivatedViewComponent {
  protected readonly send = eventSender();
  protected readonly service = cardServiceAction();
  /**
   * Read once, when the page is created, so the card must have been selected in the facade by
   * then. It also has to stay above the picture, whose initializer uses it.
   */
  protected readonly card = inject(CardActivationFacade).selectedCard;
  protected readonly picture = productPicture(this.card);
}
