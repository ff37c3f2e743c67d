/*
 * Decides which step follows when a page sends an event. Each method ending in Process answers the
 * events of the step it is named after, and an event it doesn't name leaves the flow where it is.
 * Two things steer the ways back: the entry step kept here, and the facade's mark that a new
 * payment was begun from the payer IDs. The facade also holds the ticked invoices, which some
 * steps clear on leaving.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { EsalFacade } from './esal.facade';
import { privateActivateEsal } from './esal.flow-names';

const { steps } = privateActivateEsal;

@FlowOf(privateActivateEsal)
export class PrivateActivateEsalFlow extends FlowBase {
  private readonly facade = inject(EsalFacade);
  /** The step at which the flow was entered, unless that was the list of invoices. */
  private currentStep?: string;

  override async start(data?: FlowData): Promise<FlowAnswer> {
    this.facade.reset();
    // Just these two steps can be entered directly. Any other step, or no data at all, gives
    // undefined and with it FLOW_NOOP.
    const name = [steps.newEsalPayment, steps.payerIdMaintenance].find((step) => step === data?.['step']);
    this.currentStep = name;
    return name ? { name, transition: Transition.Forward } : FLOW_NOOP;
  }

  esalDashboardProcess({ name }: FlowEvent): void {
    if (name === steps.invoicePayment || name === steps.newEsalPayment) {
      // Called without an argument to drop the mark of an earlier visit to the payer IDs. If it
      // stayed, Back from the new payment would lead there instead of here.
      this.facade.resetNewPayment();
      this.goForward(name);
    }
    if (name === FlowEvents.Back) this.endFlow();
  }

  invoicePaymentProcess({ name }: FlowEvent): void {
    if (name === steps.invoicePaymentSummary) this.goForward(name);
    if (name === FlowEvents.Cancel) this.giveUp();
    if (name === FlowEvents.Back) this.goBack(steps.esalDashboard);
  }

  invoicePaymentSummaryProcess({ name }: FlowEvent): void {
    this.followReview(name);
    if (name === FlowEvents.Back) this.goBack(steps.invoicePayment);
  }

  invoicePaymentSuccessProcess({ name }: FlowEvent): void {
    // Runs before the event is looked at, so the ticks are gone whichever way the customer leaves
    // and the list doesn't offer them again.
    this.facade.choice.clear();
    if (name === steps.esalDashboard) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  invoicePaymentFailedProcess({ name }: FlowEvent): void {
    this.facade.choice.clear();
    if (name === steps.invoicePaymentSummary || name === steps.newEsalReview) this.goForward(name);
    if (name === steps.esalDashboard || name === FlowEvents.Back) this.goForward(steps.esalDashboard);
  }

  newEsalPaymentProcess({ name }: FlowEvent): void {
    if (name === steps.newEsalReview || name === steps.newEsalYourInvoice) this.goForward(name);
    // The payer IDs are tested before the entry step. Entered at payerIdMaintenance, a payment
    // begun there goes back to the payer IDs on Back, but to the invoices on Cancel; entered at
    // newEsalPayment, both end the flow.
    if (name === steps.payerIdMaintenance || this.returnsToPayers(name)) this.goBack(steps.payerIdMaintenance);
    else if (name !== FlowEvents.Cancel && name !== FlowEvents.Back) return;
    else if (this.currentStep === steps.newEsalPayment) this.endFlow();
    else this.goBack(steps.esalDashboard);
  }

  newEsalYourInvoiceProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.newEsalReview);
    if (name === FlowEvents.Back) this.goBack(steps.newEsalPayment);
    if (name === FlowEvents.Cancel) this.goBack(steps.esalDashboard);
  }

  newEsalReviewProcess({ name }: FlowEvent): void {
    this.followReview(name);
    if (name === FlowEvents.Confirm) this.goForward(steps.newEsalSuccess);
    // Only an invoice passed through newEsalYourInvoice on its way here; a payer ID came straight
    // from the form.
    if (name === FlowEvents.Back)
      this.goBack(
        this.facade.selectedEsalNewPaymentType === 'invoice' ? steps.newEsalYourInvoice : steps.newEsalPayment,
      );
  }

  newEsalSuccessProcess({ name }: FlowEvent): void {
    if (name === steps.payerIdMaintenance || this.returnsToPayers(name)) this.goForward(steps.payerIdMaintenance);
    else if (name === FlowEvents.Success || name === FlowEvents.Back)
      void this.startStep(steps.esalDashboard, { extras: { transition: Transition.Fade } });
  }

  payerIdMaintenanceProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(steps.payerIdMaintenanceSuccess);
    if (name === steps.newEsalPayment) {
      // This mark is what returnsToPayers reads later, both in the form and on its success page.
      this.facade.resetNewPayment({ isEsalPayerMaintenance: true });
      this.goForward(name);
    }
    if (name === FlowEvents.Back) this.endFlow();
  }

  payerIdMaintenanceSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.goBack(steps.payerIdMaintenance);
  }

  /** The phone's back button leads where the page's own button does. */
  private returnsToPayers(name: string): boolean {
    return name === FlowEvents.Back && this.facade.isEsalPayerMaintenance;
  }

  /**
   * Shared by both reviews, because the new payment's review shows the same invoice summary and so
   * has to take the same outcomes.
   */
  private followReview(name: string): void {
    if (name === steps.invoicePaymentSuccess || name === steps.invoicePaymentFailed) this.goForward(name);
    if (name === FlowEvents.Cancel) this.giveUp();
  }

  /** Back finds the ticks again; whoever cancels starts afresh. */
  private giveUp(): void {
    this.facade.choice.clear();
    this.goBack(steps.esalDashboard);
  }
}
