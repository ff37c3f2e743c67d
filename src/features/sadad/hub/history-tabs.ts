/*
 * Builds the four history tabs and ties each one to its own filter form, its request and the
 * mapping of records to entries. Creating the tabs loads nothing by itself: the page calls enter()
 * when a tab is shown, and applyFilter() or clearFilter() when its filter changes, and these run
 * the load again. A load reads the form's request at the moment it runs, so the form has to be
 * filled before the retry. The invoice tab also tells the page which payer its list belongs to.
 */
import { DestroyRef, inject, signal } from '@angular/core';
import { map, type Observable, of, switchMap, tap } from 'rxjs';

import { EsalFacade } from '#features/esal/esal.facade';
import { type PageLoad, pageLoad } from '#shared/page/page-load';
import { FilterFormModel } from '#shared/payments/filter-fields';

import { HistoryEntries, type HistoryEntry } from './history-entries';
import {
  EsalHistoryFilterFormModel,
  GovernmentHistoryFilterFormModel,
  RefundHistoryFilterFormModel,
  SadadHistoryFilterFormModel,
} from './history-filters';
import { SphFacade } from './payment-history.facade';

export type HistoryTabId = 'SADAD' | 'GOVERNMENT' | 'REFUND' | 'ESAL';

/** One tab with its own list and filter, so that a late answer can't show under another. For a field of the page. */
export class HistoryTab {
  /**
   * What was asked for last, while isFilterApplied tells what the list on screen is. The two
   * differ from the filter call until the answer arrives.
   */
  private isFilterSet = false;

  /** Whether the list that is shown was filtered. */
  readonly isFilterApplied = signal(false);
  readonly entries: PageLoad<HistoryEntry[]>;
  readonly options: PageLoad;

  constructor(
    readonly id: HistoryTabId,
    readonly text: string,
    readonly form: FilterFormModel,
    loadEntries: () => Observable<HistoryEntry[]>,
    loadOptions: () => Observable<unknown>,
  ) {
    // The flag is copied in tap, so it changes with the answer and not with the request. While a
    // filtered load is under way, the page still describes the old list correctly.
    this.entries = pageLoad(() => loadEntries().pipe(tap(() => this.isFilterApplied.set(this.isFilterSet))), {
      isLazy: true,
    });
    this.options = pageLoad(loadOptions, { isLazy: true });
    // The tab owns its form and disposes of it with the page. The inject call needs an injection
    // context, so tabs can't be created later, say in a click handler.
    inject(DestroyRef).onDestroy(() => form.dispose());
  }

  /** The invoices take two requests, so their list is kept. */
  enter(): void {
    // An empty array is truthy, so an invoice list that came back with no entries counts as loaded
    // and isn't asked for again. The other tabs reload on each visit.
    if (this.id !== 'ESAL' || !this.entries.value()) this.entries.retry();
  }

  applyFilter(): void {
    this.isFilterSet = true;
    this.entries.retry();
  }

  /** Brings the whole list back, if it was filtered. */
  clearFilter(): void {
    // Remembered before the reset, because the reload is needed only when a filter was set.
    // Clearing an untouched filter costs no request.
    const wasSet = this.isFilterSet;
    this.isFilterSet = false;
    if (wasSet) this.entries.retry();
  }
}

export function historyTabs(onPayer: (payerId: string | undefined) => void): HistoryTab[] {
  const entries = inject(HistoryEntries);
  const esalFacade = inject(EsalFacade);
  const facade = inject(SphFacade);
  const sadad = new SadadHistoryFilterFormModel();
  const government = new GovernmentHistoryFilterFormModel();
  const refund = new RefundHistoryFilterFormModel();
  const esal = new EsalHistoryFilterFormModel();
  const each = <T>(toEntry: (record: T) => HistoryEntry) => map((records: T[]) => records.map(toEntry));
  const loadPayers = () => esalFacade.loadPayerList().pipe(tap((payers) => esal.offer(payers)));
  // Without a chosen payer the payers are loaded and offered to the form first; with one, of([])
  // merely starts the chain and its value is ignored. The request is read in map, after that step,
  // so it includes what the offer changed in the form. A search by invoice number reports
  // undefined, since no single payer was asked for.
  const loadInvoices = () =>
    (esal.payerId.value ? of([]) : loadPayers()).pipe(
      map(() => esal.request),
      tap(({ invoiceNumber, payerId }) => onPayer(invoiceNumber ? undefined : payerId)),
      switchMap((request) => esalFacade.searchInvoices(request)),
    );

  return [
    new HistoryTab(
      'SADAD',
      'private.sadadDashboard.inputs.sadad',
      sadad,
      () => facade.getBillsHistory(sadad.request).pipe(each((payment) => entries.ofBill(payment))),
      () => sadad.loadOptions(),
    ),
    new HistoryTab(
      'GOVERNMENT',
      'private.sadadDashboard.inputs.government',
      government,
      () => facade.filterGovPayments(government.request).pipe(each((payment) => entries.ofGovernmentPayment(payment))),
      () => facade.loadGovFiltersOptions().pipe(tap((config) => government.offer(config))),
    ),
    new HistoryTab(
      'REFUND',
      'private.sadadDashboard.inputs.refund',
      refund,
      () => facade.filterRefundHistory(refund.request).pipe(each((record) => entries.ofRefund(record))),
      () => facade.loadRefundFiltersOptions().pipe(tap((config) => refund.offer(config))),
    ),
    new HistoryTab(
      'ESAL',
      'private.sadadDashboard.inputs.esal',
      esal,
      () => loadInvoices().pipe(each((invoice) => entries.ofInvoice(invoice))),
      loadPayers,
    ),
  ];
}
