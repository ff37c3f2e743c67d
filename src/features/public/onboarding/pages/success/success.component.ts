import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LoaderVerificationComponent } from '#shared/results/loader-verification.component';

/** The identity service has confirmed the customer. The page goes on by itself. */
@Component({
  selector: 'app-onboarding-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoaderVerificationComponent, TranslatePipe],
  template: `
    <app-loader-verification
      image="assets/images/lumen/checkmark-shield.svg"
      [textTitle]="'public.onboarding.success.verified' | translate"
      [textFooter]="'public.onboarding.success.nafathData' | translate"
    />
  `,
})
export class OnboardingSuccessViewComponent {}
