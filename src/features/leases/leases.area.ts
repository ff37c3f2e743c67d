/*
 * Gathers the journeys for early settlement, payment and lease management into one list.
 */
import { earlySettlementJourney } from './early-settlement/early-settlement.journey';
import { manageAccountJourney } from './manage/manage-account.journey';
import { leasePayJourney } from './pay/lease-pay.journey';

export const autoLeaseArea = [earlySettlementJourney, leasePayJourney, manageAccountJourney];
