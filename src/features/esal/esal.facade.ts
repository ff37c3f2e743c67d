/*
 * Carries invoices from the search through selection to payment, and manages the customer's payer
 * IDs. A search returns invoices, selectInvoices keeps the chosen ones with the search that found
 * them, and postEsalInvoicePayment sends both with the total. The payment's store then feeds the
 * result: paid lines, retry and receipt. Lines of an answer are matched to the chosen invoices by
 * key, because they are different objects. Payer IDs are added and deleted through one shared
 * request with a separate store.
 */
import { computed, inject, Injectable, signal } from '@angular/core';
import { map, type Observable, of } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import {
  SadadEsalInvoiceDetail,
  SadadEsalInvoicesResponse,
  SadadEsalInvoicesSearchRequest,
  SadadEsalInvoicesTransaction,
} from '#api/records/esal/invoices';
import { SadadPayer, SadadPayerTransaction } from '#api/records/esal/payers';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { SadadPrivateApi } from '#features/sadad/api/sadad-private.api';
import { PayingAccount } from '#shared/accounts/paying-account';
import { Choice } from '#shared/payments/choice';
import { methodOf, PaymentMethods } from '#shared/payments/payment-methods';
import { CustomerFacade } from '#shared/session/customer-facade';

import { type NewPaymentType } from './esal.types';
import { asDue, invoiceKey, totalOfInvoices, withChosenPart } from './invoices';

class EsalState {
  /** The ticks in the list, which a step back finds again. */
  readonly choice = new Choice(invoiceKey, withChosenPart);
  /**
   * A signal, because the selected invoices and their total are computed from it. The list is
   * replaced as a whole and never changed in place.
   */
  readonly invoices = signal<readonly SadadEsalInvoiceDetail[]>([]);
  /** The search that found them; it travels with their payment. */
  esalInvoiceSearchRequest?: SadadEsalInvoicesSearchRequest;
  readonly payer = new PayingAccount();
  readonly payment = new FacadeStore<SadadEsalInvoicesTransaction>();
  /**
   * What the new payment page has gathered so far; resetNewPayment replaces the whole object.
   */
  draft: { paymentType?: NewPaymentType; inputPayer?: string; shortName?: string; inputInvoice?: string } = {};
  isEsalPayerMaintenance = false;
  selectedPayers: readonly SadadPayer[] = [];
  /**
   * Shared by adding and deleting, so it stands for the latest change of either kind.
   */
  readonly payerChange = new FacadeStore<SadadPayerTransaction>();
}

