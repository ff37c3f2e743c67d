/*
 * Steers the customer through an early settlement by turning the events of its pages into moves
 * between steps. The `...Process` methods state where Back and Next lead from their step and pass
 * the event to one shared helper. The path forks on a flag in the facade's draft, so the same step
 * can have different neighbours. The flow refuses to start without a lease, and clears the draft
 * when it finishes or is cancelled.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateGovernmentPayment } from '#features/government/government.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { privateCarRegistration } from '#features/vehicles/vehicles.flow-names';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';

import { EARLY_SETTLEMENT_FLOWS } from '../leases.flow-names';
import { EarlySettlementFacade } from './early-settlement.facade';
import type { EarlySettlementRejectionType } from './rejection';

const { steps } = EARLY_SETTLEMENT_FLOWS;

/**
 * From an own account: conditions, details, payment, documents, delivery, review, success.
 * Through Sadad: conditions, details, payment, review, the quote on `success`, documents, delivery, success.
 */
@FlowOf(EARLY_SETTLEMENT_FLOWS)
export class PrivateEarlySettlementFlow extends FlowBase {
  private readonly deliveryAddress = inject(DeliveryAddressFacade);
  private readonly facade = inject(EarlySettlementFacade);

  /**
   * Read afresh for each event, because the flag is set when the first page has loaded the
   * accounts, which is after the flow has started.
   */
  private get paysFromAccount(): boolean {
    return this.facade.draft.isORLACustomer;
  }

  override async start(): Promise<FlowAnswer> {
    const { lease, fromTabLeaseNotification } = this.facade.draft;
    // The lease must be in the draft beforehand, through `startSettlement` or `resumeFromNotice`.
    if (!lease) return FLOW_REFUSED;
    this.deliveryAddress.reset();
    // After a notice the quote already exists, so the run begins on the page that shows it and
    // skips conditions, details, payment and review.
    return fromTabLeaseNotification ? { name: steps.success, transition: Transition.Forward } : FLOW_NOOP;
  }

  /** The registration may have been renewed meanwhile: its rejection would offer to pay for it again. */
  override async resume(): Promise<FlowAnswer> {
    // Compared by its ending, so that any reason with this suffix counts whatever precedes it.
    // Without a rejection the result is undefined and the step stays.
    const wasAboutRegistration = this.facade.draft.rejectionType?.endsWith('RenewCarRegistration');
    return this.step === steps.rejections && wasAboutRegistration ? { name: steps.earlySettlementMain } : FLOW_NOOP;
  }

  override async finish(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.facade.reset();
  }

  earlySettlementMainProcess(event: FlowEvent): void {
    if (event.name === privateGovernmentPayment.flowName) this.openFlow(privateGovernmentPayment);
    this.walk(event, { next: steps.details });
  }

  rejectionsProcess(event: FlowEvent): void {
    if (event.name === privateCarRegistration.flowName) this.openFlow(privateCarRegistration);
    if (event.name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
    this.walk(event, {});
  }

  detailsProcess(event: FlowEvent): void {
    this.walk(event, { back: steps.earlySettlementMain, next: steps.payment });
  }

  paymentProcess(event: FlowEvent): void {
    this.walk(event, { back: steps.details, next: this.paysFromAccount ? steps.documents : steps.review });
  }

  documentsProcess(event: FlowEvent): void {
    // A Sadad payer reaches the documents from the quote, so Back returns there instead of to the
    // payment.
    this.walk(event, { back: this.paysFromAccount ? steps.payment : steps.success, next: steps.delivery });
  }

  deliveryProcess(event: FlowEvent): void {
    if (event.name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, { isPermanentAddress: false });
    this.walk(event, { back: steps.documents, next: this.paysFromAccount ? steps.review : steps.success });
  }

  reviewProcess(event: FlowEvent): void {
    // The review names its target instead of sending Next, and a plain Next does nothing here. It
    // can also jump back to delivery or payment.
    if (event.name === steps.success) this.goForward(event.name);
    if (event.name === steps.delivery || event.name === steps.payment) this.goBack(event.name);
    this.walk(event, { back: this.paysFromAccount ? steps.delivery : steps.payment });
  }

  successProcess(event: FlowEvent): void {
    if (event.name === steps.documents) this.goForward(event.name);
    this.walk(event, {});
  }

  /** What all steps have in common. Without a step before, Back ends the flow. */
  private walk({ name, data }: FlowEvent, { back, next }: { back?: string; next?: string }): void {
    // Next without a target is ignored. Back with a target goes there, as from details to the
    // conditions; on `success`, which has none, it ends the flow just as Cancel does.
    if (name === FlowEvents.Next && next) this.goForward(next);
    if (name === steps.rejections) this.reject(data);
    if (name === FlowEvents.Back && back) this.goBack(back);
    else if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  private reject(data: FlowData): void {
    // Kept in the draft as well as passed on, because `resume` looks there for the reason.
    this.facade.draft.rejectionType = data['rejectionType'] as EarlySettlementRejectionType;
    this.goForward(steps.rejections, data);
  }
}
