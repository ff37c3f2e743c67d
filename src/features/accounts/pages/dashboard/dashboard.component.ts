/*
 * Shows the full name from the current login data and a button that logs the customer out.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { Logout } from '#app/session/logout';
import { LoginFacade } from '#features/public/auth/login.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';

/** Who is logged in, and the way out. */
@Component({
  selector: 'app-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `
    <h1>{{ user()?.fullName }}</h1>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'private.dashboard.logout.button' | translate"
      (execute)="logout.logOut()"
    />
  `,
  styles: 'h1 { padding-block: var(--space-10); font-size: var(--text-2xl); }',
})
export class DashboardComponent {
  protected readonly logout = inject(Logout);
  /**
   * Undefined until the stream gives a value, so the heading is empty at first if nothing comes at
   * once. toSignal() subscribes here and ends the subscription with the component.
   */
  protected readonly user = toSignal(inject(LoginFacade).userDataResponse.current$);
}
