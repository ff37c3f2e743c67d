/*
 * Sets up the shared list of loan transactions for a lease by handing it three things: a filter
 * form, a search that asks the management facade, and a function that turns a booking into a line.
 * The list is what calls the last two. The filter icon in the page header reaches the list through
 * its template reference and opens the filter there.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { LoanTransactions } from '#api/records/personal-finance/loans';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';
import { type LoanFilter, LoanFilterForm } from '#shared/transactions/loan-filter-form.model';
import { LoanTransactionsComponent } from '#shared/transactions/loan-transactions.component';
import type { TransactionLine } from '#shared/transactions/transaction-list.component';
import { Wording } from '#shared/wording/wording';

import { AutoLeaseManagementFacade, MONTHS_OF_TRANSACTIONS } from '../../lease-management.facade';
import { AutoLeaseFacade } from '../../leases.facade';
import { carName } from '../../parts/car-name';

/** The bookings on a lease, each with what was left to pay after it. */
@Component({
  selector: 'app-auto-lease-manage-account-transactions-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LoanTransactionsComponent, PageComponent, QuiIconsModule, TranslatePipe],
  template: `
    <app-page heading="private.autoLeaseManageAccount.management.transactions" [lead]="car">
      <qui-icon
        headerAction
        icon="filter"
        data-test="filter"
        [label]="'private.accounts.filters' | translate"
        (click)="list.openFilter()"
      />
      <app-loan-transactions #list [form]="form" [search]="search" [lineOf]="lineOf" />
    </app-page>
  `,
})
export class AutoLeaseManageAccountTransactionsView {
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly wording = inject(Wording);

  protected readonly car = carName(inject(AutoLeaseFacade).selectedLeaseAccount);
  /**
   * The form's reach back in months is the facade's own constant, so the two stay in step when it
   * changes. An amount filter needs both its ends.
   */
  protected readonly form = new LoanFilterForm({
    labels: {
      fromAmount: 'private.accounts.inputLabels.fromAmount',
      toAmount: 'private.accounts.inputLabels.toAmount',
      timePeriod: 'private.accounts.inputLabels.timePeriod',
      anyTime: 'private.accounts.inputPlaceHolders.allTime',
    },
    decimals: 0,
    monthsBack: MONTHS_OF_TRANSACTIONS,
    needsBothAmounts: true,
  });

  /**
   * An arrow function, because the list gets it as a bare value; a method passed this way would
   * lose its hold on the component.
   */
  protected readonly search = (filter: LoanFilter) => this.management.loadFilteredTransactions(filter);
  /**
   * The amount is the balance after the booking and not the sum booked, which is why the note says
   * what is still left and the direction is 'none'. The posting date goes in twice: worded as the
   * subtitle, and as it came for the date field.
   */
  protected readonly lineOf = (row: LoanTransactions): TransactionLine => ({
    icon: 'car-fill',
    title: row.transactionDescription,
    subtitle: this.wording.date(row.postingDate),
    date: row.postingDate,
    amount: row.balance,
    amountNote: 'private.autoLeaseManageAccount.header.stillLeft',
    direction: 'none',
  });
}
