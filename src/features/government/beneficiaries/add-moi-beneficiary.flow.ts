/*
 * Leads through adding a beneficiary: form, review and success. Going forward is triggered by an
 * event named after the next step, while leaving and going back use the general events.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateAddBeneficiary } from '../government.flow-names';
import { MoiBeneficiariesFacade } from './moi-beneficiaries.facade';

const { steps } = privateAddBeneficiary;

@FlowOf(privateAddBeneficiary)
export class PrivateAddMoiBeneficiaryFlow extends FlowBase {
  private readonly facade = inject(MoiBeneficiariesFacade);

  override async start(): Promise<FlowAnswer> {
    // Comes before the first step, because the form binds itself to the facade's draft when it is
    // created and would otherwise take up the earlier one.
    this.facade.reset();
    return FLOW_NOOP;
  }

  addBeneficiaryFormProcess({ name }: FlowEvent): void {
    if (name === steps.review) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.addBeneficiaryForm);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
