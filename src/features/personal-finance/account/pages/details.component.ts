/*
 * Shows one personal finance, starting from the account already selected and switching to fresh
 * details once they arrive. Everything displayed derives from the finance signal, so the rows are
 * rebuilt when the newer record replaces the older one. A second load looks up a pending
 * application and feeds the check on whether a top-up is possible. Both loads pass through
 * reported(), which keeps their failures from taking over the page.
 */
import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY, type Observable } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { FinanceTotalComponent } from '#shared/money/finance-total.component';
import { RepaymentComponent } from '#shared/money/repayment.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { percentValue } from '../../parts/figure-rows';
import { PfPendingNoticeComponent } from '../../parts/pending-notice.component';
import { TopUpGateComponent } from '../../parts/top-up-gate.component';
import { PersonalFinanceFacade } from '../../personal-finance.facade';
import { PERSONAL_FINANCE_DASHBOARD_FLOWS } from '../../personal-finance.flow-names';

const { steps } = PERSONAL_FINANCE_DASHBOARD_FLOWS;

/** One finance: what is paid, what is due, and what can be done with it. */
@Component({
  selector: 'app-personal-finance-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    FinanceTotalComponent,
    OptionsSheetComponent,
    PageComponent,
    PfPendingNoticeComponent,
    QuiButtonModule,
    RepaymentComponent,
    TopUpGateComponent,
    TranslatePipe,
  ],
  templateUrl: './details.component.html',
  styles: `
    .actions {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }
  `,
})
export class PersonalFinanceDetailsComponent {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly wording = inject(Wording);
  protected readonly facade = inject(PersonalFinanceFacade);
  protected readonly open = eventSender(PERSONAL_FINANCE_DASHBOARD_FLOWS);
  /**
   * Read once, at construction. The non-null assertion leans on PersonalFinanceDashboardFlow,
   * whose start() refuses to run without a selected account.
   */
  private readonly selected = this.facade.selectedLoanAccount!;

  /** After a failure the finance stays as it was read last. */
  private readonly newest = pageLoad(() =>
    this.reported(this.facade.loadLoanDetailsById(this.selected.loanAccountIndex)),
  );

  /**
   * Templates see only class members, so the module constant is exposed here.
   */
  protected readonly steps = steps;
  /**
   * The id is a step name: the dashboard flow goes forward to that step when an event carries it.
   */
  protected readonly options = [
    { id: steps.personalFinanceEarlySettlement, icon: 'handshake', text: 'private.personalFinance.earlySettlements' },
  ];
  /**
   * The selected account fills in while the details load, and also when that load fails, because
   * reported() then emits nothing.
   */
  protected readonly finance = computed(() => this.newest.value() ?? this.selected);
  /**
   * Takes both conditions: the option must be on offer and the facade must hold no refusal.
   */
  protected readonly offersTopUp = computed(
    () => this.facade.offers(MenuOptionIds.Finance.Dashboard.PersonalFinance.Buttons.TopUp) && !this.facade.refusal,
  );

  /**
   * Labels are translation keys, and the tenor row passes its numbers as params: 12 paid of 60
   * gives from 12 and to 60.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { account, isDelinquentCustomer } = this.finance();
    // Only a delinquent customer gets the overdue note. Number() turns a textual count such as '5'
    // into 5 for the counted wording; otherwise the due-date row has no note.
    const overdue = isDelinquentCustomer
      ? this.wording.counted('private.personalFinance.days_ago', Number(account.daysPastDue))
      : undefined;
    return [
      {
        label: 'private.personalFinance.tenor',
        valueKey: 'private.personalFinance.commons.from_to',
        params: { from: account.installmentsPaid, to: account.installmentsTotal },
      },
      { label: 'private.personalFinance.finance_type', value: account.financeType },
      { label: 'private.personalFinance.first_installment', value: account.firstInstallment },
      { label: 'private.personalFinance.remaining_installments', value: account.remainingInstallments },
      { label: 'private.personalFinance.last_installment', value: account.lastInstallment },
      {
        label: 'private.personalFinance.next_due_date',
        value: this.wording.date(account.nextDueDate),
        note: overdue,
        id: 'due',
      },
      { label: 'private.personalFinance.profit_margin', ...percentValue(account.profitMargin) },
      { label: 'private.personalFinance.start_date', value: this.wording.date(account.startDate) },
      { label: 'private.personalFinance.end_date', value: this.wording.date(account.endDate) },
    ];
  });

  constructor() {
    // A top-up that has just ended may be pending now, or cancelled. Whether another is possible only decides on its
    // button: nobody has asked for it yet, and a top-up asks again.
    pageLoad(() => this.facade.checkMayApply(this.reported(this.facade.loadPendingPersonalFinanceApplication())));
  }

  /**
   * Hands a failure to the ErrorHandler and then completes without a value. Callers therefore see
   * an empty stream, never an error, and have to cope with no emission at all.
   */
  private reported<T>(request$: Observable<T>): Observable<T> {
    return request$.pipe(
      catchError((failure) => {
        this.errorHandler.handleError(failure);
        return EMPTY;
      }),
    );
  }
}
