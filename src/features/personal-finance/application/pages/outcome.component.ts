/*
 * Shows the result page for an application that was submitted, verified, approved or declined. The
 * outcome selects a message from a table, and the texts and buttons are computed from that
 * message, so a changed input redraws them together. The amounts, the time and the rows are read
 * once, when the component is created. Buttons send flow events through the base class, and "done"
 * leaves the application.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericResultPageComponent, type ResultLook } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import type { Outcome } from '../application.types';
import type { ApplicationEvent, ApplicationEvents } from '../application-events';
import type { Words } from '../words';
import { ApplicationPage } from './application-page';

interface StepMessageModel {
  readonly look: ResultLook;
  readonly title: string;
  readonly text: string;
  /**
   * Left out where the message itself offers no next step; the component then decides whether
   * customer care takes the place.
   */
  readonly action?: { readonly text: string; readonly event: ApplicationEvent };
}

/**
 * Builds the table from the words and events of the current application. The Record type makes the
 * compiler demand an entry for each Outcome. For a new finance, dbrDeclined offers to change the
 * details; for a top-up it has no action of its own.
 */
const messagesIn = (words: Words, events: ApplicationEvents, isTopUp: boolean): Record<Outcome, StepMessageModel> => ({
  submitted: {
    look: 'checkmark',
    title: 'private.personalFinance.commons.success',
    text: 'private.personalFinance.top_up.commons.request_submitted',
  },
  callRequested: {
    look: 'checkmark',
    title: 'private.personalFinance.commons.success',
    text: words.callRequested,
  },
  verified: {
    look: 'checkmark',
    title: 'private.personalFinance.top_up.verification_completed.title',
    text: 'private.personalFinance.top_up.verification_completed.subtitle',
    action: { text: 'private.personalFinance.top_up.actions.view_documents', event: events.viewDocuments },
  },
  approved: {
    look: 'checkmark',
    title: 'private.personalFinance.top_up.commons.approved',
    text: words.approved,
    action: { text: 'private.personalFinance.top_up.actions.view_receipt', event: events.viewDocuments },
  },
  declined: {
    look: 'info',
    title: 'private.personalFinance.top_up.declined.title',
    text: 'private.personalFinance.top_up.declined.subtitle',
    action: { text: 'private.personalFinance.top_up.actions.reapply', event: events.reapply },
  },
  dbrDeclined: {
    look: 'info',
    title: words.dbrTitle,
    text: words.dbrText,
    action: isTopUp ? undefined : { text: 'private.personalFinance.actions.change_details', event: FlowEvents.Back },
  },
});

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY_MS = 86_400_000;

/** How the application stands or has ended. */
@Component({
  selector: 'app-generic-step-message',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      [iconType]="message().look"
      [title]="message().title"
      [desc]="text()"
      [params]="params"
      [rows]="rows"
      [actionTest]="message().action ? 'outcome-action' : 'customer-care'"
      [actionText]="action()?.text"
      (action)="send(action()!.event)"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        @if (message().action && message().look === 'info') {
          <qui-button
            type="full"
            typeStyle="tertiary"
            data-test="customer-care"
            [text]="customerCare().text | translate"
            (execute)="send(customerCare().event)"
          />
        }
      </ng-template>
    </app-generic-result-page>
  `,
})
export class GenericStepMessageComponent extends ApplicationPage {
  private readonly wording = inject(Wording);
  /**
   * Stays undefined if the application was never priced, which the text and the amount below have
   * to allow for.
   */
  private readonly eligibleAmount = this.application.pricing?.eligibleAmount;

  /**
   * Defaults to the application's own outcome; a parent may bind another one.
   */
  readonly outcome = input(this.application.outcome);

  protected readonly message = computed(() => messagesIn(this.words, this.events, this.facade.isTopUp)[this.outcome()]);
  protected readonly customerCare = computed(() => ({
    text:
      this.outcome() === 'declined' ? 'private.personalFinance.top_up.actions.customer_care' : this.words.customerCare,
    event: privateSettingsDashboard.flowName,
  }));
  /** Without a way on, customer care can help. */
  protected readonly action = computed(
    () => this.message().action ?? (this.message().look === 'info' ? this.customerCare() : undefined),
  );
  /**
   * A declined application with no eligible amount, or one of 0, gets the general refusal text
   * instead of the one from the table.
   */
  protected readonly text = computed(() =>
    this.outcome() === 'declined' && !this.eligibleAmount?.value
      ? 'private.personalFinance.new_not_eligible.subtitle'
      : this.message().text,
  );
  /**
   * Passed along for whichever message is shown. The type carries its own trailing space, so a
   * text can place it directly before the next word and shows no gap when it is empty. The time is
   * one day after the component was created and does not move on while the page is open.
   */
  protected readonly params = {
    amount: this.wording.money(this.eligibleAmount),
    type: this.facade.isTopUp ? 'top-up ' : '',
    datetime: this.wording.dateTime(new Date(Date.now() + DAY_MS)),
  };
  /**
   * The values are undefined when nothing has been filed, while the labels are there in any case.
   */
  protected readonly rows: DetailRow[] = [
    { label: this.words.amount, value: this.application.filed?.amount },
    { label: this.words.netAmount, value: this.application.filed?.netAmount },
    { label: 'private.personalFinance.application_number', value: this.application.filed?.applicationNumber },
  ];

  protected done(): void {
    this.send(FlowEvents.Cancel);
  }
}
