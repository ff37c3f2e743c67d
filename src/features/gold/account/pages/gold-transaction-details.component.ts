/*
 * Shows a transaction in a sheet and saves the note that the customer writes in a second sheet.
 * The parent calls open() with a row from its list. A note from the editor runs the save action,
 * which stores it through the transactions facade. After success the new transaction replaces the
 * shown one, the editor closes and the parent receives both objects to update its list.
 */
import { ChangeDetectionStrategy, Component, computed, inject, output, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { TransactionsFacade } from '#features/accounts/transactions.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { pageAction } from '#shared/page/page-action';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { GoldAccountFacade } from '../../gold-account.facade';
import { GoldAddNotesComponent } from './gold-add-notes.component';

/** One transaction of the gold account, with the customer's note. */
@Component({
  selector: 'app-gold-transaction-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, GenericHubContainerComponent, QuiButtonModule, GoldAddNotesComponent, TranslatePipe],
  template: `
    <app-generic-hub-container
      #sheet
      top="44px"
      isReadOnly
      [heading]="transaction()?.transactionDescription ?? 'components.sheet_bar.title'"
    >
      <app-detail-rows plain [rows]="rows()" />
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="tertiary"
          leftIcon="pencil"
          data-test="gold-note"
          [text]="'private.goldAccount.goldTransactionDetails.button.addDetails' | translate"
          (execute)="editor.open(transaction()?.transactionDescription4)"
        />
      </div>
    </app-generic-hub-container>
    <app-gold-add-notes #editor (closeGoldAddNotes)="save.run($event)" />
  `,
})
export class GoldTransactionDetailsComponent {
  private readonly gold = inject(GoldAccountFacade);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly wording = inject(Wording);
  private readonly sheet = viewChild.required<GenericHubContainerComponent>('sheet');
  private readonly editor = viewChild.required(GoldAddNotesComponent);

  /** The transaction that was opened and the same with its new note, once the bank has stored it. */
  readonly noted = output<{ before: AccountTransaction; after: AccountTransaction }>();

  /**
   * Undefined until the first open(). It holds the parent's own object, not a copy, because the
   * parent later finds its row by that reference.
   */
  protected readonly transaction = signal<AccountTransaction | undefined>(undefined);
  protected readonly rows = computed((): DetailRow[] => {
    // The empty object lets the rows be built before a transaction has been opened.
    const { amount, balance, processingDate, transactionDescription4 } = this.transaction() ?? {};
    return [
      { label: 'private.sellGold.sellGoldReceipt.date', value: this.wording.date(processingDate) },
      { label: 'private.sellGold.sellGoldReceipt.weight', value: amount },
      { label: 'private.goldAccount.goldTransactionDetails.balance', value: balance },
      { label: 'private.creditCardInstallment.common.notes', value: transactionDescription4, id: 'note' },
    ];
  });

  /**
   * The pair is put together when the save starts, so the answer concerns the transaction that was
   * open then.
   */
  protected readonly save = pageAction(
    (note: string) => {
      const before = this.transaction() as AccountTransaction;
      // A copy, so that 'before' keeps its old note if the save fails and the signal later sees a
      // new reference. The note comes after the spread in order to win over the old one.
      const after = new AccountTransaction({ ...before, transactionDescription4: note });
      // The cast assumes a selected gold account; the compiler no longer warns if there is none.
      const id = this.gold.selectedGoldAccount?.id as number;
      // The bank's answer is dropped, and the pair built above is passed on instead.
      return this.transactionsFacade.updateCustomDescription(id, after, note).pipe(map(() => ({ before, after })));
    },
    {
      next: (noted) => {
        // Besides showing the note, this makes the new object the 'before' of the next save. With
        // the old one still here, a second note would no longer match the parent's row.
        this.transaction.set(noted.after);
        // Closes on success alone, so the text is still there to send again after a failure.
        this.editor().close();
        this.noted.emit(noted);
      },
    },
  );

  open(transaction: AccountTransaction): void {
    // Set before the sheet opens, so that it doesn't appear with the previous transaction.
    this.transaction.set(transaction);
    this.sheet().openHub();
  }
}
