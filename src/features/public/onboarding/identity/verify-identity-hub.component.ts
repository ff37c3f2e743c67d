import { ChangeDetectionStrategy, Component, inject, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { TermsFacade } from '#shared/reference/terms.facade';
import { TermsPurpose } from '#shared/reference/terms-purpose';

import { VerifyIdentityComponent } from './verify-identity.component';

/** The sheet that tells new customers why they go to the identity service now, and leads there. */
@Component({
  selector: 'app-verify-identity-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiTextModule, TranslatePipe, VerifyIdentityComponent],
  template: `
    <app-generic-hub-container #hub [top]="5" heading="public.onboarding.verifyIdentityHub.title">
      <p>{{ 'public.onboarding.verifyIdentityHub.subtitle' | translate }}</p>
      <app-verify-identity
        [text]="'public.onboarding.verifyIdentityHub.button' | translate"
        (confirmed)="hub.closeHub()"
        (success)="success.emit()"
      />
      <qui-text type="link" align="center" fontSize="s" (click)="termsFacade.openTerms()">
        {{ 'public.onboarding.verifyIdentityHub.termsAndConditions' | translate }}
      </qui-text>
    </app-generic-hub-container>
  `,
  styleUrl: './identity-sheet.scss',
})
export class VerifyIdentityHubComponent {
  protected readonly termsFacade = inject(TermsFacade);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly success = output();

  open(): void {
    this.termsFacade.loadTerms(TermsPurpose.GENERIC);
    this.hub().openHub();
  }
}
