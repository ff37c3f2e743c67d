/*
 * Confirms the stop and offers two ways on. The action output sends 'cancel' for a customer who
 * wants to reissue later, while the done output runs the 'reissueCard' service for the card just
 * stopped. The card's face is drawn with the status "closed", which is set in the template and not
 * read from the card.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { productPicture } from '#shared/cards/product-picture';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { cardServiceAction } from '../../card-services.facade';
import { StopCardFacade } from '../stop-card.facade';

/** The card is stopped; a new one can be ordered now or later. */
@Component({
  selector: 'app-stop-card-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.stopReissueCard.cardBlockedTitle"
      [desc]="
        ('private.stopReissueCard.cardBlockedSubtitle' | translate) +
        '<br>' +
        ('private.stopReissueCard.cardBlockedSubtitle2' | translate)
      "
      cancelText="private.stopReissueCard.reIssueCard"
      actionText="private.stopReissueCard.reIssueLater"
      actionTest="reissue-later"
      (action)="send('cancel')"
      (done)="service.run('reissueCard', card)"
    >
      <ng-template #iconTemplate><app-card-face status="closed" [card]="card" [picture]="picture()" /></ng-template>
    </app-generic-result-page>
  `,
})
export class StopCardSuccessViewComponent {
  protected readonly send = eventSender();
  protected readonly service = cardServiceAction();
  /**
   * Must stay above picture: field initializers run from top to bottom, and productPicture needs
   * the card. The facade is used for nothing else here, so it gets no field of its own.
   */
  protected readonly card = inject(StopCardFacade).selectedCard;
  protected readonly picture = productPicture(this.card);
}
