import { addMoiBeneficiaryJourney, governmentPaymentJourney, governmentRefundJourney } from './government.journey';

export const governmentArea = [addMoiBeneficiaryJourney, governmentPaymentJourney, governmentRefundJourney];
