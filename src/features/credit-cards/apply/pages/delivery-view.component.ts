/*
 * Lets the customer choose how a plastic card arrives and keeps the choice in the application's
 * draft. The offers are worked out once from the draft and the enabled menu features, and the
 * constructor then fits the draft's choice to them before the page is shown. The choice component
 * writes straight into the draft's signal through a two-way binding. On next, the current address
 * is stored in the draft before the event is sent, so that the following page can already read it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { CardDeliveryChoiceComponent } from '#shared/cards/order/card-delivery-choice.component';
import { CardDelivery } from '#shared/cards/order/card-order';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { deliveryMethodOptions } from '../../credit-cards.options';
import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

const { Kiosk, SaudiPost } = MenuOptionIds.CreditCards.Dashboard.ApplyForCC.DeliveryMethod;
/**
 * Every way but the kiosk counts as 'MAIL', so the courier's test id is 'apply-MAIL'.
 */
const methodOf = (way: CardDelivery) => (way === CardDelivery.Kiosk ? 'KIOSK' : 'MAIL');

/** Post or kiosk. */
@Component({
  selector: 'app-apply-credit-card-delivery-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardDeliveryChoiceComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.applyCreditCard.delivery.mainTitle"
      lead="private.applyCreditCard.delivery.subTitle"
      nextText="common.buttons.next"
      [canGoOn]="choice.canGoOn()"
      (next)="draft.address = addresses.currentDeliveryAddress; send('next')"
    >
      <app-card-delivery-choice
        #choice
        courierText="private.applyCreditCard.delivery.saudiPostMethod"
        addressText="private.applyCreditCard.delivery.mockedAddress1"
        kioskText="private.applyCreditCard.delivery.fastCourierMethod"
        kioskNote="private.applyCreditCard.delivery.printAtKiosk"
        locationsText="private.applyCreditCard.delivery.viewLocations"
        editText="common.buttons.edit"
        [offers]="offers"
        [testIdOf]="testIdOf"
        [(delivery)]="draft.selectedDeliveryMethod"
      />
    </app-page>
  `,
})
export class ApplyCreditCardDeliveryViewComponent {
  private readonly menuOptions = inject(MenuOptionsFacade);

  /** The application names the customer's address even when a kiosk prints the card. */
  protected readonly addresses = inject(DeliveryAddressFacade);
  protected readonly send = eventSender();
  protected readonly draft = inject(ApplyCreditCardFacade).draft;
  protected readonly testIdOf = (way: CardDelivery) => `apply-${methodOf(way)}`;
  /**
   * Courier comes first and is therefore the default. The kiosk joins if the draft allows it, and
   * each way must also be enabled in the menu options. With allowsKiosk true and SaudiPost
   * disabled, [Courier, Kiosk] shrinks to [Kiosk]; the list may also end up empty.
   */
  protected readonly offers = [CardDelivery.Courier, ...(this.draft.allowsKiosk ? [CardDelivery.Kiosk] : [])].filter(
    (way) => this.menuOptions.getEnabledFeatures(deliveryMethodOptions, way === CardDelivery.Kiosk ? Kiosk : SaudiPost),
  );

  /**
   * A customer who comes back keeps the earlier choice as long as it is still offered; otherwise
   * the first offer is taken. With no offers the choice becomes undefined.
   */
  constructor() {
    this.draft.selectedDeliveryMethod.update((chosen) => this.offers.find((way) => way === chosen) ?? this.offers[0]);
  }
}
