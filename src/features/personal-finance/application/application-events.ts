import { FlowEvents } from '#core/flows/flow-events';
import type { EventOf } from '#core/flows/journey';
import { privateSimahCheck } from '#features/lending/lending.flow-names';

import { PERSONAL_FINANCE_NEW_FLOWS, TOP_UP_FLOWS } from '../personal-finance.flow-names';

/** The flows of both applications, and the one that they go on with. */
export const applicationFlows = [PERSONAL_FINANCE_NEW_FLOWS, TOP_UP_FLOWS, privateSimahCheck] as const;
export type ApplicationEvent = EventOf<(typeof applicationFlows)[number]>;

/** What the pages that both applications share tell the flow of a new finance. */
export const newFinanceEvents = {
  salaryChosen: FlowEvents.Next,
  priced: privateSimahCheck.flowName,
  /** The bank would lend nothing on these figures. */
  refused: PERSONAL_FINANCE_NEW_FLOWS.steps.pfNewDbrDeclined,
  declared: FlowEvents.Next,
  termsAccepted: FlowEvents.Next,
  signatureConfirmed: FlowEvents.Next,
  signingFailed: PERSONAL_FINANCE_NEW_FLOWS.events.signingFailed,
  callRequested: FlowEvents.Next,
  verified: PERSONAL_FINANCE_NEW_FLOWS.events.verified,
  viewDocuments: PERSONAL_FINANCE_NEW_FLOWS.steps.pfNewDocuments,
  reapply: PERSONAL_FINANCE_NEW_FLOWS.steps.pfNewIsEligible,
};

export type ApplicationEvents = Readonly<Record<keyof typeof newFinanceEvents, ApplicationEvent>>;

/** In a top-up they mostly name the step that follows. */
export const topUpEvents: ApplicationEvents = {
  ...newFinanceEvents,
  salaryChosen: TOP_UP_FLOWS.steps.aboutYou,
  declared: TOP_UP_FLOWS.steps.eligibility,
  termsAccepted: TOP_UP_FLOWS.steps.review,
  signatureConfirmed: TOP_UP_FLOWS.steps.signingDocuments,
  viewDocuments: TOP_UP_FLOWS.steps.documentsDownload,
  reapply: TOP_UP_FLOWS.steps.eligibility,
};
