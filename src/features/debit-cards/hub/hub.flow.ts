import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateCashAdvance } from '#features/credit-cards/credit-cards.flow-names';
import { privateMuraRewards } from '#features/rewards/rewards.flow-names';

import { CardsFacade } from '../cards.facade';
import { cardServices, privateActivateDebitCard, privateNewDebitCard } from '../debit-cards.flow-names';
import { DebitCardFacade } from './debit-card.facade';

const { steps } = privateActivateDebitCard;

/** Each opens on the event of its own name, and leads back to the page that it came from. */
const flows = [...cardServices, privateNewDebitCard, privateMuraRewards];

/** The customer's debit and prepaid cards, and the way to what can be done with them. */
@FlowOf(privateActivateDebitCard)
export class PrivateActivateDebitCardFlow extends FlowBase {
  private readonly debitCardFacade = inject(DebitCardFacade);
  private readonly facade = inject(CardsFacade);

  override async start({ cardId, accountId }: FlowData): Promise<FlowAnswer> {
    this.facade.reset();
    if (!Number(cardId)) return FLOW_NOOP;
    this.facade.selectLinked(`${cardId}`, accountId);
    return { name: steps.details, transition: Transition.Forward };
  }

  /** The list shows when a service has replaced the card, or has found another one in its place. */
  override async resume({ toList }: FlowData): Promise<FlowAnswer> {
    this.facade.markOutdated();
    return toList ? { name: steps.cards } : FLOW_NOOP;
  }

  cardsProcess({ name }: FlowEvent): void {
    if (name === steps.details) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
    this.openService(name);
  }

  detailsProcess({ name }: FlowEvent): void {
    if (name === steps.manage || name === steps.changePinRestriction || name === steps.link) this.goForward(name);
    if (name === steps.limit) this.fadeTo(name);
    if (name === steps.cards) this.goBack(name);
    if (name === FlowEvents.Back) this.endFlow();
    this.openService(name);
  }

  changePinRestrictionProcess({ name }: FlowEvent): void {
    if (name === steps.details || name === FlowEvents.Back) this.goBack(steps.details);
  }

  manageProcess({ name, data }: FlowEvent): void {
    if (name === privateCashAdvance.flowName) this.openFlow(privateCashAdvance, data);
    if (name === FlowEvents.Back) this.goBack(steps.details);
    this.openService(name);
  }

  limitProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.fadeTo(name);
    if (name === steps.details || name === FlowEvents.Back) this.goBack(steps.details);
  }

  /** The phone's back button means Done: a new limit leads to the card, a changed link to the linked accounts. */
  successProcess({ name }: FlowEvent): void {
    if (name === steps.limit || name === steps.details) this.goBack(name);
    if (name === FlowEvents.Back) this.goBack(this.debitCardFacade.lastChange === 'limit' ? steps.details : steps.link);
  }

  linkProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.details);
  }

  private fadeTo(step: string): void {
    void this.startStep(step, { extras: { transition: Transition.Fade } });
  }

  private openService(name: string): void {
    const flow = flows.find(({ flowName }) => flowName === name);
    if (flow) this.openFlow(flow);
  }
}
