/*
 * Shows the shared page for a created user, with the user name taken from the facade's response.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { UserCreatedPageComponent } from '../../../user-created-page.component';
import { OnBoardingFacade } from '../../onboarding.facade';

/** The end of onboarding: the customer can log in now. */
@Component({
  selector: 'app-user-created-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [UserCreatedPageComponent],
  template: `<app-user-created-page title="public.onboarding.userCreated.welcome" [username]="username" />`,
})
export class OnboardingUserCreatedViewComponent {
  /**
   * Read once, when the component is created. Without a response or a name the page gets an empty
   * string, not undefined.
   */
  protected readonly username = inject(OnBoardingFacade).postCreateUserAuthResponse.value?.username ?? '';
}
