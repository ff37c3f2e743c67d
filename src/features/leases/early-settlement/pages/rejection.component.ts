/*
 * Turns the draft's rejection type into a result page with a title, an explanation, a look and
 * sometimes a button into another flow. A lookup table holds all the wording and the ways out, so
 * the component has no branches of its own. Both ways of leaving the page are events to the active
 * flow: the name of another flow, or Cancel.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { privateCarRegistration } from '#features/vehicles/vehicles.flow-names';
import { GenericResultPageComponent, type ResultLook } from '#shared/results/generic-result-page.component';

import { EarlySettlementFacade } from '../early-settlement.facade';
import type { EarlySettlementRejectionType } from '../rejection';

/**
 * Shared by both reasons that involve an expired registration, also the one with fines on top.
 */
const renewal = {
  flowName: privateCarRegistration.flowName,
  text: 'private.earlySettlement.actions.renew_car_registration',
};
const care = { flowName: privateSettingsDashboard.flowName, text: 'private.earlySettlement.actions.customer_care' };

/**
 * Without `wayOut` the page gets no action text. The template's `reason.wayOut!` relies on this:
 * the action must not fire for a reason that has none, such as `TrafficFine`.
 */
interface Reason {
  title: string;
  desc: string;
  look: ResultLook;
  wayOut?: { flowName: string; text: string };
}

/**
 * Typed by the full union, so a new rejection type won't compile until it has its texts and look
 * here.
 */
const REASONS: Record<EarlySettlementRejectionType, Reason> = {
  RenewCarRegistration: {
    title: 'private.earlySettlement.rejections.renew_car.title',
    desc: 'private.earlySettlement.rejections.renew_car.subtitle',
    look: 'info',
    wayOut: renewal,
  },
  TrafficFineAndRenewCarRegistration: {
    title: 'private.earlySettlement.rejections.pay_traffic_renew.title',
    desc: 'private.earlySettlement.rejections.pay_traffic_renew.subtitle',
    look: 'info',
    wayOut: renewal,
  },
  TrafficFine: {
    title: 'private.earlySettlement.rejections.pay_traffic_fines.title',
    desc: 'private.earlySettlement.rejections.pay_traffic_fines.subtitle',
    look: 'info',
  },
  RegistrationUnsuccessful: {
    title: 'private.earlySettlement.rejections.early_settlement_unsuccessful.title',
    desc: 'private.earlySettlement.rejections.early_settlement_unsuccessful.subtitle',
    look: 'failure',
    wayOut: care,
  },
  PaymentNotFound: {
    title: 'private.earlySettlement.rejections.payment_not_found.title',
    desc: 'private.earlySettlement.rejections.payment_not_found.subtitle',
    look: 'pending',
    wayOut: care,
  },
};

/** Why the settlement stops here, and the way out. */
@Component({
  selector: 'app-early-settlement-rejections-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [iconType]="reason.look"
      [title]="reason.title"
      [desc]="reason.desc"
      [params]="{ message }"
      [actionText]="reason.wayOut?.text"
      (action)="open(reason.wayOut!.flowName)"
      (done)="done()"
    />
  `,
})
export class EarlySettlementRejectionsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once at creation, so the type must be on the draft before this page opens. If none is
   * set, the general refusal is shown, with customer care as its way out.
   */
  protected readonly reason = REASONS[inject(EarlySettlementFacade).draft.rejectionType ?? 'RegistrationUnsuccessful'];

  /**
   * Passed to the texts as a parameter. Of the English rejection texts only the one for
   * `RegistrationUnsuccessful` has a place for it. The fallback keeps the parameter a string when
   * the event carried no message.
   */
  protected readonly message = this.activeFlow.getData<string>('message') ?? '';

  /**
   * Here the event's name is the name of a flow, not one of the `FlowEvents`:
   * `RenewCarRegistration`, for example, sends the name of the car registration flow.
   */
  protected open(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  /**
   * Leaves with Cancel, as the success page does too, since no further step follows from here.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
