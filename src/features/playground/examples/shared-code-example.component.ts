/*
 * Opens a sheet with a code entry and plays the part of the server that would check the code. The
 * entry writes into a shared form model, and its complete event leads to the check, which sets a
 * mark, waits a moment and then clears up. The entry exists while the sheet is open, whereas form
 * and signals live in this component and so outlast a closing.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { CodeEntryComponent, type CodeMark } from '#shared/second-factor/code-entry.component';
import { MfaFormModel } from '#shared/second-factor/mfa-form.model';

/** The sheet that asks for a one-time code. 1234 and 123456 are right here, nothing is sent. */
@Component({
  selector: 'app-shared-code-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CodeEntryComponent, GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  providers: [BusyIndicatorService],
  template: `
    <p class="c-playground-subtitle">{{ 'playground.shared.code-hint' | translate }}</p>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="hub.openHub()"
    />
    <app-generic-hub-container #hub [disableClose]="true" [top]="5">
      @if (hub.isOpen()) {
        <app-code-entry
          phoneNumber="+966 *** *** 123"
          [busyIndicator]="busyIndicator"
          [canUseToken]="true"
          [form]="form"
          [mark]="mark()"
          [method]="method()"
          [secondsLeft]="secondsLeft()"
          [wrongMessage]="wrongMessage()"
          (complete)="check(hub)"
          (giveUp)="hub.closeHub()"
          (resend)="secondsLeft.set(42)"
          (useSms)="method.set('OTP')"
          (useToken)="method.set('TOKEN')"
        />
      }
    </app-generic-hub-container>
  `,
})
export class SharedCodeExampleComponent {
  protected readonly busyIndicator = inject(BusyIndicatorService);
  protected readonly form = new MfaFormModel();
  protected readonly mark = signal<CodeMark>(undefined);
  protected readonly method = signal('OTP');
  /**
   * Nothing in this class counts it down: it starts at 42, a check sets it to 0, and a resend puts
   * it back to 42.
   */
  protected readonly secondsLeft = signal(42);
  protected readonly wrongMessage = signal('');

  protected check(hub: GenericHubContainerComponent): void {
    // The SMS code wins when it is not empty, otherwise the token code is compared. The result is
    // kept in a constant because the form is cleared before the timer needs it.
    const isRight = ['1234', '123456'].includes(this.form.otpCode.value || this.form.tokenCode.value);
    this.mark.set(isRight ? 'right' : 'wrong');
    this.secondsLeft.set(0);
    // The mark stays visible for 800 ms. After that both outcomes reset mark and form, but a wrong
    // code leaves the sheet open for another try.
    setTimeout(() => {
      this.mark.set(undefined);
      this.form.clear();
      if (isRight) hub.closeHub();
    }, 800);
  }
}
