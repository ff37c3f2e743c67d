import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateActivateCreditCardInstallment } from '../credit-cards.flow-names';
import { InstallmentFacade } from './installment.facade';

const { steps } = privateActivateCreditCardInstallment;

/** Its start data may name a purchase by `itemId`, whose sheet then opens. */
@FlowOf(privateActivateCreditCardInstallment)
export class PrivateActivateCreditCardInstallmentFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(InstallmentFacade);

  override async start(data: FlowData): Promise<FlowAnswer> {
    const answer = await super.start(data);
    this.facade.draft.itemIdToShow = data['itemId'];
    return answer;
  }

  installmentTransactionProcess({ name }: FlowEvent): void {
    if (name === steps.convertToInstallment) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  convertToInstallmentProcess({ name }: FlowEvent): void {
    if (name === steps.stepOneInstallment) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.returnToList();
  }

  stepOneInstallmentProcess({ name }: FlowEvent): void {
    if (name === steps.stepTwoInstallment) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.convertToInstallment);
    if (name === FlowEvents.Cancel) this.returnToList();
  }

  stepTwoInstallmentProcess({ name }: FlowEvent): void {
    if (name === steps.stepThreeInstallment) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.stepOneInstallment);
    if (name === FlowEvents.Cancel) this.returnToList();
  }

  stepThreeInstallmentProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.leave(Transition.None);
  }

  private returnToList(): void {
    const { draft } = this.facade;
    draft.itemIdToShow = draft.selectedTransaction?.itemId;
    draft.choosePlan(undefined);
    void this.startStep(steps.installmentTransaction, { extras: { transition: Transition.Fade } });
  }
}
