/*
 * Shows a notice for one application, with a status text and a button whose caption and effect
 * depend on that status. An application in the pre-approved status sends the button to the flow
 * for its type, by an event that carries the flow's name; in another status the button opens a
 * read-only hub in place. The hub's content exists only while the hub is open, so the detail
 * component is created, and asks for its documents, when the customer opens it.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { PERSONAL_FINANCE_NEW_FLOWS, TOP_UP_FLOWS } from '../personal-finance.flow-names';
import { ApplicationStatus, isTopUp, waitsForCall } from '../personal-finance.types';
import { FinanceNoticeComponent } from './finance-notice.component';
import { PfPendingRequestDetailComponent } from './pending-request.component';

/** Tells of the application in progress, and leads to its signature, its details or the bank's calls. */
@Component({
  selector: 'app-pf-pending-notice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FinanceNoticeComponent,
    GenericHubContainerComponent,
    PfPendingRequestDetailComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  template: `
    @let pending = application();
    <app-finance-notice
      data-test="pf-pending"
      [heading]="isTopUp(pending) ? 'private.personalFinance.topUpRequest' : 'private.personalFinance.pending_title'"
      [text]="statusText()"
    >
      <qui-button
        type="compact"
        data-test="pf-pending-view"
        [text]="
          (needsSignature() ? 'private.personalFinance.actions.review_and_sign' : 'private.personalFinance.view')
            | translate
        "
        (execute)="open()"
      />
      <ng-content />
    </app-finance-notice>
    <app-generic-hub-container
      #details
      isReadOnly
      [heading]="
        isTopUp(pending)
          ? 'private.personalFinance.personalFinanceTopUpPendingRequestTitle'
          : 'private.personalFinance.pending_request_title'
      "
    >
      @if (details.isOpen()) {
        <div class="buttons">
          <p class="quiet">
            {{
              (isTopUp(pending)
                ? 'private.personalFinance.personalFinanceTopUpPendingRequestSubTitle'
                : 'private.personalFinance.pending_request_subtitle'
              ) | translate
            }}
          </p>
          <app-pf-pending-request-detail [pendingRequest]="pending" />
        </div>
      }
    </app-generic-hub-container>
  `,
  styleUrl: './stack.scss',
})
export class PfPendingNoticeComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * A required view query can be read only once the template has been rendered; open() runs from
   * the button, which is after that.
   */
  private readonly details = viewChild.required(GenericHubContainerComponent);

  readonly application = input.required<PersonalFinanceApplicationLmp>();

  /**
   * A template reaches only members of its class, so the imported function is held here for the
   * headings.
   */
  protected readonly isTopUp = isTopUp;
  protected readonly needsSignature = computed(
    () => this.application().applicationStatus === ApplicationStatus.preApproved,
  );
  /**
   * Yields a translation key, not wording. The signature is tested first, then the calls:
   * ACTIVATION and APPROVAL give the key for a call, while SUBMITTED falls through to the general
   * one.
   */
  protected readonly statusText = computed(() => {
    if (this.needsSignature()) return 'private.personalFinance.pending_signature';
    return waitsForCall(this.application())
      ? 'private.personalFinance.pending_call'
      : 'private.personalFinance.pending';
  });

  open(): void {
    // With nothing to sign there is no flow to enter, so the method ends here with the details.
    if (!this.needsSignature()) return this.details().openHub();
    this.activeFlow.sendEvent({
      name: (isTopUp(this.application()) ? TOP_UP_FLOWS : PERSONAL_FINANCE_NEW_FLOWS).flowName,
    });
  }
}
