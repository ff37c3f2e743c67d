import type { EarlySettlementCheckRest } from '#api/records/leases/settlement';
import type { FlowEvent } from '#core/flows/flow-events';

import { EARLY_SETTLEMENT_FLOWS } from '../leases.flow-names';

export type EarlySettlementRejectionType =
  | 'RenewCarRegistration'
  | 'TrafficFineAndRenewCarRegistration'
  | 'TrafficFine'
  | 'RegistrationUnsuccessful'
  | 'PaymentNotFound';

/** The event that opens the page with this reason. `message` is what the bank has said of it. */
export function rejectedFor(rejectionType: EarlySettlementRejectionType, message = ''): FlowEvent<'rejections'> {
  return { name: EARLY_SETTLEMENT_FLOWS.steps.rejections, data: { rejectionType, message } };
}

/** What the bank's check of the car has found in the way, if anything. */
export function obstacleOf(check: EarlySettlementCheckRest): EarlySettlementRejectionType | undefined {
  if (!check.needsRenewIstemara) return check.hasTrafficViolations ? 'TrafficFine' : undefined;
  return check.hasTrafficViolations ? 'TrafficFineAndRenewCarRegistration' : 'RenewCarRegistration';
}
