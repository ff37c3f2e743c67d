/*
 * Loads the saved bills and starts the payment of those that are ticked. The filter takes part in
 * the request, while the search only narrows the list already loaded. The ticks live in the
 * facade's choice, from which the total and the amounts in the rows are derived. Paying and adding
 * a biller both leave the page through an event to the active flow.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiSwipeContainerModule } from '#kit/display/swipe-container/swipe-container.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ChoiceBarComponent } from '#shared/payments/choice-bar.component';
import { FilterSheetComponent } from '#shared/payments/filter-sheet.component';
import { matchesSearch, type Payable } from '#shared/payments/payable';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { Wording } from '#shared/wording/wording';
import { CountedPipe } from '#shared/wording/wording.pipes';

import { billRow, totalToPay } from '../../bill-row';
import { billerName } from '../../billers/biller-name';
import { privateActivateBillPayment, privateAddSadadBiller } from '../../sadad.flow-names';
import { SavedItemSheetComponent } from '../../saved-item-sheet.component';
import { ShortNameSheetComponent } from '../../short-name-sheet.component';
import { BillPaymentFacade, type BillsQuery } from '../bill-payment.facade';
import { isOutstanding, isOverdue } from '../bill-status';
import { BillPaymentDashboardFormModel } from './bill-filter.model';

/** The saved bills: find, tick, rename and delete them. */
@Component({
  selector: 'app-bill-payment-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChoiceBarComponent,
    CountedPipe,
    FilterSheetComponent,
    LoadingComponent,
    MissingContentComponent,
    PageComponent,
    PayableRowComponent,
    QuestionComponent,
    QuiSwipeContainerModule,
    QuiTextModule,
    SavedItemSheetComponent,
    ShortNameSheetComponent,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './bill-dashboard.component.html',
  styles: `
    .swiped {
      padding-inline: var(--space-5);
      background: var(--sea-50);
      color: var(--sea-700);
      font-weight: 500;
    }

    .destructive {
      background: var(--bad-100);
      color: var(--bad-700);
    }
  `,
})
export class BillPaymentDashboardComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(BillPaymentFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * The filter as last applied. It is kept apart from the form, so fields that are still being
   * edited change nothing until applyFilter copies them here.
   */
  private readonly query = signal<BillsQuery>({});

  protected readonly choice = this.facade.choice;
  /**
   * Adds up the ticked bills from the choice, not from the shown list, so a ticked bill hidden by
   * the search still counts.
   */
  protected readonly total = computed(() => totalToPay(this.choice.items()));
  protected readonly search = signal('');
  protected readonly filterForm = new BillPaymentDashboardFormModel();
  protected readonly filterOptions = pageLoad(() => this.filterForm.loadOptions(), { isLazy: true });
  /**
   * A query whose criteria are all undefined counts as no filter, just like the empty one at the
   * start; a single filled criterion is enough to make this true.
   */
  protected readonly isFilterApplied = computed(() => Object.values(this.query()).some(Boolean));
  /**
   * Every loaded list passes through the choice before it reaches the page, because the ticks may
   * refer to records from an earlier load.
   */
  protected readonly bills = pageLoad(() =>
    this.facade.loadBillsList(this.query()).pipe(tap((bills) => this.choice.renew(bills))),
  );
  /**
   * Stays undefined until a list is loaded, which keeps that case apart from an empty array, where
   * nothing matches the search.
   */
  protected readonly shown = computed(() =>
    this.bills
      .value()
      ?.filter(({ billerDescription, nickname, subscription }) =>
        matchesSearch(this.search(), [billerName(billerDescription), nickname, subscription]),
      ),
  );
  /**
   * A template can reach only members of its class, so the imported function is exposed as one.
   */
  protected readonly isOutstanding = isOutstanding;

  /** The bill whose sheet or question is open. */
  protected readonly selectedBill = signal(new BillDetail());
  protected readonly facts = computed((): PaymentFacts => {
    const { amountBill, billerDescription, dueDate, nickname, subscription } = this.selectedBill();
    const rows = [
      { label: 'private.billPayment.billPaymentDashboard.item.short_name', value: nickname },
      { label: 'private.billPayment.billPaymentDashboard.item.subscriber_number', value: subscription },
      { label: 'private.billPayment.receipt.dueDate', value: this.wording.date(dueDate) },
    ];
    return { title: billerName(billerDescription), amount: amountBill, sections: [{ rows }] };
  });
  /**
   * Reads the selected bill at the moment it runs, so selectedBill has to be set before the
   * deletion is confirmed.
   */
  protected readonly proceedDelete = pageAction(() => this.facade.deleteSingleBill(this.selectedBill()), {
    next: () => {
      // Drops all the ticks, not just that of the deleted bill, so that the total cannot go on
      // counting a bill that no longer exists.
      this.choice.clear();
      this.bills.retry();
      this.notices.success({ title: this.translate.instant('private.billPayment.billPaymentDashboard.deleted') });
    },
  });

  constructor() {
    // The form model is a plain object that Angular does not destroy with the page, so the page
    // disposes of it itself.
    inject(DestroyRef).onDestroy(() => this.filterForm.dispose());
  }

  /** A ticked bill shows what is to be paid of it, so that the rows come to the total below. */
  protected rowOf(bill: BillDetail): Payable {
    // Lateness is judged on the loaded bill, while the row below prefers the ticked copy with its
    // chosen amount.
    const isUrgent = isOverdue(bill);
    const status = isUrgent
      ? this.translate.instant('private.billPayment.billPaymentDashboard.item.overdue')
      : bill.statusDescription;
    // The status and the urgency come after the spread so that they replace whatever billRow may
    // have set for them.
    return { ...billRow(this.choice.find(bill) ?? bill, this.wording), status, isUrgent };
  }

  protected applyFilter(): void {
    // The query is set first because the load reads it again when it is retried.
    this.query.set(this.filterForm.query);
    this.bills.retry();
  }

  protected add(): void {
    this.activeFlow.sendEvent({ name: privateAddSadadBiller.flowName });
  }

  protected pay(): void {
    // The bills have to be in the facade before the event goes out, since the page that opens
    // takes them from there.
    this.facade.selectBills(this.choice.items());
    this.activeFlow.sendEvent({ name: privateActivateBillPayment.steps.billPayment });
  }
}
