import { ChangeDetectionStrategy, Component, computed, inject, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { DayNamePipe, MonthNamePipe } from '#core/ui/day-name.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListModule } from '#kit/display/list/list.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { type MissingRows, missingRows } from './missing-rows';
import { RowsSkeletonComponent } from './rows-skeleton.component';
import { AccountFilterType, TransactionList } from './transaction-list';
import { TransactionRowComponent } from './transaction-row.component';

/** The rows of the active tab, or what there is to say instead of them. */
@Component({
  selector: 'app-account-rows',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DayNamePipe,
    MissingContentComponent,
    MonthNamePipe,
    QuiButtonModule,
    QuiListModule,
    RowsSkeletonComponent,
    TransactionRowComponent,
    TranslatePipe,
  ],
  templateUrl: './account-rows.component.html',
  styleUrl: './account-rows.component.scss',
})
export class AccountRowsComponent {
  protected readonly list = inject(TransactionList);

  readonly openTransaction = output<AccountTransaction>();
  readonly openStandingOrder = output<StandingOrders>();

  protected readonly isScheduled = computed(() => this.list.inOut() === AccountFilterType.SCHEDULED);
  private readonly rowCount = computed(() => {
    const { inactiveScheduledTransactions, scheduledTransactions, transactions } = this.list;
    return transactions().length + scheduledTransactions().length + inactiveScheduledTransactions().length;
  });
  protected readonly missing = computed((): MissingRows | undefined => {
    if (this.rowCount() > 0 || this.list.isLoadingTheTransactions()) return undefined;
    if (this.list.hasFailed()) return missingRows.failed;
    if (this.list.searchText()) return missingRows.notFound;
    if (this.list.isFiltered()) return missingRows.filteredOut;
    return missingRows[this.list.inOut()];
  });
  /** There are rows, and those after them did not come. */
  protected readonly isBroken = computed(() => this.rowCount() > 0 && this.list.hasFailed());

  protected readonly savedLabel = inject(TranslateService).instant('private.accounts.saved') as string;
  protected readonly dayOf = dayOf;

  protected isNewDay(row: AccountTransaction, index: number): boolean {
    const above = this.list.transactions()[index - 1];
    return !above || dayOf(above) !== dayOf(row);
  }
  protected isNewMonth({ startDate }: StandingOrders, index: number): boolean {
    const above = this.list.scheduledTransactions()[index - 1];
    return !above || monthOf(above.startDate) !== monthOf(startDate);
  }

  /** What it was and at what time; the day stands above the rows. */
  protected subtitleOf({ postingTime, transactionType }: AccountTransaction): string {
    return [transactionType, postingTime?.slice(0, 5)].filter(Boolean).join(' • ');
  }
}

const dayOf = ({ formattedProcessingDate, processingDate }: AccountTransaction): string | undefined =>
  processingDate ?? formattedProcessingDate;

const monthOf = (date?: string): string | undefined => date?.slice(0, 7);