/** Invoices of eSal, their payment, and the payer IDs under which suppliers send them. */
@Injectable({ providedIn: 'root' })
export class EsalFacade extends CustomerFacade<EsalState> {
  private readonly paymentMethods = inject(PaymentMethods);
  private readonly sadadApi = inject(SadadPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  readonly selectedEsalInvoices = computed(() => this.state.invoices());
  /**
   * Follows the selection by itself: setAmount replaces an invoice in the list, and the total is
   * worked out again.
   */
  readonly totalInvoiceAmount = computed(() => totalOfInvoices(this.selectedEsalInvoices()));

  constructor() {
    // A factory, so that each new state gets its own signal, choice and stores.
    super(() => new EsalState());
  }

  get choice(): Choice<SadadEsalInvoiceDetail> {
    return this.state.choice;
  }
  /** The account or card that pays. */
  get payer(): PayingAccount {
    return this.state.payer;
  }
  get esalInvoicePaymentsRequestData(): SadadEsalInvoicesTransaction | undefined {
    return this.state.payment.value;
  }
  /** The invoices as the payment has left them. The bank's answer need not repeat a part payment's amount. */
  get paidInvoices(): SadadEsalInvoiceDetail[] {
    // Empty until a payment has an answer with invoice lines.
    const lines = this.esalInvoicePaymentsRequestData?.sadadEsalInvoices?.invoicesDetail ?? [];
    return lines.map((line) => {
      // Takes the part payment from the customer's own choice. If 200 of 500 was chosen and the
      // line comes back without an amount, the new record still starts with 200. A line without a
      // counterpart supplies its own values.
      const { partialPayment, paymentAmount } = this.chosenFor(line);
      return copyOf(new SadadEsalInvoiceDetail({ partialPayment, paymentAmount }), line.json());
    });
  }
  /** What was typed for a new payment. */
  get draft() {
    return this.state.draft;
  }
  get selectedEsalNewPaymentType(): NewPaymentType | undefined {
    return this.draft.paymentType;
  }
  /** The new payment was opened from the payer IDs, and returns there. */
  get isEsalPayerMaintenance(): boolean {
    return this.state.isEsalPayerMaintenance;
  }
  get selectedPayers(): readonly SadadPayer[] {
    return this.state.selectedPayers;
  }

  /** Forgets the last new payment. One that is opened from the payer IDs begins as a new payer ID. */
  resetNewPayment({ isEsalPayerMaintenance = false } = {}): void {
    // Without an argument the flag goes back to false and the draft is emptied, so nothing from a
    // visit to the payer IDs lingers.
    this.state.isEsalPayerMaintenance = isEsalPayerMaintenance;
    this.state.draft = isEsalPayerMaintenance ? { paymentType: 'payer' } : {};
  }

  loadPayerList(): Observable<SadadPayer[]> {
    return this.sadadApi.getEsalPayerList();
  }

  loadPaymentMethods(): Observable<unknown> {
    // Passes the same payer object that postEsalInvoicePayment later reads the method from.
    return this.paymentMethods.load(this.payer);
  }

  /** One invoice by its number, or the first page of a payer's. Without either there is nothing to ask for. */
  searchInvoices(body: SadadEsalInvoicesSearchRequest): Observable<SadadEsalInvoiceDetail[]> {
    // The invoice number wins if both are given. The single invoice is wrapped in a list, so
    // callers handle both searches alike.
    if (body.invoiceNumber) return this.searchEsalByInvoice(body).pipe(map((invoice) => [invoice]));
    // Only page 0 is fetched, and a response without content gives an empty list.
    return body.payerId
      ? this.searchEsalByPayerId(body).pipe(map(({ page }) => (page?.content ?? []).map(asDue)))
      : of([]);
  }

  searchEsalByInvoice(body: SadadEsalInvoicesSearchRequest): Observable<SadadEsalInvoiceDetail> {
    return this.sadadApi.getEsalInvoice({ body }).pipe(map(asDue));
  }

  searchEsalByPayerId(body: SadadEsalInvoicesSearchRequest, page = 0): Observable<SadadEsalInvoicesResponse> {
    // Hands on the response as it came: pages count from 0, and asDue is left to the caller,
    // unlike in the single search above.
    return this.sadadApi.getEsalInvoices({ query: { page }, body });
  }

  selectInvoices(invoices: readonly SadadEsalInvoiceDetail[], search: SadadEsalInvoicesSearchRequest): void {
    const { invoiceNumber, payerId, searchType } = search;
    // Keeps only the fields that fit the kind of search. With an invoice number the payer ID is
    // dropped even if both were filled in; otherwise the payer ID goes with page 0.
    this.state.esalInvoiceSearchRequest = new SadadEsalInvoicesSearchRequest(
      invoiceNumber ? { invoiceNumber, searchType } : { page: 0, payerId, searchType },
    );
    this.state.invoices.set(invoices);
  }

  /** Keeps these invoices as the customer chose them. */
  selectForRetry(failed: readonly SadadEsalInvoiceDetail[]): void {
    // The new list is complete before it is set, so chosenFor still looks in the old selection.
    // Part amounts thus survive into the retry, and the stored search stays as it was.
    this.state.invoices.set(failed.map((line) => this.chosenFor(line)));
  }

  setAmount(invoice: SadadEsalInvoiceDetail, paymentAmount: Amount): void {
    // Builds a new record instead of changing the old one, so that the signal sees a difference.
    const changed = new SadadEsalInvoiceDetail({ ...invoice, partialPayment: true, paymentAmount });
    // Compares by identity, not by key: the caller must pass the very object from the selection,
    // because a copy would match nothing.
    this.state.invoices.update((invoices) => invoices.map((other) => (other === invoice ? changed : other)));
    // The list page has its own record of the choice, which must learn of the new amount too.
    this.choice.change(changed);
  }

  postEsalInvoicePayment(): Observable<TransactionResult<SadadEsalInvoicesTransaction>> {
    // The total is the computed one, so it belongs to exactly these invoices. The spread makes a
    // copy, as the signal's list is read-only.
    const sadadEsalInvoices = new SadadEsalInvoicesResponse({
      invoicesDetail: [...this.selectedEsalInvoices()],
      totalAmount: this.totalInvoiceAmount(),
      searchRequest: this.state.esalInvoiceSearchRequest,
    });
    const body = new SadadEsalInvoicesTransaction({
      ...methodOf(this.payer),
      sadadEsalInvoices,
      alreadyExecuted: false,
    });
    // The store named here is the one that paidInvoices and the receipt read afterwards.
    return this.transactions.run({ ...this.sadadApi.esalPayments, body, store: this.state.payment });
  }

  postEsalPayerIdPayment(): Observable<TransactionResult<SadadPayerTransaction>> {
    // Sends a single payer in payer, whereas a deletion sends a list in payers. Spaces around the
    // short name are removed; a missing name stays undefined.
    return this.changePayers({
      action: 'A',
      payer: new SadadPayer({ payerId: this.draft.inputPayer, shortName: this.draft.shortName?.trim() }),
    });
  }

  deleteMultiplePayers(payers: readonly SadadPayer[]): Observable<TransactionResult<SadadPayerTransaction>> {
    // Kept before the request goes out, so the pages that follow can still show which payers were
    // meant.
    this.state.selectedPayers = payers;
    return this.changePayers({ action: 'D', payers: [...payers] });
  }

  getEsalInvoicePaymentPDF(): Observable<Blob> {
    // Needs the ID of the stored payment, so it makes sense only after postEsalInvoicePayment has
    // been answered.
    return this.sadadApi.esalPayments.receipt(this.esalInvoicePaymentsRequestData?.id);
  }

  getPayerPdf(): Observable<Blob> {
    // Covers whichever change came last, an added payer or deleted ones.
    return this.sadadApi.esalPayers.receipt(this.state.payerChange.value?.id);
  }

  private chosenFor(line: SadadEsalInvoiceDetail): SadadEsalInvoiceDetail {
    // Falls back to the line itself, so callers always get a record, even for an invoice that
    // isn't in the selection.
    return this.selectedEsalInvoices().find((invoice) => invoiceKey(invoice) === invoiceKey(line)) ?? line;
  }

  private changePayers(change: Partial<SadadPayerTransaction>) {
    // alreadyExecuted comes after the spread, so a caller can't override it.
    const body = new SadadPayerTransaction({ ...change, alreadyExecuted: false });
    return this.transactions.run({ ...this.sadadApi.esalPayers, body, store: this.state.payerChange });
  }
}
