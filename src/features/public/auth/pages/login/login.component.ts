import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { switchMap } from 'rxjs';

import { ApplicationFacade } from '#app/application/application.facade';
import { errorBody } from '#core/http/response';
import { QuiButtonComponent } from '#kit/display/button/button.component';
import { QuiShellContainerComponent } from '#kit/shell/shell-container.component';

import { LoginFacade } from '../../login.facade';

/** The shortest road to a session: name, password, code. */
@Component({
  selector: 'app-login',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FormsModule, QuiButtonComponent, QuiShellContainerComponent],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <h1>Orla</h1>
      @if (login.state === 'loggedIn') {
        <p>{{ login.userDataResponse.value?.fullName ?? 'Welcome' }}</p>
        <qui-button type="full" text="Log out" (execute)="login.doLogout()" />
      } @else if (login.state === 'codeOpen') {
        <p>Code sent to {{ login.loginData?.smsOtpPhoneMasked }}</p>
        <input aria-label="Code" [(ngModel)]="code" />
        <qui-button type="full" text="Confirm" (execute)="confirm()" />
      } @else {
        <input aria-label="User name" [(ngModel)]="username" />
        <input aria-label="Password" type="password" [(ngModel)]="password" />
        <qui-button type="full" text="Log in" (execute)="start()" />
      }
      <p role="alert">{{ problem() }}</p>
    </qui-shell-container>
  `,
})
export class LoginComponent {
  protected readonly login = inject(LoginFacade);
  protected readonly username = signal('');
  protected readonly password = signal('');
  protected readonly code = signal('');
  protected readonly problem = signal('');

  constructor() {
    inject(ApplicationFacade).ensureApplicationLoaded();
  }

  protected start(): void {
    this.problem.set('');
    this.login
      .doLogin({ username: this.username(), password: this.password() })
      .pipe(switchMap(() => this.login.getMfa()))
      .subscribe({ error: (failure) => this.problem.set(errorBody(failure).message ?? 'Please try again.') });
  }

  protected confirm(): void {
    this.login.doMfa('OTP', this.code()).subscribe({
      next: () => this.login.getUsersData(),
      error: (failure) => this.problem.set(errorBody(failure).message ?? 'Please try again.'),
    });
  }
}
