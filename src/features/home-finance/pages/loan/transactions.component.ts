/*
 * Shows the transactions of the selected loan and lets the customer filter them. The rows come
 * from one shared request, and each search filters them in the browser. The list calls search with
 * the filter and lineOf for a row, where movementOf settles the amount and its direction. The icon
 * in the header opens the filter that belongs to the list.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, shareReplay } from 'rxjs';

import type { LoanTransactions } from '#api/records/personal-finance/loans';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { FinanceTotalComponent } from '#shared/money/finance-total.component';
import { PageComponent } from '#shared/page/page.component';
import { type LoanFilter, LoanFilterForm } from '#shared/transactions/loan-filter-form.model';
import { LoanTransactionsComponent } from '#shared/transactions/loan-transactions.component';
import type { TransactionLine } from '#shared/transactions/transaction-list.component';
import { Wording } from '#shared/wording/wording';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { fitsFilter } from '../../transaction-filter';

/** The bookings on a home loan. */
@Component({
  selector: 'app-residential-finance-transactions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FinanceTotalComponent, LoanTransactionsComponent, PageComponent, QuiIconsModule, TranslatePipe],
  template: `
    <app-page barTitle="private.residentialFinance.details.options.transactions">
      <qui-icon
        headerAction
        icon="filter"
        data-test="filter"
        [label]="'private.residentialFinance.transactions.labels.filters' | translate"
        (click)="list.openFilter()"
      />
      @if (entry; as finance) {
        <app-finance-total
          lead
          [left]="finance.loan.balance"
          [borrowed]="finance.loan.alreadyPaidAmount && finance.totalAmount"
          [number]="finance.loan.number"
          [isFullyPaid]="finance.isFullyPaid"
        />
      }
      <app-loan-transactions
        #list
        filterHeading="private.residentialFinance.transactions.labels.filters"
        applyText="private.residentialFinance.transactions.buttons.apply"
        [form]="form"
        [search]="search"
        [lineOf]="lineOf"
      />
    </app-page>
  `,
})
export class ResidentialFinanceTransactionsComponent {
  private readonly facade = inject(ResidentialFinanceFacade);
  private readonly wording = inject(Wording);
  /**
   * Replaying the one answer lets a changed filter do without a new request; a failure isn't
   * replayed, so the next search asks again. The loan's id is read right here, so the loan must be
   * selected before the page is made, and the facade's field must stay above this one.
   */
  private readonly transactions$ = this.facade.getLoanTransactionsById().pipe(shareReplay(1));

  /**
   * The loan as it was when the page was made. The template leaves out the total without a loan,
   * and the borrowed amount when the paid part is unknown, since the total would then be just the
   * balance.
   */
  protected readonly entry = this.facade.selectedLoanDetails;
  protected readonly form = new LoanFilterForm({
    labels: {
      fromAmount: 'private.residentialFinance.transactions.labels.fromAmount',
      toAmount: 'private.residentialFinance.transactions.labels.toAmount',
      timePeriod: 'private.residentialFinance.transactions.labels.timePeriod',
      anyTime: 'private.residentialFinance.transactions.labels.allTime',
    },
    anyAmount: 'private.residentialFinance.transactions.labels.sar',
    decimals: 2,
  });

  /**
   * An arrow function in a field, because the template hands it to the list as a value and it must
   * keep its own this. The same goes for lineOf.
   */
  protected readonly search = (filter: LoanFilter) =>
    this.transactions$.pipe(map((rows) => rows.filter((row) => fitsFilter(row, filter))));
  /**
   * The movement adds the direction and, where there is one, the amount with its note.
   */
  protected readonly lineOf = (row: LoanTransactions): TransactionLine => ({
    icon: 'house-fill',
    title: row.transactionDescription,
    subtitle: this.wording.date(row.postingDate),
    date: row.postingDate,
    ...movementOf(row),
  });
}

/** A row with both a debit and a credit shows neither. */
function movementOf({ credit, debit }: LoanTransactions): TransactionLine {
  // The negations compare presence: with both set it is false === false, with neither true ===
  // true, and both cases end here. A credit alone gives false === true and goes on.
  if (!credit === !debit) return { direction: 'none' };
  // Exactly one of the two is set by now, so no credit means a debit.
  return credit
    ? { amount: credit, direction: 'in', amountNote: 'private.residentialFinance.transactions.labels.credit' }
    : { amount: debit, direction: 'out', amountNote: 'private.residentialFinance.transactions.labels.debit' };
}
