/*
 * Gathers the journeys around debit and prepaid cards in one array. The imports are static, so
 * whatever a journey file imports directly is loaded together with this list.
 * `configureCardJourney`, for one, stays small by keeping its flow and pages behind `import()`.
 */
import { activateCardsJourney } from './activation/activate-cards.journey';
import { assignPinJourney } from './assign-pin/assign-pin.journey';
import { bankBlockJourney } from './bank-block/bank-block.journey';
import { cardDataJourney } from './card-data/card-data.journey';
import { configureCardJourney } from './configure/configure-card.journey';
import { cardDeliveryJourney } from './delivery/card-delivery.journey';
import { emergencyCashJourney } from './emergency-cash/emergency-cash.journey';
import { freezeCardJourney } from './freeze/freeze-card.journey';
import { cardsHubJourney } from './hub/hub.journey';
import { virtualCardJourney } from './merged-bank/virtual-card.journey';
import { newCardJourney } from './new-card/new-card.journey';
import { reissueCardJourney } from './stop/reissue-card.journey';
import { stopCardJourney } from './stop/stop-card.journey';
import { topUpJourney } from './top-up/top-up.journey';
import { travelNoticeJourney } from './travel/travel-notice.journey';
import { viewPinJourney } from './view-pin/view-pin.journey';

/**
 * Sorted by name. Importing a journey is not enough: it belongs to the area only once it is listed
 * here.
 */
export const debitCardsArea = [
  activateCardsJourney,
  assignPinJourney,
  bankBlockJourney,
  cardDataJourney,
  cardDeliveryJourney,
  cardsHubJourney,
  configureCardJourney,
  emergencyCashJourney,
  freezeCardJourney,
  newCardJourney,
  reissueCardJourney,
  stopCardJourney,
  topUpJourney,
  travelNoticeJourney,
  viewPinJourney,
  virtualCardJourney,
];
