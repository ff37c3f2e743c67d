/*
 * Fills the generic modal with fixed texts and two buttons: one cancels, the other logs the
 * customer out. `open` and `close` only pass the call on to that modal. Logging out locks its
 * button, waits for the logout, closes the modal and then resets the flow stack.
 */
import { ChangeDetectionStrategy, Component, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowManager } from '#core/flows/flow-manager';
import { QuiButtonModule } from '#kit/display/button/button.component';

import { LoginFacade } from '../session/login.facade';
import { GenericInfoModalComponent } from './generic-info-modal.component';

/** Tells a customer who logged in with a card that something needs the full login, and leads there. */
@Component({
  selector: 'app-unavailable-in-fast-login',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-info-modal
      icon="exclamation-circle"
      iconType="logOut"
      [closeOnBackdropClicked]="true"
      [title]="'private.dashboard.unavailable_in_fast_login.title' | translate"
      [subtitle]="'private.dashboard.unavailable_in_fast_login.description' | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [disabled]="isLeaving()"
          [text]="'private.dashboard.unavailable_in_fast_login.login' | translate"
          (execute)="logOut()"
        />
        <qui-button type="full" [text]="'common.buttons.cancel' | translate" (execute)="close()" />
      </ng-template>
    </app-generic-info-modal>
  `,
})
export class UnavailableInFastLoginComponent {
  private readonly loginFacade = inject(LoginFacade);
  private readonly flowManager = inject(FlowManager);
  /**
   * Available once the view has been created, so `open` must not be called earlier.
   */
  private readonly modal = viewChild.required(GenericInfoModalComponent);

  /**
   * Disables the login button while the logout runs, so a second tap cannot start another one.
   */
  protected readonly isLeaving = signal(false);

  open(): void {
    this.modal().open();
  }
  close(): void {
    this.modal().close();
  }

  protected async logOut(): Promise<void> {
    this.isLeaving.set(true);
    // The steps below wait for this: the modal stays in view during the logout, and the flows are
    // reset only after it.
    await this.loginFacade.doLogout();
    this.isLeaving.set(false);
    this.close();
    await this.flowManager.resetFlowStack();
  }
}
