import { ChangeDetectionStrategy, Component, inject, input, output, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { OnlineAccountOpening } from '#api/records/public/account-opening';
import { ApplicationFacade } from '#shared/application/application.facade';
import { errorBody } from '#core/http/response';
import { NotificationService } from '#core/ui/notification.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { BankProblemComponent } from '../../bank-problem.component';
import { BankQuestion } from '../../bank-question';
import { IdentityCheck } from './identity-check';
import { TundraOnboardingHubComponent } from './tundra-onboarding-hub.component';

/** What the bank's codes for a refused person mean, the more exact one first. */
const reasons = {
  NATIONAL_ADDRESS_FOUND: 'public.onboarding.userError.nationalAddressFoundError',
  ERROR_CIF_FOUND: 'public.onboarding.userError.cifFoundError',
};

/**
 * The button with which people prove who they are. Whatever fails, the page stays and nobody counts as confirmed.
 * The page provides a `BankQuestion`.
 */
@Component({
  selector: 'app-verify-identity',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [BankProblemComponent, GenericHubContainerComponent, QuiButtonModule, TundraOnboardingHubComponent],
  template: `
    <app-bank-problem />
    <qui-button
      buttonId="verifyIdentity"
      type="full"
      typeStyle="primary"
      leftIcon="shield"
      [text]="text()"
      [disabled]="question.isBusy()"
      [withLoader]="question.isBusy()"
      (execute)="openNafathUrl()"
    />
    <app-generic-hub-container
      #tundraCustomerHub
      isReadOnly
      heading="public.onboarding.tundraCustomerHub.tundra_account_migrated"
      [top]="5"
    >
      @if (tundraCustomerHub.isOpen()) {
        <app-tundra-onboarding-hub [enabledSuccess]="hasMergedBankOnboarding()" (success)="success.emit()" />
      }
    </app-generic-hub-container>
  `,
})
export class VerifyIdentityComponent {
  private readonly application = inject(ApplicationFacade);
  private readonly identityCheck = inject(IdentityCheck);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly question = inject(BankQuestion);
  private readonly tundraCustomerHub = viewChild.required<GenericHubContainerComponent>('tundraCustomerHub');

  readonly text = input.required<string>();

  /** The identity service has confirmed the customer. */
  readonly confirmed = output();
  /** Nothing more stands between the customer and onboarding. */
  readonly success = output();

  protected openNafathUrl(): void {
    this.question.ask(
      this.identityCheck.run(),
      (details) => this.goOn(details),
      (failure) => this.tell(failure),
    );
  }

  protected hasMergedBankOnboarding(): boolean {
    return this.application.applicationResponse.value?.tundraLMOnboardingEnabled === true;
  }

  private goOn({ tundraCustomer }: OnlineAccountOpening): void {
    this.confirmed.emit();
    if (tundraCustomer) this.tundraCustomerHub().openHub();
    else this.success.emit();
  }

  private tell(failure: unknown): void {
    const { code, message } = errorBody(failure);
    const [, reason] = Object.entries(reasons).find(([name]) => `${code} ${message}`.includes(name)) ?? [];
    const description = this.translate.instant(reason ?? 'public.onboarding.userError.description');
    this.notifications.danger({
      title: this.translate.instant('public.onboarding.userError.title'),
      description: reason || !message ? description : message,
    });
  }
}
