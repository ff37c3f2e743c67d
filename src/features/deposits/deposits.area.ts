/*
 * Puts the journeys of both kinds of deposit into one list.
 */
import { benevaJourney, timeDepositJourney } from './deposits.journey';

export const depositsArea = [benevaJourney, timeDepositJourney];
