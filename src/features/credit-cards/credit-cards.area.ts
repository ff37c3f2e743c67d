/*
 * Gathers the journeys of the credit cards into one list, so that they can be taken up together. A
 * new journey has to be added to the array as well as imported. The cash advance, for one, keeps
 * its flow and pages behind functions, so listing it here does not load them.
 */
import { applyCreditCardJourney } from './apply/apply-credit-card.journey';
import { cashAdvanceJourney } from './cash-advance/cash-advance.journey';
import { creditCardsJourney } from './hub/credit-cards.journey';
import { installmentJourney } from './installments/installment.journey';
import { cardInsuranceJourney } from './insurance/card-insurance.journey';
import { creditCardLimitJourney } from './limit/credit-card-limit.journey';
import { sccCardLimitChangeJourney } from './limit/scc-card-limit-change.journey';
import { mobileUpdateJourney } from './mobile-update/mobile-update.journey';
import { cardPaymentJourney } from './payment/card-payment.journey';
import { scheduledPaymentJourney } from './scheduled-payment/scheduled-payment.journey';

export const creditCardsArea = [
  applyCreditCardJourney,
  cardInsuranceJourney,
  cardPaymentJourney,
  cashAdvanceJourney,
  creditCardLimitJourney,
  creditCardsJourney,
  installmentJourney,
  mobileUpdateJourney,
  sccCardLimitChangeJourney,
  scheduledPaymentJourney,
];
