/*
 * Shows the token's serial number and activation code, takes the registration code, and then has
 * the bank's call confirm the activation. A valid form starts the facade's activation; its success
 * opens a sheet with the callback component, and only when that reports activated does the flow
 * get Confirm. The facade carries the shared state: the token on display and the draft that the
 * form is kept in.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, viewChild } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { VeltraTokenFacade } from '../veltra-token.facade';
import { EserviceVeltraCallbackComponent } from './veltra-callback.component';

/**
 * Accepts a registration code only if it is filled in and made of digits: "12a" fails the first
 * validator, an empty field the second.
 */
class TokenActivationFormModel extends QuiFormModel {
  readonly registrationCode = new QuiTextFieldModel({
    id: 'registrationCode',
    label: translated('private.e_service_veltra.registration_code'),
    validators: [QuiValidators.onlyNumbers, QuiValidators.required],
  });

  constructor() {
    super();
    // Called here because registrationCode is assigned only after super() returns, so the base
    // constructor can't see it yet.
    this.init();
  }
}

/** The numbers for the token app, the code that it answers with, and then the bank's call. */
@Component({
  selector: 'app-eservice-veltra-activation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    EserviceVeltraCallbackComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiFormModule,
    QuiTextFieldModule,
  ],
  template: `
    <app-page
      heading="private.e_service_veltra.activation.title"
      lead="private.e_service_veltra.activation.description"
      nextId="confirm"
      nextText="private.e_service_veltra.activation.activate"
      (next)="confirm()"
    >
      <app-detail-rows [rows]="rows" />
      <qui-form (submit)="confirm()"><qui-text-field [model]="form.registrationCode" /></qui-form>
    </app-page>
    <app-generic-hub-container #sheet heading="private.e_service_veltra.callback.title">
      @if (sheet.isOpen()) {
        <app-eservice-veltra-callback (activated)="onTokenActivated()" />
      }
    </app-generic-hub-container>
  `,
})
export class EServiceVeltraActivationView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(VeltraTokenFacade);
  /**
   * A required view query throws if read before the view exists, so it is read only inside
   * callbacks and methods that run later.
   */
  private readonly callbackHub = viewChild.required(GenericHubContainerComponent);
  /**
   * Success opens the sheet instead of sending an event, so the customer stays on this step until
   * the call has been dealt with.
   */
  private readonly confirmActivation = pageAction(() => this.facade.doActivateToken(), {
    next: () => this.callbackHub().openHub(),
  });

  protected readonly form = new TokenActivationFormModel().keepIn(this.facade.draft);
  /**
   * Read once, when the page is created, so the facade must hold the token by then; without one,
   * both values are undefined. The facade field has to stay above this one and the form, since
   * fields are set in order.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.e_service_veltra.serial_number', value: this.facade.token?.serialNumber },
    { label: 'private.e_service_veltra.activation_code', value: this.facade.token?.activationCode },
  ];

  constructor() {
    // Ties the form's life to the page, so that it is disposed of when the page is destroyed.
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  /**
   * Serves both the page's button and the form's own submit. Errors are shown first, so a press
   * with an invalid code explains itself and stops there.
   */
  protected confirm(): void {
    this.form.showErrorsInView();
    if (this.form.getValid()) this.confirmActivation.run();
  }

  /**
   * Closes the sheet before the flow moves on. The callback component exists only while the sheet
   * is open, so closing also removes it.
   */
  protected onTokenActivated(): void {
    this.callbackHub().closeHub();
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
