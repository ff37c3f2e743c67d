import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { EsalFacade } from './esal.facade';
import { privateActivateEsal } from './esal.flow-names';
import { type NewPaymentType } from './esal.types';

const { steps } = privateActivateEsal;

@FlowOf(privateActivateEsal)
export class PrivateActivateEsalFlow extends FlowBase {
  private readonly facade = inject(EsalFacade);
  /** The page that opened the new payment, and that it returns to. None when the flow began there. */
  private opener?: string;
  /** The page that confirmed the payment, and that confirms a retry. */
  private review: string = steps.invoicePaymentSummary;

  override async start(data?: FlowData): Promise<FlowAnswer> {
    this.facade.reset();
    this.opener = undefined;
    const name = [steps.newEsalPayment, steps.payerIdMaintenance].find((step) => step === data?.['step']);
    return name ? { name, transition: Transition.Forward } : FLOW_NOOP;
  }

  esalDashboardProcess({ name }: FlowEvent): void {
    if (name === steps.invoicePayment) this.goForward(name);
    if (name === steps.newEsalPayment) this.openNewPayment();
    if (name === FlowEvents.Back) this.endFlow();
  }

  invoicePaymentProcess({ name }: FlowEvent): void {
    if (name === steps.invoicePaymentSummary) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.goBack(steps.esalDashboard);
  }

  invoicePaymentSummaryProcess({ name }: FlowEvent): void {
    this.followReview(name);
    if (name === FlowEvents.Back) this.goBack(steps.invoicePayment);
  }

  invoicePaymentSuccessProcess({ name }: FlowEvent): void {
    if (name === steps.esalDashboard) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  invoicePaymentFailedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(this.review);
    if (name === steps.esalDashboard || name === FlowEvents.Back) this.goForward(steps.esalDashboard);
  }

  newEsalPaymentProcess({ name }: FlowEvent): void {
    if (name === steps.newEsalReview || name === steps.newEsalYourInvoice) this.goForward(name);
    if (name !== FlowEvents.Cancel && name !== FlowEvents.Back) return;
    if (this.opener) this.goBack(this.opener);
    else this.endFlow();
  }

  newEsalYourInvoiceProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.newEsalReview);
    if (name === FlowEvents.Back) this.goBack(steps.newEsalPayment);
    if (name === FlowEvents.Cancel) this.goBack(steps.esalDashboard);
  }

  newEsalReviewProcess({ name }: FlowEvent): void {
    this.followReview(name);
    if (name === FlowEvents.Confirm) this.goForward(steps.newEsalSuccess);
    if (name === FlowEvents.Back)
      this.goBack(this.facade.draft.paymentType === 'invoice' ? steps.newEsalYourInvoice : steps.newEsalPayment);
  }

  newEsalSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.goForward(this.opener ?? steps.esalDashboard);
  }

  payerIdMaintenanceProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(steps.payerIdMaintenanceSuccess);
    if (name === steps.newEsalPayment) this.openNewPayment('payer');
    if (name === FlowEvents.Back) this.endFlow();
  }

  payerIdMaintenanceSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.goBack(steps.payerIdMaintenance);
  }

  private openNewPayment(type?: NewPaymentType): void {
    this.opener = this.step;
    this.facade.startNewPayment(type);
    this.goForward(steps.newEsalPayment);
  }

  private followReview(name: string): void {
    this.review = this.step;
    if (name === steps.invoicePaymentSuccess || name === steps.invoicePaymentFailed) this.goForward(name);
    if (name === FlowEvents.Cancel) this.goBack(steps.esalDashboard);
  }
}
