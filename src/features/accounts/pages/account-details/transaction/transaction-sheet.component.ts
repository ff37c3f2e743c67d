/*
 * Holds which transaction is open and carries out what can be done with it: bookmarking, sharing
 * the receipt, reporting an incident and starting a cancellation. A selection is kept in a signal
 * for this sheet and also in TransactionsFacade, where the page shown after a cancellation request
 * reads it. Bookmark marks live in TransactionList, so a change made here reaches whatever reads
 * isSaved() there.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import { privateAddIncident } from '#features/incidents/incidents.flow-names';
import { IncidentsAndComplaintsFacade } from '#features/incidents/incidents-and-complaints.facade';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { sharedFile } from '#shared/files/shared-file';
import { LinkPause } from '#shared/links/link-pause';
import { SheetBarComponent } from '#shared/transactions/sheet-bar.component';
import { SlidesComponent } from '#shared/transactions/slides.component';

import { TransactionsFacade } from '../../../transactions.facade';
import { ShownAccount } from '../shown-account';
import { TransactionList } from '../transaction-list';
import { TransactionDetailsComponent } from './transaction-details.component';
import { TransactionNoteComponent } from './transaction-note.component';
import { TransferCancellationComponent } from './transfer-cancellation.component';

/** One transaction in a sheet; its neighbours in the list are a swipe away. */
@Component({
  selector: 'app-transaction-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    QuiIconsModule,
    SheetBarComponent,
    SlidesComponent,
    TransactionDetailsComponent,
    TransactionNoteComponent,
    TransferCancellationComponent,
    TranslatePipe,
  ],
  templateUrl: './transaction-sheet.component.html',
})
export class TransactionSheetComponent {
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly incidentsFacade = inject(IncidentsAndComplaintsFacade);
  private readonly linkPause = inject(LinkPause);
  private readonly notifications = inject(QuiNotificationService);
  private readonly shownAccount = inject(ShownAccount);
  private readonly translate = inject(TranslateService);
  private readonly hub = viewChild.required<GenericHubContainerComponent>('hub');
  protected readonly cancellation = viewChild.required(TransferCancellationComponent);
  protected readonly list = inject(TransactionList);
  /**
   * The id is not fixed here; shareDetails() supplies it for the transaction then selected.
   */
  protected readonly receipt = sharedFile(
    (id: number) => this.transactionsFacade.getTransactionPdf(id),
    'transaction-receipt.pdf',
  );

  /**
   * Undefined until the first selection. Closing the sheet does not clear it.
   */
  protected readonly selectedTransaction = signal<AccountTransaction | undefined>(undefined);
  /**
   * Follows both the selection and the marks in the list, so it turns over as soon as setSaved()
   * runs.
   */
  protected readonly isSaved = computed(() => {
    const transaction = this.selectedTransaction();
    return !!transaction && this.list.isSaved(transaction);
  });
  /**
   * One flag for the whole sheet: while a bookmark request runs, a tap on a neighbouring
   * transaction is ignored too.
   */
  private readonly isMarking = signal(false);

  /**
   * Selects before opening, so that the sheet never opens on the previous transaction.
   */
  openTransactionDetails(transaction: AccountTransaction): void {
    this.select(transaction);
    this.hub().openHub();
  }

  protected closeTransactionDetails(): void {
    this.hub().closeHub();
  }

  /**
   * Asks for the opposite of the present mark and changes it only after a status of 200. For an
   * unmarked transaction, isSaved becomes true, saveTransactions() is called, and a 200 leads to
   * setSaved(transaction, true). With another status or an error the mark stays as it was, and
   * finalize allows a new try.
   */
  protected addOrRemoveSaved(): void {
    const transaction = this.selectedTransaction();
    if (!transaction || this.isMarking()) return;
    const isSaved = !this.isSaved();
    // The two requests name the transaction differently: saving sends the fields from keysOf(),
    // removing sends nextRecordId, with both ids as strings.
    const answer$ = isSaved
      ? this.transactionsFacade.saveTransactions({ ...keysOf(transaction), accountId: this.shownAccount.id })
      : this.transactionsFacade.unSaveTransactions({
          accountId: `${this.shownAccount.id}`,
          nextRecordId: `${transaction.nextRecordId}`,
        });
    this.isMarking.set(true);
    this.notifications.hideAllNotifications();
    const marking$ = this.linkPause.during(answer$).pipe(finalize(() => this.isMarking.set(false)));
    marking$.subscribe(({ status }) => {
      if (status !== 200) return; // the bank has accepted the question, not done it
      // Uses the transaction held since the tap, as the customer may have swiped on meanwhile.
      // This changes the mark alone; a row in the SAVED tab stays until dropUnsaved() runs.
      this.list.setSaved(transaction, isSaved);
      const key = isSaved ? 'private.accounts.transaction_saved' : 'private.accounts.transaction_unsaved';
      this.notifications.success({ title: this.translate.instant(key) as string });
    });
  }

  /**
   * Compares with undefined, so an id of 0 would still be shared.
   */
  protected shareDetails(): void {
    const id = this.selectedTransaction()?.id;
    if (id !== undefined) this.receipt.share(id);
  }

  /**
   * The transaction is handed to the incidents facade before the flow is left, so that it is in
   * place when the incident flow starts.
   */
  protected reportIncident(): void {
    this.incidentsFacade.transactionData = { accountTransaction: this.selectedTransaction() };
    this.closeTransactionDetails();
    this.shownAccount.goTo(privateAddIncident.flowName);
  }

  /**
   * The details close first, so the two sheets are not open together. The transaction is passed on
   * as an argument and does not depend on the selection.
   */
  protected openCancellationHub(transaction: AccountTransaction): void {
    this.closeTransactionDetails();
    this.cancellation().openCancellationHub(transaction);
  }

  /**
   * Both places must be set together; otherwise the page after a cancellation would show another
   * transaction than this sheet.
   */
  protected select(transaction: AccountTransaction): void {
    this.selectedTransaction.set(transaction);
    this.transactionsFacade.selectedTransaction = transaction;
  }
}

/**
 * The record's id travels as txId. These are the same five fields that TransactionList joins into
 * its bookmark key.
 */
const keysOf = ({ id, journalId, postingDate, postingTime, transactionCode }: AccountTransaction) => ({
  txId: id,
  journalId,
  postingDate,
  postingTime,
  transactionCode,
});
