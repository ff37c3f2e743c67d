import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ModalComponent } from '#shared/results/modal.component';
import { RememberedCustomer } from '#shared/session/remembered-customer';

import { BiometricErrorCode, BiometricErrorMessages } from './biometric-errors.types';

/** For a modal: asks whether this phone may greet the customer by name, so that the password alone logs in. */
@Component({
  selector: 'app-remember-me-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ModalComponent, TranslatePipe],
  template: `
    <app-modal
      icon="user"
      [title]="'public.auth.components.rememberMe.title' | translate"
      [subtitle]="(retry() ? permissionHint : 'public.auth.components.rememberMe.subtitle') | translate"
      [actionButtonText]="'public.auth.components.rememberMe.accept' | translate"
      [rejectButtonText]="'public.auth.components.rememberMe.decline' | translate"
      (action)="writeUsername()"
      (close)="end.emit(false)"
    />
  `,
})
export class RememberMeComponent {
  private readonly remembered = inject(RememberedCustomer);

  readonly username = input.required<string>();
  readonly firstName = input('');
  readonly fullName = input('');
  /** The customer is asked again, after the phone has refused the app its finger or face sensor. */
  readonly retry = input(false);

  /** Whether the phone remembers the customer now. */
  readonly end = output<boolean>();

  protected readonly permissionHint = BiometricErrorMessages[BiometricErrorCode.PERMISSION_NOT_GRANTED];

  protected writeUsername(): void {
    const username = this.username();
    this.remembered
      .remember({ username, firstName: this.firstName(), fullName: this.fullName() || username })
      .subscribe(() => this.end.emit(true));
  }
}
