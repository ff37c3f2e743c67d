/*
 * Gathers the journeys of adding a beneficiary, charity and transfers into one array.
 */
import { addBeneficiaryJourney } from './add-beneficiary/add-beneficiary.journey';
import { charityJourney } from './charity/charity.journey';
import { transfersJourney } from './transfers.journey';

export const transfersArea = [addBeneficiaryJourney, charityJourney, transfersJourney];
