/*
 * Lists the customer's payer IDs and serves two tasks with one main button. While nothing is
 * ticked the button leads to the page that adds a payer; with at least one tick it opens a
 * question, and only the answer to that question runs the deletion. The loaded list is narrowed by
 * the search text into the rows on show, while the ticks are kept apart in a Choice.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { SadadPayer } from '#api/records/esal/payers';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { Choice } from '#shared/payments/choice';
import { ChoiceBarComponent } from '#shared/payments/choice-bar.component';
import { matchesSearch } from '#shared/payments/payable';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';

/** The customer's payer IDs: add one, or tick some to delete them. */
@Component({
  selector: 'app-payer-id-maintenance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChoiceBarComponent,
    CountedPipe,
    MissingContentComponent,
    PageComponent,
    PayableRowComponent,
    QuestionComponent,
    QuiTextModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      heading="private.esal.payerIdMaintenance.title"
      lead="private.esal.payerIdMaintenance.subtitle"
      failedText="private.esal.payerIdMaintenance.failed"
      [load]="payers"
      [nextId]="choice.count() ? 'payer-delete' : 'payer-add'"
      [nextText]="choice.count() ? 'common.buttons.delete' : 'private.esal.newPayment.types.payer'"
      [isRemoval]="!!choice.count()"
      (next)="choice.count() ? deletion.open() : add()"
    >
      @if (choice.count()) {
        <qui-text headerAction type="link" (click)="choice.clear()">{{
          'private.esal.payerIdMaintenance.clear' | translate
        }}</qui-text>
      }
      @if (payers.value()?.length) {
        <app-transaction-search testPrefix="payer-" [canFilter]="false" [(text)]="search" />
      }
      <div>
        @for (payer of shown(); track payer.payerId) {
          <app-payable-row
            [testId]="'payer-' + payer.payerId"
            [item]="{ icon: 'id-card', title: payer.shortName, details: [payer.payerId] }"
            [search]="search()"
            [isTicked]="choice.has(payer)"
            (tick)="choice.toggle(payer)"
          />
        } @empty {
          @if (payers.value()?.length) {
            <app-missing-content
              icon="search"
              heading="components.payments.noMatch.title"
              text="components.payments.noMatch.text"
            />
          } @else {
            <app-missing-content
              icon="id-card"
              heading="private.esal.payerIdMaintenance.empty"
              text="private.esal.payerIdMaintenance.emptyText"
            />
          }
        }
      </div>
      @if (choice.count()) {
        <app-choice-bar aboveAction [text]="'private.esal.payerIdMaintenance.selected' | counted: choice.count()" />
      }
    </app-page>

    <app-question
      #deletion
      rejectButtonText="common.cancel"
      subtitle="private.esal.payerIdMaintenance.modal.subtitle"
      [title]="'private.esal.payerIdMaintenance.modal.title' | counted: choice.count()"
      [actionButtonText]="'private.esal.payerIdMaintenance.modal.deletePayer' | counted: choice.count()"
      (action)="deletePayerId.run()"
    />
  `,
})
export class PayerIdMaintenanceComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);

  /**
   * Drives the page's loading state as well as the list. The template reads its value with a
   * question mark, since there may be none yet.
   */
  protected readonly payers = pageLoad(() => this.facade.loadPayerList());
  protected readonly search = signal('');
  /**
   * Recomputed when the list or the search text changes, and undefined as long as there is no
   * list. An empty result has two meanings that the template tells apart by the unfiltered list:
   * if that has entries, nothing matched the search; if not, there are no payers to show.
   */
  protected readonly shown = computed(() =>
    this.payers.value()?.filter(({ payerId, shortName }) => matchesSearch(this.search(), [shortName, payerId])),
  );
  /**
   * Payers are told apart by their ID, not by object or short name, so two payers with the same
   * short name can be ticked separately. The search doesn't touch the choice: if two payers are
   * ticked and the search then hides one, the count stays 2 and both are deleted.
   */
  protected readonly choice = new Choice(({ payerId }: SadadPayer) => payerId);
  /**
   * The ticked payers are read when the action runs, which is after the customer has confirmed the
   * question. Reading them earlier would miss later ticks.
   */
  protected readonly deletePayerId = pageAction(() => this.facade.deleteMultiplePayers(this.choice.items()), {
    next: FlowEvents.Success,
  });

  /**
   * Reached only while nothing is ticked, as the template checks the count before it calls this.
   */
  protected add(): void {
    this.activeFlow.sendEvent({ name: privateActivateEsal.steps.newEsalPayment });
  }
}
