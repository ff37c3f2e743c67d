/*
 * Presents one transaction of a card in a sheet and prepares its detail rows and its receipt. The
 * host passes the card, the list and the bookmarks, then calls `open` with the transaction to
 * show, which is kept in `selected`. Completed, pending and instalment transactions are different
 * classes, so the rows are built from the common facts of `factsOfTransaction`, plus a few fields
 * that one kind alone has.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  contentChild,
  inject,
  input,
  output,
  signal,
  TemplateRef,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { CompletedTransaction } from '#api/records/credit-cards/transactions';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { GenericHubContainerComponent } from '../../containers/generic-hub-container.component';
import { sharedFile } from '../../files/shared-file';
import { AmountComponent } from '../../money/amount.component';
import { type DetailRow, DetailRowsComponent } from '../../rows/detail-rows.component';
import { SheetBarComponent } from '../../transactions/sheet-bar.component';
import { SlidesComponent } from '../../transactions/slides.component';
import { Wording } from '../../wording/wording';
import type { CardBookmarks } from './card-bookmarks';
import {
  type CardTransaction,
  factsOfTransaction,
  isCompletedTransaction,
  isInstallmentPlan,
  isPendingTransaction,
  typeInWords,
} from './card-transaction';
import { CardTransactionsFacade } from './card-transactions.facade';

/**
 * One transaction of a card, with its bookmark and its receipt; its neighbours are a swipe away. A template inside
 * (`let-transaction`) adds to its details.
 */
@Component({
  selector: 'app-card-transaction-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    NgTemplateOutlet,
    QuiIconsModule,
    SheetBarComponent,
    SlidesComponent,
    TranslatePipe,
  ],
  templateUrl: './card-transaction-sheet.component.html',
  styles: `
    .head {
      display: grid;
      justify-items: center;
      padding-block: var(--space-4);
      text-align: center;
    }
    .amount {
      font-size: var(--text-3xl);
      font-weight: 500;
    }
    h2 {
      color: var(--ink-600);
      font-size: var(--text-m);
      font-weight: 400;
    }
  `,
})
export class CardTransactionSheetComponent {
  private readonly facade = inject(CardTransactionsFacade);
  private readonly wording = inject(Wording);
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);
  /**
   * The template that the host puts inside; undefined if there is none.
   */
  protected readonly more = contentChild<TemplateRef<unknown>>(TemplateRef);

  readonly cardId = input.required<number>();
  readonly transactions = input.required<readonly CardTransaction[]>();
  /**
   * The host makes this object and shares it, so a change made through the sheet also shows in the
   * host's marks.
   */
  readonly bookmarks = input.required<CardBookmarks>();
  /** Stands before the `data-test` values `bookmark` and `share`. */
  readonly testPrefix = input('tx-');

  /** Names the type of a completed transaction by its `transactionType`, where that is in words. */
  readonly showsTransactionType = input(false);
  readonly closed = output();

  /**
   * A template can reach members of its class but not imported functions, hence this field.
   */
  protected readonly factsOf = factsOfTransaction;
  protected readonly selected = signal<CardTransaction | undefined>(undefined);
  /**
   * The first function fetches the file and the second names it. Both tell the same three kinds
   * apart, so a new kind of transaction needs a case here and in the facade's `getReceipt`. The
   * card's id is read when the receipt is fetched, not when the field is made.
   */
  protected readonly receipt = sharedFile(
    (transaction: CardTransaction) => this.facade.getReceipt(this.cardId(), transaction),
    (transaction) =>
      isPendingTransaction(transaction)
        ? 'pendingTransaction.pdf'
        : isInstallmentPlan(transaction)
          ? 'installmentTransaction.pdf'
          : 'completedTransaction.pdf',
  );

  /**
   * The transaction is set before the sheet opens, so that the sheet doesn't come up with the one
   * shown before.
   */
  open(transaction: CardTransaction): void {
    this.selected.set(transaction);
    this.sheet().openHub();
  }

  /**
   * Leaves `selected` as it is; the next `open` replaces it.
   */
  close(): void {
    this.sheet().closeHub();
  }

  /**
   * Serves as test and cast in one: the result is undefined for the other two kinds and otherwise
   * has the fields of a completed transaction.
   */
  protected completed(transaction: CardTransaction): CompletedTransaction | undefined {
    return isCompletedTransaction(transaction) ? transaction : undefined;
  }

  /**
   * A dash stands for a fact that the bank left empty, whereas null means that the row doesn't
   * apply, such as the description of a pending transaction or the instalments of one that isn't
   * eligible.
   */
  protected rowsOf(transaction: CardTransaction): DetailRow[] {
    // An instalment plan has no status and a pending transaction no type, so these come out as
    // dashes.
    const { status, type, date } = factsOfTransaction(transaction);
    const completed = this.completed(transaction);
    // With `showsTransactionType`, a `transactionType` of Refund is shown as it is. The code CARD
    // gives way to the description, say Purchase, and becomes null if there is no description.
    // Without the flag the description alone counts.
    return [
      { label: 'private.creditCards.details.status', value: status || '-' },
      {
        label: 'private.creditCards.details.type',
        value: typeInWords(this.showsTransactionType() ? completed?.transactionType : undefined, type),
      },
      { label: 'private.creditCards.details.date', value: this.wording.date(date) || '-' },
      {
        label: 'private.creditCards.details.description',
        value: isPendingTransaction(transaction) ? null : transaction.description || '-',
      },
      {
        label: 'private.cards.transactions.instalments',
        valueKey: completed?.paymentPlanEligibility === 'E' ? 'private.cards.transactions.eligible' : null,
      },
    ];
  }
}
