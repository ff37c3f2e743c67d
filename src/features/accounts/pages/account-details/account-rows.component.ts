/*
 * Draws what belongs to the active tab: standing orders on the SCHEDULED tab, transactions on the
 * others. The tab and the records come from the injected TransactionList. Two functions turn a
 * record into the TransactionLine that the shared list can draw, while a tap is passed to the
 * parent with the record itself. Inactive orders are drawn as separate rows under their own
 * heading.
 */
import { ChangeDetectionStrategy, Component, inject, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { accountName } from '#shared/accounts/account-row';
import { kindIcon } from '#shared/transactions/kind-icon';
import { type TransactionLine, TransactionListComponent } from '#shared/transactions/transaction-list.component';
import { TransactionRowComponent } from '#shared/transactions/transaction-row.component';
import { Wording } from '#shared/wording/wording';

import { missingRows } from './missing-rows';
import { TransactionList } from './transaction-list';

/** The rows of the active tab. */
@Component({
  selector: 'app-account-rows',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TransactionListComponent, TransactionRowComponent, TranslatePipe],
  template: `
    @if (list.inOut() === 'SCHEDULED') {
      <app-transaction-list
        groupBy="month"
        [list]="list.orders"
        [lineOf]="lineOfOrder"
        [empty]="list.inactiveOrders().length ? null : missingRows.SCHEDULED"
        (open)="openStandingOrder.emit($event)"
      >
        @for (order of list.inactiveOrders(); track order) {
          @if ($first) {
            <h2>{{ 'private.accounts.rows.to_activate' | translate }}</h2>
          }
          <app-transaction-row
            direction="planned"
            [testId]="'order-' + order.id"
            [title]="accountName(order.toAccount) || ('private.accounts.standing_order' | translate)"
            [amount]="order.amount"
            (open)="openStandingOrder.emit(order)"
          >
            <span class="inactive">{{ 'private.accounts.inactive' | translate }}</span>
          </app-transaction-row>
        }
      </app-transaction-list>
    } @else {
      <app-transaction-list
        [list]="list.transactions"
        [lineOf]="lineOfTransaction"
        [empty]="missingRows[list.inOut()]"
        [isFiltered]="list.isFiltered()"
        (open)="openTransaction.emit($event)"
      />
    }
  `,
  styles: `
    h2,
    .inactive {
      font-size: var(--text-s);
      font-weight: 400;
    }

    h2 {
      padding-block: var(--space-5) var(--space-1);
      color: var(--ink-600);
    }

    .inactive {
      display: block;
      color: var(--warn-700);
    }
  `,
})
export class AccountRowsComponent {
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * The details page provides this instance for itself and the components inside it, so a tab or
   * filter set there shows here. Without that provider the injected list would not be the one the
   * page works on.
   */
  protected readonly list = inject(TransactionList);

  readonly openTransaction = output<AccountTransaction>();
  readonly openStandingOrder = output<StandingOrders>();

  /**
   * A template reaches only members of its class, so the imported function, like missingRows
   * below, is exposed as a field.
   */
  protected readonly accountName = accountName;
  /**
   * Looked up by tab. On the SCHEDULED tab the text is withheld (null) as long as there are
   * inactive orders, since the tab is not empty then.
   */
  protected readonly missingRows = missingRows;

  /**
   * An arrow function, because the list receives it as a value and calls it later; a plain method
   * would lose the this that isSaved needs. The time is cut to hours and minutes, so '14:05:33'
   * becomes 14:05. The date falls back to formattedProcessingDate only when processingDate is null
   * or undefined, not when it is an empty text.
   */
  protected readonly lineOfTransaction = (transaction: AccountTransaction): TransactionLine => {
    const { amount, postingTime, transactionDescription, transactionType } = transaction;
    // Description 'Coffee', type 'Purchase' and time 14:05 give the title Coffee and the subtitle
    // 'Purchase • 14:05'. Without a description the title is Purchase and the subtitle just 14:05:
    // filter(Boolean) drops the empty part, and no lone separator is left.
    const type = transactionDescription && transactionType; // without a description it is the title
    return {
      testId: `tx-${transaction.id}`,
      title: transactionDescription || transactionType,
      subtitle: [type, postingTime?.slice(0, 5)].filter(Boolean).join(' • '),
      amount,
      icon: kindIcon(amount, transaction.transactionCode),
      date: transaction.processingDate ?? transaction.formattedProcessingDate,
      isSaved: this.list.isSaved(transaction),
    };
  };

  /**
   * An order has the fixed direction 'planned', where a transaction gets an icon from its amount
   * and code. The || also replaces an empty account name with the general text, which ?? would
   * not. The start date is used twice: worded as the subtitle, and as it came in date, for the
   * list that is grouped by month.
   */
  protected readonly lineOfOrder = ({ id, toAccount, startDate, amount }: StandingOrders): TransactionLine => ({
    testId: `order-${id}`,
    title: accountName(toAccount) || this.translate.instant('private.accounts.standing_order'),
    subtitle: this.wording.date(startDate),
    amount,
    direction: 'planned',
    date: startDate,
  });
}
