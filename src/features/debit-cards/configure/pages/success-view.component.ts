/*
 * Shows the finished card with its name, the day it is ready and the kiosk reference, all taken
 * from the draft that the earlier steps filled. Opening the page also marks the phone as having a
 * configured card.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { CardPictures } from '#shared/cards/card';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { CardResultComponent } from '#shared/cards/order/card-result.component';
import { eventSender } from '#shared/page/event-sender';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { getCardDeliveryDate } from '../card-delivery-date';
import { ConfigureCardFacade } from '../configure-card.facade';

@Component({
  selector: 'app-configure-card-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, CardResultComponent],
  template: `
    <app-card-result heading="private.configureCard.success.cardConfigured" [rows]="rows" (done)="send('confirm')">
      <app-card-face number="" [picture]="picture" [name]="draft.selectedName()?.value" />
    </app-card-result>
  `,
})
export class ConfigureCardSuccessViewComponent {
  private readonly facade = inject(ConfigureCardFacade);

  protected readonly send = eventSender();
  /**
   * Declared before `rows`, whose initializer reads it.
   */
  protected readonly draft = this.facade.draft;
  protected readonly picture = CardPictures.green;
  /**
   * Built once when the page opens, so the reference must be in the draft by then; after a
   * delivery order its value is undefined. The date counts five days from now: opened on 19
   * December 2026, the English text is "Thursday, December 24th 2026".
   */
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.configureCard.success.configuredBy',
      value: getCardDeliveryDate(new Date(), inject(TranslateService).getCurrentLang()),
    },
    { label: 'private.newDebitCard.confirmation.kioskReferenceNumber', value: this.draft.referenceNumber },
  ];

  /**
   * The flag is set on arrival, not on Confirm, so it holds even if the customer leaves the app
   * from this page.
   */
  constructor() {
    this.facade.setIsCardConfigured();
  }
}
