import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { AppStoreService } from '#app/labels/app-store.service';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';

import { UserCreatedPageComponent } from '../../../user-created-page.component';
import { OnBoardingFacade } from '../../onboarding.facade';

/** The end of onboarding: the customer can log in now. */
@Component({
  selector: 'app-user-created-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [UserCreatedPageComponent],
  template: `<app-user-created-page [username]="username" (done)="confirm()" />`,
})
export class OnboardingUserCreatedViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly store = inject(AppStoreService);

  protected readonly username = inject(OnBoardingFacade).postCreateUserAuthResponse.value?.username ?? '';

  protected confirm(): void {
    this.store.setItem('onboarding-complete-true', this.username); // the login page fills it in
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
