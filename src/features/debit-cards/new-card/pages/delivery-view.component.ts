import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardDeliveryChoiceComponent } from '#shared/cards/order/card-delivery-choice.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { NewCardFacade } from '../new-card.facade';
import { PAGE_TEXTS } from '../page-texts';

/** Courier or kiosk. */
@Component({
  selector: 'app-new-debit-card-delivery-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardDeliveryChoiceComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.newDebitCard.delivery.title"
      nextText="common.buttons.next"
      [canGoOn]="choice.canGoOn()"
      (next)="draft.address = choice.address(); send('next')"
    >
      <app-card-delivery-choice
        #choice
        [courierText]="texts.courier"
        [addressText]="texts.address"
        [kioskText]="texts.kiosk"
        [kioskNote]="texts.kioskNote"
        [locationsText]="texts.locations"
        [(delivery)]="draft.selectedDeliveryMethod"
      />
    </app-page>
  `,
})
export class NewDebitCardDeliveryViewComponent {
  protected readonly texts = inject(PAGE_TEXTS);
  protected readonly send = eventSender();
  protected readonly draft = inject(NewCardFacade).draft;
}
