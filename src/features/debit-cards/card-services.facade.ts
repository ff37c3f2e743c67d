import { inject, Injectable } from '@angular/core';
import { filter, map, type Observable, of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import type { FlowEvent } from '#core/flows/flow-events';
import type { AnyCard } from '#shared/cards/card';
import type { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';
import { pageAction } from '#shared/page/page-action';
import type { PageAction } from '#shared/page/plain-action';

import { CardActivationFacade } from './activation/card-activation.facade';
import { AssignPinFacade } from './assign-pin/assign-pin.facade';
import { BlockedCardsFacade } from './bank-block/blocked-cards.facade';
import { CardDetailsFacade } from './card-data/card-details.facade';
import type { CardServiceName } from './debit-cards.flow-names';
import { CardDeliveryFacade } from './delivery/card-delivery.facade';
import { FreezeCardFacade } from './freeze/freeze-card.facade';
import { StopCardFacade } from './stop/stop-card.facade';
import { PrepaidCardTopUpFacade } from './top-up/prepaid-card-top-up.facade';
import { TravelNoticeFacade } from './travel/travel-notice.facade';
import { ViewPinFacade } from './view-pin/view-pin.facade';

/** The one way into the services of a card, for debit, prepaid and credit cards alike. */
@Injectable({ providedIn: 'root' })
export class CardServicesFacade {
  private readonly cardDetails = inject(CardDetailsFacade);
  private readonly stopCard = inject(StopCardFacade);
  private readonly viewPin = inject(ViewPinFacade);
  private readonly facades: Record<CardServiceName, CardServiceFacade<CardServiceState>> = {
    activateCards: inject(CardActivationFacade),
    assignPin: inject(AssignPinFacade),
    bankTriggeredBlock: inject(BlockedCardsFacade),
    cardDelivery: inject(CardDeliveryFacade),
    cardFreeze: inject(FreezeCardFacade),
    prepaidCardTopUp: inject(PrepaidCardTopUpFacade),
    reissueCard: this.stopCard,
    stopCard: this.stopCard,
    travelNotice: inject(TravelNoticeFacade),
    viewCardDetails: this.cardDetails,
    viewPin: this.viewPin,
  };

  /**
   * Gives the card to a service and does what must come before its first page: the second factor for a secret, the
   * quote for a reissue. It emits when the flow may start, and ends empty when the customer gave up.
   */
  handOver(service: CardServiceName, card: AnyCard): Observable<FlowEvent> {
    const facade = this.facades[service];
    // The same card keeps its state, by which a lost answer is settled.
    if (!facade.hasCard || facade.selectedCard !== card) facade.select(card);
    return this.prepare(service).pipe(
      filter(({ isSuccessMfa }) => isSuccessMfa),
      map(() => ({ name: service })),
    );
  }

  private prepare(service: CardServiceName): Observable<{ isSuccessMfa: boolean }> {
    if (service === 'viewPin') return this.viewPin.showPin();
    if (service === 'viewCardDetails') return this.cardDetails.getCardDetails({ requiredCVV: false });
    const ready$: Observable<unknown> = service === 'reissueCard' ? this.stopCard.createReissue() : of(true);
    return ready$.pipe(map(() => ({ isSuccessMfa: true })));
  }
}

/** For a field of a screen: `run(flowName, card)` hands the card over, then sends its flow the event of that name. */
export function cardServiceAction(): PageAction<[CardServiceName, AnyCard]> {
  const activeFlow = inject(ActiveFlow);
  const services = inject(CardServicesFacade);
  return pageAction((service: CardServiceName, card: AnyCard) => services.handOver(service, card), {
    // Sent here, because an event that is returned would be repeated for every later choice.
    next: (event) => activeFlow.sendEvent(event),
  });
}
