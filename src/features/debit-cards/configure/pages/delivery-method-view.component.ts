/*
 * Asks whether the card is printed at a kiosk or delivered, and sends the matching request. The
 * choice component holds the selection; the page's button passes it to `submit`, which runs one of
 * the two facade calls. Confirm then takes the flow to the loading step, while cancelling sends
 * `dashboard` and ends it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { CardDeliveryChoiceComponent } from '#shared/cards/order/card-delivery-choice.component';
import { CardDelivery } from '#shared/cards/order/card-order';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { privateConfigureCard } from '../../debit-cards.flow-names';
import { ConfigureCardFacade } from '../configure-card.facade';

/** Kiosk or delivery. The journey goes on only once the bank has taken the request. */
@Component({
  selector: 'app-configure-card-delivery-method-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardDeliveryChoiceComponent, PageComponent],
  template: `
    <app-page
      canCancel
      [cancelEvent]="() => send('dashboard')"
      heading="private.configureCard.deliveryMethod.mainTitle"
      nextText="private.configureCard.deliveryMethod.confirm"
      [canGoOn]="choice.canGoOn()"
      (next)="submit.run(choice.delivery())"
    >
      <app-card-delivery-choice
        #choice
        editText="private.configureCard.buttons.edit"
        courierText="private.configureCard.deliveryMethod.deliver"
        kioskText="private.configureCard.deliveryMethod.kiosk"
      />
    </app-page>
  `,
})
export class ConfigureCardDeliveryMethodViewComponent {
  private readonly facade = inject(ConfigureCardFacade);
  /**
   * Given the flow because `dashboard` is one of its own events; the sibling pages send only
   * common ones and pass nothing.
   */
  protected readonly send = eventSender(privateConfigureCard);

  /**
   * Any value but Kiosk, undefined included, orders a delivery, so `canGoOn` in the template has
   * to hold the button back until there is a choice.
   */
  protected readonly submit = pageAction(
    (way?: CardDelivery) =>
      way === CardDelivery.Kiosk ? this.facade.generateAtmReference$() : this.facade.atmCardIssue$(),
    { next: FlowEvents.Confirm },
  );
}
