/*
 * Ends the token journeys with a shared result page. The inner component takes translation keys
 * for the outcome and the description, and reports done to the active flow as Success. Two thin
 * views set those keys, one for activation and one for removal, so that a journey can name a page
 * that needs no inputs.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** How both journeys of the token end. */
@Component({
  selector: 'app-eservice-veltra-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `<app-generic-result-page
    title="private.e_service_veltra.success"
    [desc]="description()"
    [params]="{ state: state() | translate }"
    (done)="done()"
  />`,
})
export class EserviceVeltraSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /** The key of the word that says in the title what became of the token. */
  readonly state = input.required<string>();
  /**
   * A translation key as well, but handed on untranslated, while state is translated in the
   * template before it becomes a parameter.
   */
  readonly description = input.required<string>();

  /**
   * Both token flows answer Success in their success step by ending the flow.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}

/**
 * The success page of the activation journey.
 */
@Component({
  selector: 'app-eservice-veltra-activation-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [EserviceVeltraSuccessComponent],
  template: `<app-eservice-veltra-success
    state="private.e_service_veltra.states.activated"
    description="private.e_service_veltra.activation_success"
  />`,
})
export class EServiceVeltraActivationSuccessView {}

/**
 * The success page of the modification journey, reached from the status step after the token has
 * been deactivated.
 */
@Component({
  selector: 'app-eservice-veltra-deactivate-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [EserviceVeltraSuccessComponent],
  template: `<app-eservice-veltra-success
    state="private.e_service_veltra.states.removed"
    description="private.e_service_veltra.deactivation_success"
  />`,
})
export class EServiceVeltraDeactivateSuccessView {}
