import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { isDebit } from '#shared/cards/card';
import { CardDeliveryChoiceComponent } from '#shared/cards/order/card-delivery-choice.component';
import { CardDelivery } from '#shared/cards/order/card-order';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { InsufficientFundsComponent } from '../../new-card/insufficient-funds.component';
import { holdsAtLeast, LEAST_BALANCE_FOR_PLASTIC } from '../../new-card/order-fees';
import { CardDeliveryFacade } from '../card-delivery.facade';
import { deliveryTexts } from '../delivery-texts';

const { Courier, Kiosk, Post } = CardDelivery;

/** How the plastic card reaches the customer. Only debit cards go by post. */
@Component({
  selector: 'app-card-delivery-init',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardDeliveryChoiceComponent, InsufficientFundsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.cardDelivery.delivery.title"
      lead="private.cardDelivery.delivery.subtitle"
      nextText="common.buttons.next"
      [canGoOn]="choice.canGoOn()"
      (next)="draft.address = choice.address(); hasFunds ? send('next') : funds.open()"
    >
      <app-card-delivery-choice
        #choice
        addressText="private.cardDelivery.delivery.delivery_address"
        kioskText="private.cardDelivery.delivery.kioskMethod"
        kioskNote="private.cardDelivery.delivery.kioskDescription"
        locationsText="private.cardDelivery.delivery.viewLocations"
        [offers]="offers"
        [courierText]="
          isDebitCard
            ? 'private.cardDelivery.delivery.fastCourierMethod'
            : 'private.cardDelivery.delivery.fastCourierMethodFree'
        "
        [(delivery)]="draft.selectedDeliveryOption"
      />
    </app-page>
    <app-insufficient-funds #funds [texts]="texts.funds" />
  `,
})
export class CardDeliveryInitComponent {
  private readonly facade = inject(CardDeliveryFacade);

  protected readonly send = eventSender();
  protected readonly texts = deliveryTexts;
  protected readonly draft = this.facade.draft;
  protected readonly isDebitCard = isDebit(this.facade.selectedCard);
  protected readonly offers = this.isDebitCard ? [Post, Courier, Kiosk] : [Courier, Kiosk];
  /** Without a known account the bank decides. */
  protected readonly hasFunds = !this.draft.account || holdsAtLeast(this.draft.account, LEAST_BALANCE_FOR_PLASTIC);
}
