/*
 * Leads a customer through a transfer by turning page events into calls of `goForward`, `goBack`,
 * `openFlow` or `endFlow`. Each `...Process` method carries the name of a step and tests the
 * event's name, so a name it doesn't test for has no effect there. The transfer itself is kept in
 * `TransfersFacade`: `start` opens it, `finish` ends it and `cancel` resets it. In between, going
 * back undoes what the step being left had settled, such as the chosen beneficiary or the transfer
 * awaiting confirmation.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privatePersonalInfoManage } from '#features/personal-info/personal-info.flow-names';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { ActionCover } from '#shared/page/action-cover';

import { privateAddBeneficiary } from './add-beneficiary/add-beneficiary.flow-names';
import { privateCharity } from './charity/charity.flow-names';
import { TransfersFacade } from './transfers.facade';
import { privateTransfers } from './transfers.flow-names';

const { steps } = privateTransfers;

/** Amount, recipient, details, confirmation, result. */
@FlowOf(privateTransfers)
export class PrivateTransfersFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly cover = inject(ActionCover);
  private readonly facade = inject(TransfersFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.startTransfer(this.accountsFacade.selectedAccount);
    return FLOW_NOOP;
  }

  /** Somebody new may have been paid meanwhile. Going on with them from the selection would pay them again. */
  override async resume(data: FlowData): Promise<FlowAnswer> {
    return data['isPaid'] ? { name: steps.transferSuccess } : FLOW_NOOP;
  }

  override async finish(): Promise<FlowAnswer> {
    this.facade.endTransfer();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.facade.reset();
  }

  amountPageProcess({ name }: FlowEvent): void {
    if (name === steps.beneficiarySelection) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  beneficiarySelectionProcess({ name }: FlowEvent): void {
    const { draft } = this.facade;
    if (name === steps.detailsPage) this.goForward(name);
    if (name === privateCharity.flowName) this.openFlow(privateCharity);
    if (name === privatePersonalInfoManage.flowName) this.openFlow(privatePersonalInfoManage);
    if (name === FlowEvents.Cancel) this.endFlow();
    if (name === privateAddBeneficiary.flowName) {
      // The old choice goes before the other flow opens, so that the draft doesn't still hold it
      // when the customer comes back.
      draft.choose(undefined);
      this.openFlow(privateAddBeneficiary);
    }
    if (name === FlowEvents.Back) {
      draft.choose(undefined);
      this.goBack(steps.amountPage);
    }
  }

  detailsPageProcess({ name }: FlowEvent): void {
    if (name === steps.confirmTransfer || name === steps.confirmSchedule) this.goForward(name);
    if (name === FlowEvents.Back) {
      // Dropped here because the selection page is where a beneficiary gets chosen again.
      this.facade.draft.choose(undefined);
      this.goBack(steps.beneficiarySelection);
    }
  }

  confirmTransferProcess({ name }: FlowEvent): void {
    if (name === steps.transferSuccess || name === steps.transferFailed) this.goForward(name);
    if (name === FlowEvents.Back) {
      // The page changes only when `cancelTransfer` emits, so the details can't be edited while
      // the old transfer is still being cancelled.
      this.cover.waitFor(this.facade.cancelTransfer().subscribe(() => this.goBack(steps.detailsPage)));
    }
  }

  confirmScheduleProcess(event: FlowEvent): void {
    // A schedule leaves by the same routes as an immediate transfer, so Back cancels it too before
    // the details return.
    this.confirmTransferProcess(event);
  }

  transferSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
    if (name === steps.amountPage) {
      // The argument is worked out before `startTransfer` runs, so the payer still comes from the
      // finished transfer. Only a draft without a payer account falls back to the selected one.
      this.facade.startTransfer(this.facade.draft.payer.account() ?? this.accountsFacade.selectedAccount);
      this.goForward(name);
    }
  }

  transferFailedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
    // Unlike Back on the details page, this keeps the chosen beneficiary, so the same transfer can
    // be tried again.
    if (name === steps.detailsPage) this.goBack(name);
    if (name === steps.transferSuccess) this.goForward(name);
  }
}
