import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

/** Tells customers of the merged bank what the way to their accounts looks like. */
@Component({
  selector: 'app-tundra-onboarding-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `
    <p>{{ 'public.onboarding.tundraCustomerHub.walk_through_few_steps' | translate }}</p>
    <ol class="number-list">
      @for (step of steps; track step) {
        <li class="number-list__item">
          <span class="number-list__number" aria-hidden="true">{{ $index + 1 }}</span>
          {{ step | translate }}
        </li>
      }
    </ol>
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

  protected readonly steps = [1, 2, 3, 4, 5].map((number) => `public.onboarding.tundraCustomerHub.step_${number}`);
}
