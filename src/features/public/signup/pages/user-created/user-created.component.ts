import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { AppStoreService } from '#app/labels/app-store.service';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';

import { UserCreatedPageComponent } from '../../../user-created-page.component';
import { SignUpFacade } from '../../signup.facade';

/** The customer has a user name now. */
@Component({
  selector: 'app-user-created-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [UserCreatedPageComponent],
  template: `<app-user-created-page [username]="username" (done)="confirm()" />`,
})
export class SignupUserCreatedViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly username = inject(SignUpFacade).username.value ?? '';

  constructor() {
    inject(AppStoreService).setItem('onboarding-complete-true', this.username); // the login page fills it in
  }

  protected confirm(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
