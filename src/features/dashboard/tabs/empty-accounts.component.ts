/*
 * Greets a customer without an account and decides between projected content and a button for
 * activating the account. Two answers steer it: whether the customer can activate an account at
 * all, and whether that has been done, which is undefined until known. While the second is open
 * for a customer who can activate, neither the content nor the button appears. The button first
 * opens a confirmation, and only its primary button sends the event.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { ActivateAccountFacade } from '#features/merged-bank/activate-account.facade';
import { privateActivateAccount } from '#features/merged-bank/merged-bank.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { LoginFacade } from '#shared/session/login.facade';
import { friendlyName } from '#shared/wording/friendly-name';

import { MergedBankMove } from '../merged-bank/merged-bank-move';

/** The dashboard of a customer who has no account: offers the first one, or what is placed inside. */
@Component({
  selector: 'app-empty-accounts',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, QuiButtonModule, TranslatePipe],
  template: `
    <h2>{{ 'private.dashboard.hey_name' | translate: { name: name() } }}</h2>
    @if (shownMessage(); as key) {
      <p>{{ key | translate }}</p>
    }
    @if (isActivated() === true || !canActivate()) {
      <ng-content />
    } @else if (isActivated() === false) {
      <qui-button
        type="full"
        typeStyle="tertiary"
        leftIcon="lock-fill"
        [text]="'private.dashboard.buttons.activateAccount' | translate"
        (execute)="confirmation.open()"
      />
    }
    <app-generic-info-modal
      #confirmation
      icon="lock-fill"
      [title]="'private.dashboard.activate_account_confirmation.title' | translate"
      [subtitle]="'private.dashboard.activate_account_confirmation.subtitle' | translate"
    >
      <ng-template #buttonsTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'private.dashboard.activate_account_confirmation.buttons.activate_account' | translate"
          (execute)="confirmation.close(); doActivateAccount()"
        />
        <qui-button type="full" [text]="'common.buttons.cancel' | translate" (execute)="confirmation.close()" />
      </ng-template>
    </app-generic-info-modal>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
      padding: var(--space-6) var(--space-5);
      border-radius: var(--radius-l);
      background: var(--sand-0);
      box-shadow: var(--shadow-1);
    }

    // Shows nothing here: no gap for it.
    app-generic-info-modal {
      position: absolute;
    }
  `,
})
export class EmptyAccountsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Undefined until the user data has arrived, so the name has to be worked out without it at
   * first.
   */
  private readonly user = toSignal(inject(LoginFacade).userDataResponse.valueNotNull$);

  /** The key of what the open tab has to say. */
  readonly message = input<string>();
  /** The same for a customer whose first account the bank may still be reviewing. */
  readonly appliedMessage = input<string>();

  protected readonly name = computed(() => friendlyName(this.user()?.firstName));
  /**
   * The signal itself is taken over, not its value, so later changes reach the template.
   */
  protected readonly canActivate = inject(MergedBankMove).canActivateAccount;
  /**
   * The template compares with true and false explicitly, because undefined means that there is no
   * answer yet.
   */
  protected readonly isActivated = toSignal(inject(ActivateAccountFacade).getIsAccountActivated());
  /**
   * The plain message applies if the customer can't activate an account or the tab gave no
   * appliedMessage. Otherwise the activation state decides: undefined shows nothing, true shows
   * appliedMessage, and false shows the text about activating. Waiting at undefined avoids showing
   * a text that the answer would replace.
   */
  protected readonly shownMessage = computed(() => {
    const applied = this.canActivate() && this.appliedMessage();
    if (!applied) return this.message();
    if (this.isActivated() === undefined) return undefined;
    return this.isActivated() ? applied : 'private.dashboard.without_account.activate';
  });

  /**
   * Called from the confirmation's primary button, after the dialog has been told to close.
   */
  protected doActivateAccount(): void {
    this.activeFlow.sendEvent({ name: privateActivateAccount.flowName });
  }
}
