/*
 * Joins a filter form, a search function and a row formatter, all handed in by the parent, into
 * one list. Applying the sheet copies the form into the `filter` signal; an effect sees the change
 * and restarts the list, whose loader passes the filter to `search`. What is typed in the sheet
 * therefore changes nothing in the list until it is applied.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  effect,
  inject,
  input,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, type Observable } from 'rxjs';

import type { LoanTransactions } from '#api/records/personal-finance/loans';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { ClearFieldComponent } from './clear-field.component';
import type { LoanFilter, LoanFilterForm } from './loan-filter-form.model';
import { allRows, LongList } from './long-list';
import { type TransactionLine, TransactionListComponent } from './transaction-list.component';

/**
 * Compares with undefined instead of testing for truth, so an amount of 0 counts as a filter.
 */
const hasValues = (filter: LoanFilter) => Object.values(filter).some((value) => value !== undefined);

/** The transactions of a loan or a lease, with the sheet that narrows them by amount and period. */
@Component({
  selector: 'app-loan-transactions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ClearFieldComponent,
    GenericHubContainerComponent,
    QuiButtonModule,
    QuiDatepickerRangeFieldModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiNumberFieldModule,
    TransactionListComponent,
    TranslatePipe,
  ],
  templateUrl: './loan-transactions.component.html',
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class LoanTransactionsComponent {
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly form = input.required<LoanFilterForm>();
  readonly search = input.required<(filter: LoanFilter) => Observable<LoanTransactions[]>>();
  readonly lineOf = input.required<(row: LoanTransactions) => TransactionLine>();
  /** Text keys. */
  readonly filterHeading = input('private.accounts.filters');
  readonly applyText = input('private.accounts.apply');

  private readonly filter = signal<LoanFilter>({});
  /**
   * The form's own values, kept beside `filter` because that one holds days as text and cannot
   * refill the fields.
   */
  private applied?: ReturnType<LoanFilterForm['getValues']>;

  protected readonly list = new LongList<LoanTransactions>({
    load: () => this.search()(this.filter()).pipe(map(allRows)),
  });
  /**
   * Looks at the filter in use, whereas `hasEntries` looks at what the fields hold now.
   */
  protected readonly isFiltered = computed(() => hasValues(this.filter()));
  protected readonly hasEntries = computed(() => hasValues(this.form().getFilter()));
  protected readonly canApply = computed(() => this.form().getValid() && !this.form().lacksAnAmount());

  constructor() {
    // Reading `filter` makes it the trigger, and `untracked` keeps signals read during the restart
    // from becoming triggers too. The first run loads the list; by then the required inputs are
    // set, which they are not yet in the constructor.
    effect(() => {
      this.filter();
      untracked(() => this.list.restart());
    });
    inject(DestroyRef).onDestroy(() => this.form().dispose());
  }

  /** The sheet always opens on the filter that is in use. */
  openFilter(): void {
    this.form().resetFields();
    // Before the first apply there is nothing to restore, and the fields stay as the reset left
    // them.
    if (this.applied) this.form().setValues(this.applied);
    this.sheet().openHub();
  }

  protected applyFilters(): void {
    if (!this.canApply()) return this.form().showErrorsInView();
    this.applied = this.form().getValues();
    // `getFilter` builds a new object each time, so applying unchanged values also loads the list
    // again.
    this.filter.set(this.form().getFilter());
    this.sheet().closeHub();
  }
}
