import { ChangeDetectionStrategy, Component, inject, input, type OnInit } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { AppStoreService } from '#shared/storage/app-store.service';

/** Shows customers the user name that they have from now on, and leads to the login. */
@Component({
  selector: 'app-user-created-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      desc="public.onboarding.userCreated.subtitle"
      cancelText="public.onboarding.userCreated.goToLogin"
      [title]="title()"
      [rows]="[{ label: 'public.onboarding.userCreated.username', value: username() }]"
      (done)="confirm()"
    />
  `,
})
export class UserCreatedPageComponent implements OnInit {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly store = inject(AppStoreService);

  readonly title = input('public.onboarding.userCreated.title');
  readonly username = input.required<string>();

  ngOnInit(): void {
    this.store.setItem('onboarding-complete-true', this.username()); // the login page fills it in
    this.store.setItem('loginAttempts', null); // they were about the old password
  }

  protected confirm(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
