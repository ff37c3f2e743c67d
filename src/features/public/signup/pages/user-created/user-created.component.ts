/*
 * Passes the user name just registered to the shared result page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { UserCreatedPageComponent } from '../../../user-created-page.component';
import { SignUpFacade } from '../../signup.facade';

/** The customer has a user name now. */
@Component({
  selector: 'app-user-created-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [UserCreatedPageComponent],
  template: `<app-user-created-page [username]="username" />`,
})
export class SignupUserCreatedViewComponent {
  /**
   * Read once on creation, so the page keeps the name even after the flow resets the facade; a
   * missing value becomes an empty string.
   */
  protected readonly username = inject(SignUpFacade).username.value ?? '';
}
