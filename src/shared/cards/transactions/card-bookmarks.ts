/*
 * Keeps the ids of a card's saved transactions in one signal, which the marks are read from. Each
 * response of the saved list replaces that set, whether `load` or a list's own call of `getSaved`
 * asked for it. A toggle first waits for the bank, then corrects the set by hand and loads the
 * list again, so the mark changes before the second response is there.
 */
import { DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { finalize, type Observable, tap } from 'rxjs';

import type { CompletedTransaction } from '#api/records/credit-cards/transactions';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { LinkPause } from '#shared/links/link-pause';

import { pageLoad } from '../../page/page-load';
import { type CardTransaction, isCompletedTransaction } from './card-transaction';
import { CardTransactionsFacade } from './card-transactions.facade';

/** Which transactions of a card are saved. Make it in a field of a screen, and call `load` once the card is known. */
export class CardBookmarks {
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(CardTransactionsFacade);
  private readonly linkPause = inject(LinkPause);
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  private readonly savedIds = signal<ReadonlySet<string | undefined>>(new Set());
  /**
   * Lazy, because the card's id may not be known yet when the field is made; `load` starts it
   * through `retry`.
   */
  private readonly saved = pageLoad(() => this.getSaved(), { isLazy: true });
  /**
   * Guards `toggle` against a second tap while a change is still under way.
   */
  private isChanging = false;

  constructor(private readonly cardId: () => number) {}

  load(): void {
    this.saved.retry();
  }

  /** The saved transactions, for a list of them. The marks follow its response. */
  getSaved(): Observable<CompletedTransaction[]> {
    return this.facade
      .getCreditCardSavedTransactions(this.cardId())
      .pipe(tap((rows) => this.savedIds.set(new Set(rows.map(({ itemId }) => itemId)))));
  }

  /**
   * A pending transaction or an instalment plan is never marked, whatever its id.
   */
  has(transaction: CardTransaction): boolean {
    return isCompletedTransaction(transaction) && this.savedIds().has(transaction.itemId);
  }

  toggle(transaction: CompletedTransaction): void {
    if (this.isChanging) return;
    this.isChanging = true;
    // This is the state to reach, not the present one: for a transaction without a mark it is
    // true, and the change saves it.
    const isSaved = !this.has(transaction);
    this.notifications.hideAllNotifications();
    const change$ = isSaved
      ? this.facade.saveTransaction(this.cardId(), transaction)
      : this.facade.unsaveTransaction(this.cardId(), `${transaction.itemId}`);
    // The flag is freed in `finalize`, which runs on completion, on an error and when the screen
    // is destroyed. Resetting it in `subscribe` would block later taps after a change that emits
    // nothing.
    this.linkPause
      .during(change$)
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => (this.isChanging = false)),
      )
      .subscribe(() => {
        // Starts from the set as it is now, not as it was at the tap. With A and B saved, unsaving
        // B leaves A; saving C gives A, B and C.
        const others = [...this.savedIds()].filter((id) => id !== transaction.itemId);
        this.savedIds.set(new Set(isSaved ? [...others, transaction.itemId] : others));
        const title = isSaved ? 'private.creditCards.save_transaction' : 'private.creditCards.un_save_transaction';
        this.notifications.success({ title: this.translate.instant(title) });
        this.load();
      });
  }
}
