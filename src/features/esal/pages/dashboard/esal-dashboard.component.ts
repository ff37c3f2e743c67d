/*
 * Loads the payers once and then the invoices that match the filter form, and lets the customer
 * search, open and tick them. A load copies the form into the request signal, and the rest of the
 * page reads that copy, so a half-edited filter changes nothing until the next load. The text
 * search works on the loaded list alone. Ticks live in the facade's choice, shared with the flow,
 * while the selecting mode belongs to this page. Leaving for payment hands the invoices to the
 * facade first and then sends the event.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { type Observable, of, switchMap, tap } from 'rxjs';

import { SadadEsalInvoiceDetail } from '#api/records/esal/invoices';
import { SadadPayer } from '#api/records/esal/payers';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChoiceBarComponent } from '#shared/payments/choice-bar.component';
import { FilterSheetComponent } from '#shared/payments/filter-sheet.component';
import { matchesSearch, type Payable } from '#shared/payments/payable';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { type PaymentFacts, PaymentFactsComponent } from '#shared/payments/payment-facts.component';
import { statusText } from '#shared/payments/status-text';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { Wording } from '#shared/wording/wording';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { esalMenuOptions } from '../../esal.options';
import { invoiceSearch } from '../../esal.types';
import { invoiceRow, isPayable, totalOfInvoices } from '../../invoices';
import { EsalFilterFormModel } from './esal-filter.model';

const { steps } = privateActivateEsal;

/** The invoices of a payer: find them, open one, or tick several to pay. */
@Component({
  selector: 'app-esal-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChoiceBarComponent,
    CountedPipe,
    FilterSheetComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    MissingContentComponent,
    PageComponent,
    PayableRowComponent,
    PaymentFactsComponent,
    QuiButtonModule,
    QuiTextModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './esal-dashboard.component.html',
})
export class EsalDashboardComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * Undefined until the payers have been loaded, which is how loadInvoices knows whether to fetch
   * them.
   */
  protected readonly payers = signal<readonly SadadPayer[] | undefined>(undefined);
  private readonly request = signal(invoiceSearch({}));

  protected readonly isPayInvoiceEnabled = inject(MenuOptionsFacade).getEnabledFeatures(
    esalMenuOptions,
    steps.invoicePayment,
  );
  protected readonly filterForm = new EsalFilterFormModel();
  protected readonly isFiltered = signal(false);
  /** The filter asks for more than the invoices of a payer. */
  protected readonly isNarrowed = computed(() => {
    const { amounts, dates, invoiceNumber, supplierName } = this.request();
    return !!(amounts || dates || invoiceNumber || supplierName);
  });
  protected readonly search = signal('');
  protected readonly invoices = pageLoad(() => this.loadInvoices());
  /**
   * There is no payer while the request names an invoice number, since the invoice found may
   * belong to someone else.
   */
  protected readonly payer = computed(() =>
    this.payers()?.find(({ payerId }) => !this.request().invoiceNumber && payerId === this.request().payerId),
  );
  protected readonly shown = computed(() =>
    (this.invoices.value() ?? []).filter((invoice) => {
      const { buyerName, dueAmount, dueDate, invoiceNumber, invoiceStatus, sadadBillId, supplierId, supplierName } =
        invoice;
      // The row adds the date and status as the customer reads them, so a search matches the
      // displayed wording as well as the raw values.
      const row = this.rowOf(invoice);
      return matchesSearch(this.search(), [
        buyerName,
        dueAmount?.value,
        dueDate,
        invoiceNumber,
        invoiceStatus,
        sadadBillId,
        supplierId,
        supplierName,
        row.dueDate,
        row.status,
      ]);
    }),
  );
  protected readonly opened = signal<SadadEsalInvoiceDetail | undefined>(undefined);

  protected readonly isPayable = isPayable;
  protected readonly hasPayable = computed(() => this.shown().some(isPayable));
  protected readonly choice = this.facade.choice;
  /**
   * Ticks that outlived the last visit, as after Back from the payment, open the page in selecting
   * mode. Otherwise they would count without being visible.
   */
  protected readonly multipleSelected = signal(this.choice.count() > 0);
  /** What the search hides is neither counted nor paid. */
  protected readonly ticked = computed(() => this.shown().flatMap((invoice) => this.choice.find(invoice) ?? []));
  /**
   * Adds the chosen part where there is one and the due amount elsewhere: a part of 40 out of 100
   * and another invoice with 60 due make 100.
   */
  protected readonly total = computed(() => totalOfInvoices(this.ticked()));

  constructor() {
    // The form is created with new, so Angular doesn't destroy it along with the component.
    inject(DestroyRef).onDestroy(() => this.filterForm.dispose());
  }

  /** With the part that was chosen to be paid of it, if it is ticked. */
  protected asChosen(invoice: SadadEsalInvoiceDetail): SadadEsalInvoiceDetail {
    return this.choice.find(invoice) ?? invoice;
  }

  protected rowOf(invoice: SadadEsalInvoiceDetail): Payable {
    // An invoice without a status skips the translation, so no text key is built from a missing
    // value.
    const status = invoice.invoiceStatus && this.translate.instant(statusText(invoice.invoiceStatus));
    return { ...invoiceRow(this.asChosen(invoice)), status, dueDate: this.wording.date(invoice.dueDate) };
  }

  protected factsOf({
    dueAmount,
    dueDate,
    invoiceNumber,
    supplierId,
    supplierName,
  }: SadadEsalInvoiceDetail): PaymentFacts {
    const rows = [
      { label: 'private.esal.review.label.shortName', value: this.payer()?.shortName },
      { label: 'private.esal.esalDashboard.item.supplierId', value: supplierId },
      { label: 'private.esal.esalDashboard.item.invoiceId', value: invoiceNumber },
      { label: 'private.esal.invoicePaymentSummary.dueDate', value: this.wording.date(dueDate) },
    ];
    // The full due amount, whereas rowOf shows the part that was chosen to be paid.
    return { title: supplierName, amount: dueAmount, sections: [{ rows }] };
  }

  protected toggleSelecting(): void {
    // Cleared in both directions: selecting starts with nothing ticked, and leaving it keeps no
    // hidden ticks.
    this.choice.clear();
    this.multipleSelected.update((multipleSelected) => !multipleSelected);
  }

  protected reload(isFiltered: boolean): void {
    // The ticks belong to the former results, so they go before another search replaces the list.
    this.choice.clear();
    this.isFiltered.set(isFiltered);
    this.invoices.retry();
  }

  protected newPayment(): void {
    this.activeFlow.sendEvent({ name: steps.newEsalPayment });
  }

  protected goToInvoicePayment(invoices: readonly SadadEsalInvoiceDetail[]): void {
    // Has to come before the event, because the payment page works from what the facade holds. The
    // request goes along as the one that found these invoices.
    this.facade.selectInvoices(invoices, this.request());
    this.activeFlow.sendEvent({ name: steps.invoicePayment });
  }

  private loadInvoices(): Observable<SadadEsalInvoiceDetail[]> {
    const takePayers = tap((payers: SadadPayer[]) => {
      this.payers.set(payers);
      this.filterForm.offer(payers);
    });
    // On later loads the empty array merely starts the chain and never reaches takePayers. A
    // customer without payers isn't asked about again either, because an empty list is truthy.
    return (this.payers() ? of([]) : this.facade.loadPayerList().pipe(takePayers)).pipe(
      tap(() => this.request.set(this.filterForm.request)),
      switchMap(() => this.facade.searchInvoices(this.request())),
      tap((invoices) => this.choice.renew(invoices)),
    );
  }
}
