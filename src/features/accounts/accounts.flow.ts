import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { emergencyCashManagement, privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { privateAddIncident } from '#features/incidents/incidents.flow-names';
import {
  privateTundraActivateBeneficiaries,
  privateTundraActivateStandingOrders,
} from '#features/merged-bank/merged-bank.flow-names';
import { TundraStandingOrdersFacade } from '#features/merged-bank/tundra-standing-orders.facade';
import { privateTransfers } from '#features/transfers/transfers.flow-names';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import type { StartsAnew } from '#shared/links/open-from-outside';

import { privateAccounts } from './accounts.flow-names';
import { privateChequeBook } from './cheque-book/cheque-book.flow-names';
import { privateEStatements } from './e-statements/e-statements.flow-names';
import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters/letters.flow-names';
import { notifiedTransaction } from './notified-transaction';

const { steps } = privateAccounts;

/** The services of an account. Each opens on the event of its own name and leads back to the account. */
const services: readonly string[] = [
  emergencyCashManagement,
  privateActivateDebitCard,
  privateAddIncident,
  privateChequeBook,
  privateEStatements,
  privateIssueBalanceCertificate,
  privateIssueIbanLetter,
  privateTransfers,
  privateTundraActivateStandingOrders,
].map((names) => names.flowName);

/** One account, and the way to what can be done with it. */
@FlowOf(privateAccounts)
export class PrivateAccountsFlow extends FlowBase implements StartsAnew {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly tundraStandingOrdersFacade = inject(TundraStandingOrdersFacade);

  /** The page opens at once and finds its account itself: on a slow line the customer would begin something else. */
  override async start(data: FlowData): Promise<FlowAnswer> {
    if (notifiedTransaction(data)) return { name: steps.details, data, transition: Transition.Forward };
    this.accountsFacade.leaveGold();
    return FLOW_NOOP;
  }

  startsAnewFor(data: FlowData): boolean {
    return !!notifiedTransaction(data);
  }

  override async finish(): Promise<FlowAnswer> {
    this.tundraStandingOrdersFacade.reset();
    return FLOW_NOOP;
  }

  detailsProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return this.endFlow();
      case steps.cancellationRequestSubmitted:
      case steps.deleteStandingOrderConfirmation:
        return this.goForward(name);
      case privateTundraActivateBeneficiaries.flowName:
        // It takes this flow's place: the orders are looked at again from where the customer came.
        return this.openFlow(privateTundraActivateBeneficiaries, {}, { finish: true });
    }
    if (services.includes(name)) this.openFlow({ flowName: name }, { account: this.accountsFacade.selectedAccount });
  }

  cancellationRequestSubmittedProcess(event: FlowEvent): void {
    this.backToDetails(event);
  }
  deleteStandingOrderConfirmationProcess(event: FlowEvent): void {
    this.backToDetails(event);
  }

  private backToDetails({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.details);
  }
}
