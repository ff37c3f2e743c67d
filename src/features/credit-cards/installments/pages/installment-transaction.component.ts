/*
 * Shows a card's installment plans and its eligible purchases on two tabs, and starts the
 * conversion of a purchase into a plan. Both lists are loaded through the facade for the selected
 * card. A chosen plan or purchase goes into a signal, from which the detail rows are computed.
 * Converting a purchase first checks the number of active plans, then either opens the limit
 * warning or writes the purchase to the facade's draft and sends the flow its next step. The draft
 * can also name a purchase on arrival, whose sheet then opens by itself.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { EligibleForInstallmentTransaction, UnderInstallmentTransaction } from '#api/records/credit-cards/installments';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { TransactionRowComponent } from '#shared/transactions/transaction-row.component';
import { Wording } from '#shared/wording/wording';
import { BankDatePipe, CountedPipe } from '#shared/wording/wording.pipes';

import { privateActivateCreditCardInstallment } from '../../credit-cards.flow-names';
import { AddNotesComponent } from '../../parts/add-notes.component';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { InstallmentFacade } from '../installment.facade';
import { isActivePlan, MOST_ACTIVE_PLANS, planOf, progressOf } from '../installment-plans';
import { InstallmentLimitWarningComponent } from './installment-limit-warning.component';

type Tab = 'PLANS' | 'TRANSACTIONS';

/**
 * The ids are the values of the tab signal, and the texts are translation keys rather than
 * finished wording.
 */
const tabs: readonly Chip<Tab>[] = [
  { id: 'PLANS', text: 'private.creditCardInstallment.transaction.buttons.plan' },
  { id: 'TRANSACTIONS', text: 'private.creditCardInstallment.transaction.buttons.transaction' },
];

/** The card's plans, and the purchases that can still become one. */
@Component({
  selector: 'app-credit-card-installment-transaction',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AddNotesComponent,
    BankDatePipe,
    CountedPipe,
    ChipsComponent,
    CreditCardSummaryComponent,
    InstallmentLimitWarningComponent,
    MissingContentComponent,
    PageComponent,
    QuiButtonModule,
    ReceiptSheetComponent,
    TransactionRowComponent,
    TranslatePipe,
  ],
  templateUrl: './installment-transaction.component.html',
  styles: 'small { display: block; color: var(--ink-600); font-size: var(--text-xs); font-weight: 400; }',
})
export class CreditCardInstallmentTransactionComponent {
  private readonly facade = inject(InstallmentFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  private readonly limitWarning = viewChild.required(InstallmentLimitWarningComponent);
  /**
   * Found by its template reference, so the name has to match #purchaseSheet in the HTML; a
   * required query throws when nothing matches.
   */
  private readonly purchaseSheet = viewChild.required<ReceiptSheetComponent>('purchaseSheet');
  private readonly draft = this.facade.draft;
  private readonly send = eventSender(privateActivateCreditCardInstallment);

  protected readonly tabs = tabs;
  protected readonly progressOf = progressOf;
  protected readonly unnamed = 'private.creditCardInstallment.transactionDetails.title';
  protected readonly card = this.facade.selectedCard;
  /**
   * A purchase named by the draft is looked up among the eligible purchases, so the page then
   * starts on their tab; otherwise it starts on the plans.
   */
  protected readonly tab = signal<Tab>(this.draft.itemIdToShow ? 'TRANSACTIONS' : 'PLANS');
  protected readonly plans = pageLoad(() => this.facade.getUnderInstallmentList(this.card));
  protected readonly purchases = pageLoad(() => this.facade.getEligibleForInstallmentList(this.card));
  protected readonly selectedPlan = signal<UnderInstallmentTransaction | undefined>(undefined);
  protected readonly selectedPurchase = signal<EligibleForInstallmentTransaction | undefined>(undefined);

  protected readonly purchaseRows = computed(() => this.rowsOf(this.selectedPurchase()));
  /**
   * Before a plan is selected the rows keep their labels and the values that come straight from
   * the plan are undefined, hence the plan && and plan?. guards. The first three rows are shared
   * with purchases through rowsOf.
   */
  protected readonly planRows = computed((): DetailRow[] => {
    const plan = this.selectedPlan();
    return [
      ...this.rowsOf(plan),
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.installmentPlan',
        value: plan && this.lineOf(plan),
      },
      { label: 'private.creditCardInstallment.planDetails.paid', value: plan && progressOf(plan) },
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.monthlyInstallmentAmount',
        value: plan?.nextInstallment,
      },
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.endDate',
        value: this.wording.date(plan?.endDate),
      },
    ];
  });

  constructor() {
    // Opens the sheet of the purchase named in the draft once both lists have a value. An empty
    // plan list is still truthy, so a card without plans passes, while a list still loading holds
    // it back. The itemIdToShow check also stops an undefined id from matching a purchase that has
    // no itemId. show() runs untracked because it reads the sheet's query signal, and that read
    // would otherwise become a dependency that reruns the effect.
    effect(() => {
      const { itemIdToShow } = this.draft;
      const named = this.plans.value() && this.purchases.value()?.find(({ itemId }) => itemId === itemIdToShow);
      if (itemIdToShow && named) untracked(() => this.show(named));
    });
  }

  protected lineOf(plan: UnderInstallmentTransaction): string {
    const status = isActivePlan(plan)
      ? 'private.creditCardInstallment.transaction.active'
      : 'private.creditCardInstallment.transaction.ended';
    // A plan without a paymentPlanStatus gets its short name alone, so that it isn't labelled as
    // ended. With a status there are two keys, joined as "name • active" or "name • ended" after
    // translation.
    const keys = [planOf(plan).shortName, ...(plan.paymentPlanStatus ? [status] : [])];
    return keys.map((key) => this.translate.instant(key)).join(' • ');
  }

  /**
   * The purchase is set before the sheet opens, and it stays set after the sheet closes;
   * convertToInstallments relies on that.
   */
  protected show(purchase: EligibleForInstallmentTransaction): void {
    this.selectedPurchase.set(purchase);
    this.purchaseSheet().open();
  }

  protected convertToInstallments(): void {
    this.purchaseSheet().close();
    // Ended plans don't count, and reaching the limit is already enough to refuse. If the limit
    // were 10, nine active plans and five ended ones would let the purchase through, while ten
    // active ones would open the warning and leave the draft untouched.
    if ((this.plans.value() ?? []).filter(isActivePlan).length >= MOST_ACTIVE_PLANS) return this.limitWarning().open();
    // Has to be written before the event is sent, because later pages such as step one read the
    // purchase from the draft while they are being constructed.
    this.draft.selectedTransaction = this.selectedPurchase();
    this.send(privateActivateCreditCardInstallment.steps.convertToInstallment);
  }

  private rowsOf(purchase: UnderInstallmentTransaction | EligibleForInstallmentTransaction | undefined): DetailRow[] {
    return [
      { label: 'private.creditCards.details.description', value: purchase?.description },
      { label: 'private.creditCardInstallment.stepOne.transactionAmount', value: purchase?.transactionAmount },
      { label: 'private.creditCards.details.date', value: this.wording.date(purchase?.transactionDate) },
    ];
  }
}
