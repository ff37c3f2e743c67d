/*
 * Shows the selected card with its present status and explains the freeze or unfreeze before
 * anything is sent. The button emits the next event, on which the flow opens the page that makes
 * the request.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { statusOfCard } from '#shared/cards/card-status';
import { productPicture } from '#shared/cards/product-picture';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { FreezeCardFacade } from '../freeze-card.facade';
import { freezeTexts } from '../freeze-texts';

/** What is about to happen. */
@Component({
  selector: 'app-freeze-card-first-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, PageComponent],
  template: `
    <app-page [heading]="texts.title" [lead]="texts.content" [nextText]="texts.button" (next)="send('next')">
      <app-card-face [card]="card" [picture]="picture()" [status]="status" />
    </app-page>
  `,
})
export class FreezeCardFirstViewComponent {
  protected readonly send = eventSender();
  /**
   * Read once, at creation, so a card must be selected before this page opens. The fields below
   * depend on it and must stay after it.
   */
  protected readonly card = inject(FreezeCardFacade).selectedCard;
  protected readonly picture = productPicture(this.card);
  protected readonly status = statusOfCard(this.card);
  protected readonly texts = freezeTexts(this.card);
}
