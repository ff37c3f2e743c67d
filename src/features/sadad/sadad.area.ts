/*
 * Gathers the journeys of `sadad.journey` into one array, so that they can be taken up together.
 */
import {
  addBillerJourney,
  addMobileJourney,
  billPaymentJourney,
  mobilesJourney,
  oneTimePaymentJourney,
  rechargeJourney,
  sadadHubJourney,
} from './sadad.journey';

export const sadadArea = [
  addBillerJourney,
  addMobileJourney,
  billPaymentJourney,
  mobilesJourney,
  oneTimePaymentJourney,
  rechargeJourney,
  sadadHubJourney,
];
