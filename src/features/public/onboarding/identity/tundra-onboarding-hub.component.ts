import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

import { NumberRoundListComponent } from './number-round-list.component';

/** Tells customers of the merged bank what the way to their accounts looks like. */
@Component({
  selector: 'app-tundra-onboarding-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NumberRoundListComponent, QuiButtonModule, TranslatePipe],
  template: `
    <img class="logo" src="assets/images/OrlaLogo.svg" alt="" />
    <p>{{ 'public.onboarding.tundraCustomerHub.walk_through_few_steps' | translate }}</p>
    <app-number-round-list [text]="stepKeys" />
    @if (enabledSuccess()) {
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'public.onboarding.tundraCustomerHub.lets_get_started' | translate"
        (execute)="success.emit()"
      />
    }
  `,
  styleUrl: './identity-sheet.scss',
})
export class TundraOnboardingHubComponent {
  /** Whether the bank lets customers begin here. */
  readonly enabledSuccess = input(false);

  readonly success = output();

  protected readonly stepKeys = 'public.onboarding.tundraCustomerHub.step_';
}
