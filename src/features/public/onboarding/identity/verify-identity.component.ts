/*
 * Runs the identity check from one button and decides where its result leads. A press starts
 * `check`; success goes on to `goOn`, while a failure ends either in the application's error
 * handler or in a notification. The template reads the same `check`, which disables the button
 * during a run and hands its failure to the line above. A customer with the `tundraCustomer` flag
 * passes through the hub before `success` is emitted, everybody else gets there at once.
 */
import { ChangeDetectionStrategy, Component, ErrorHandler, inject, input, output, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { OnlineAccountOpening } from '#api/records/public/account-opening';
import { NotificationService } from '#core/ui/notification.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { pageAction } from '#shared/page/page-action';

import { bankProblem, BankProblemComponent } from '../../bank-problem.component';
import { IdentityCheck } from './identity-check';
import { identityError, identityProblem } from './identity-problem';
import { TundraOnboardingHubComponent } from './tundra-onboarding-hub.component';

/** The button with which people prove who they are. Whatever fails, the page stays and nobody counts as confirmed. */
@Component({
  selector: 'app-verify-identity',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [BankProblemComponent, GenericHubContainerComponent, QuiButtonModule, TundraOnboardingHubComponent],
  template: `
    <app-bank-problem [failure]="check.failure()" />
    <qui-button
      buttonId="verifyIdentity"
      type="full"
      typeStyle="primary"
      leftIcon="shield"
      [text]="text()"
      [disabled]="check.isRunning()"
      withLoader
      (execute)="check.run()"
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
  styles: 'app-bank-problem { margin-block-end: var(--space-3); }',
})
export class VerifyIdentityComponent {
  private readonly application = inject(ApplicationFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly identityCheck = inject(IdentityCheck);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly tundraCustomerHub = viewChild.required<GenericHubContainerComponent>('tundraCustomerHub');

  readonly text = input.required<string>();

  /** The identity service has confirmed the customer. */
  readonly confirmed = output();
  /** Nothing more stands between the customer and onboarding. */
  readonly success = output();

  protected readonly check = pageAction(() => this.identityCheck.run(), {
    next: (details) => this.goOn(details),
    failed: (failure) => (bankProblem(failure) ? this.errorHandler.handleError(failure) : this.tell(failure)),
  });

  /**
   * Strictly `true`: as long as the application response has not arrived, the hub gets `false`.
   */
  protected hasMergedBankOnboarding(): boolean {
    return this.application.applicationResponse.value?.tundraLMOnboardingEnabled === true;
  }

  /**
   * `confirmed` is emitted first and in both cases. With `tundraCustomer` set, `success` follows
   * only when the hub emits its own.
   */
  private goOn({ tundraCustomer }: OnlineAccountOpening): void {
    this.confirmed.emit();
    if (tundraCustomer) this.tundraCustomerHub().openHub();
    else this.success.emit();
  }

  /**
   * `identityError` draws the reason from the failure, and `identityProblem` turns that into the
   * key to translate.
   */
  private tell(failure: unknown): void {
    this.notifications.danger({
      title: this.translate.instant('public.onboarding.userError.title'),
      description: this.translate.instant(identityProblem(identityError(failure))),
    });
  }
}
