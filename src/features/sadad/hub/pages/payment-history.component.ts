/*
 * Shows one history tab at a time and narrows its loaded list by the search text. The tabs come
 * from historyTabs, and the page keeps only what is chosen: the tab, the search and the row whose
 * details are shown. Switching a tab sets the signal first and then enters the tab, which starts
 * its load if needed.
 */
import { ChangeDetectionStrategy, Component, computed, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListModule } from '#kit/display/list/list.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { FilterSheetComponent } from '#shared/payments/filter-sheet.component';
import { matchesSearch } from '#shared/payments/payable';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { PaymentFactsComponent } from '#shared/payments/payment-facts.component';
import { ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

import { type HistoryEntry } from '../history-entries';
import { type HistoryTabId, historyTabs } from '../history-tabs';

/** Past payments in four tabs, each with a search, a filter and the details of a row. */
@Component({
  selector: 'app-sadad-payment-history',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChipsComponent,
    FilterSheetComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    MissingContentComponent,
    PageComponent,
    PayableRowComponent,
    PaymentFactsComponent,
    QuiListModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './payment-history.component.html',
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class SadadPaymentHistoryComponent {
  protected readonly selectedEsalPayer = signal<string | undefined>(undefined);
  /**
   * Created in a field because historyTabs injects services. The callback runs later, during an
   * invoice load, and keeps the payer whose invoices are shown, or undefined for a search by
   * invoice number.
   */
  protected readonly tabs = historyTabs((payerId) => this.selectedEsalPayer.set(payerId));
  protected readonly tab = signal(this.tabs[0]);
  protected readonly search = signal('');
  protected readonly transactionHubDetails = signal<HistoryEntry | undefined>(undefined);
  /**
   * Stays undefined until the tab has a list, which differs from an empty array, where nothing
   * matched. The search runs on the loaded entries only and sends no request.
   */
  protected readonly shown = computed(() =>
    this.tab()
      .entries.value()
      ?.filter(({ title, date, amount, status }) =>
        matchesSearch(this.search(), [title, date, status, amount?.display, amount?.value]),
      ),
  );

  /**
   * The tabs load lazily, so the first one has to be entered here or the page would open without a
   * list.
   */
  constructor() {
    this.tab().enter();
  }

  /**
   * An unknown id falls back to the first tab. The search text is left as it is, so it applies to
   * the new tab too.
   */
  protected filterBy(id: HistoryTabId): void {
    this.tab.set(this.tabs.find((tab) => tab.id === id) ?? this.tabs[0]);
    this.tab().enter();
  }
}
