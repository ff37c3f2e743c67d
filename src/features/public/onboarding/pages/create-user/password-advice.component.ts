import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A link to what the rules of a password cannot say. */
@Component({
  selector: 'app-password-advice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiTextModule, TranslatePipe],
  template: `
    <qui-text type="link" fontSize="s" (click)="hub.openHub()">
      {{ 'public.onboarding.createUser.advice' | translate }}
    </qui-text>
    <app-generic-hub-container #hub [top]="5" isReadOnly heading="public.onboarding.createUser.advice">
      <h3>{{ 'public.onboarding.createUser.titleFirst' | translate }}</h3>
      <p>{{ 'public.onboarding.createUser.subtitleFirst' | translate }}</p>
      <h3>{{ 'public.onboarding.createUser.titleSecond' | translate }}</h3>
      <p>{{ 'public.onboarding.createUser.subtitleSecond' | translate }}</p>
    </app-generic-hub-container>
  `,
  styles: `
    h3 {
      margin-block-start: var(--space-4);
      font-size: var(--text-m);
    }
    p {
      color: var(--ink-600);
    }
  `,
})
export class PasswordAdviceComponent {}
