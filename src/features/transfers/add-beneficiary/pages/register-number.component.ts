/*
 * Tells customers that their own number is not registered for payments by mobile number and, where
 * the menu options allow it, offers a button that starts the registration flow. In a session
 * opened by fast login the button opens a notice instead of the flow.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { eServicesMenuOptions } from '#features/e-services/e-services.options';
import { register } from '#features/e-services/p2p/e-service-p2p.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { UnavailableInFastLoginComponent } from '#shared/results/unavailable-in-fast-login.component';
import { LoginFacade } from '#shared/session/login.facade';

/** Only whose own number takes part in payments by mobile number can pay by one. Leads to the registration. */
@Component({
  selector: 'app-register-number',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, QuiButtonModule, TranslatePipe, UnavailableInFastLoginComponent],
  template: `
    <app-missing-content
      icon="mobile"
      heading="private.addTransfersBeneficiary.disabledP2pUser.title"
      text="private.addTransfersBeneficiary.disabledP2pUser.subtitle"
    >
      @if (mayRegister) {
        <qui-button
          typeStyle="primary"
          data-test="register-number"
          [text]="'private.addTransfersBeneficiary.payWithMobileP2P.registerP2pUser' | translate"
          (execute)="register()"
        />
      }
    </app-missing-content>
    <app-unavailable-in-fast-login />
  `,
})
export class RegisterNumberComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly loginFacade = inject(LoginFacade);
  private readonly unavailable = viewChild.required(UnavailableInFastLoginComponent);

  /**
   * Evaluated while the component is built. A falsy answer leaves out only the button; the message
   * stays.
   */
  protected readonly mayRegister = inject(MenuOptionsFacade).getEnabledFeatures(
    eServicesMenuOptions,
    MenuOptionIds.Settings.Panel2.E_services.Services.P2p,
  );

  /**
   * Inside the method the bare name register still means the imported flow names, because the
   * method itself is reachable only through this.
   */
  protected register(): void {
    // The required view child may be read here because a click can only come after the view has
    // been rendered. Reading it in the constructor would throw.
    if (this.loginFacade.isFastLogin) this.unavailable().open();
    else this.activeFlow.sendEvent({ name: register.flowName });
  }
}
