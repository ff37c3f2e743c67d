/*
 * Loads the customer's car leases, turns each into the values its card shows, and sends the
 * customer on to the flow they pick. The loaded list feeds `entries`, and an effect then has
 * `settling` ask for each lease whether an early settlement is waiting. Actions on a single lease
 * first store it in `AutoLeaseFacade` and then send the event, so the choice is in place before
 * the next flow starts.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, forkJoin, map, of } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { privateResidentialFinance } from '#features/home-finance/home-finance.flow-names';
import { EarlySettlementFacade } from '#features/leases/early-settlement/early-settlement.facade';
import { AutoLeaseFacade } from '#features/leases/leases.facade';
import {
  EARLY_SETTLEMENT_FLOWS,
  privateAutoLeaseManageAccount,
  privateAutoLeasePay,
} from '#features/leases/leases.flow-names';
import { autoLeaseDashboardMenuOptions } from '#features/leases/leases.options';
import { FinanceNoticeComponent } from '#features/personal-finance/personal-finance.tab';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { amountOf, sumOf } from '#shared/money/money';
import { RepaymentComponent } from '#shared/money/repayment.component';
import { pageLoad } from '#shared/page/page-load';
import { accountNumber } from '#shared/wording/account-number';

import { FinanceCardComponent } from './finance-card.component';
import { FinanceRegionComponent } from './finance-region.component';

function toEntry(lease: Account) {
  // Missing arrears count as none, so such a lease is not shown as overdue.
  const { alreadyPaidAmount: paid, remainingAmount: left, installmentArrears = 0 } = lease;
  const { carBrand, carModel, carModelYear } = lease;
  // The filter drops a missing model or year, so no stray space is left over.
  const model = [carModel, carModelYear].filter(Boolean).join(' ');
  const number = accountNumber(lease.number);
  // The most telling fact available becomes the name and the next one the line. With a brand, that
  // is the brand over "model year"; without it, the model over the account number; without either,
  // the number over the year, or over nothing.
  const [name, line] = carBrand ? [carBrand, model] : carModel ? [model, number] : [number, model];
  // `paid` is tested for presence, not for its value: a lease with no paid amount is neither owed
  // nor fully paid. Being fully paid also needs a remainder of exactly 0, so a missing remainder
  // is not taken for a settled lease.
  const isOwed = !!paid && sumOf([left]) > 0;
  // Progress is a percentage of the paid and remaining amounts together: 30,000 paid and 70,000
  // left give 100 * 30,000 / 100,000 = 30.
  return {
    lease,
    isOwed,
    name,
    line,
    isFullyPaid: !!paid && left?.value === 0,
    isOverdue: isOwed && installmentArrears > 0,
    progress: (100 * sumOf([paid])) / sumOf([paid, left]),
  };
}

/** The customer's car leases, or the offer of one. */
@Component({
  selector: 'app-lease-region',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FinanceCardComponent,
    FinanceNoticeComponent,
    FinanceRegionComponent,
    OptionsSheetComponent,
    QuiButtonModule,
    RepaymentComponent,
    TranslatePipe,
  ],
  templateUrl: './lease-region.component.html',
})
export class LeaseRegionComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly earlySettlement = inject(EarlySettlementFacade);
  private readonly facade = inject(AutoLeaseFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly translate = inject(TranslateService);

  readonly load = pageLoad(() => this.facade.getLeases());

  protected readonly ids = MenuOptionIds.Finance.Dashboard.Autolease;
  protected readonly entryNames = privateAutoLeaseManageAccount.entries;
  protected readonly carOptions = [{ id: 'manage', icon: 'cog', text: 'common.manage' }];
  protected readonly entries = computed(() => (this.load.value() ?? []).map(toEntry));

  /** The leases whose early settlement waits for the customer. A check that fails counts as no. */
  protected readonly settling = pageLoad(
    () => {
      // Each check ends in a list of one id or none. The error is caught inside the single check
      // because `forkJoin` fails as a whole as soon as one of its sources does.
      const check = ({ id }: Account) =>
        this.earlySettlement.checkEarlySettlementStatus(id).pipe(
          map((waits) => (waits ? [id] : [])),
          catchError(() => of([])),
        );
      // With leases a, b and c of which only b waits, the results [], [b], [] flatten to [b].
      return forkJoin((this.load.value() ?? []).map(check)).pipe(map((ids) => ids.flat()));
    },
    { isLazy: true },
  );

  constructor() {
    // The checks need the loaded leases, so they start from here and run again when a reload
    // brings a new list.
    effect(() => this.load.value() && this.settling.refresh());
  }

  protected offers(id: string): boolean {
    return this.menuOptions.getEnabledFeatures(autoLeaseDashboardMenuOptions, id);
  }

  /** The bank's label names the currency of all leases. */
  protected figure(amount: Amount | undefined): Amount | undefined {
    // Only an undefined value is turned away; an amount of 0 is still shown.
    if (amount?.value === undefined) return undefined;
    return amountOf(amount.value, this.translate.instant('private.dashboard.tabs.lease.currency'));
  }

  /**
   * Writes state shared through the facade. `open`, `pay` and `resumeSettlement` call it before
   * their event.
   */
  protected select(lease: Account): void {
    this.facade.selectedLeaseAccount = lease;
  }

  protected open(lease: Account, flowName?: string): void {
    this.select(lease);
    this.activeFlow.sendEvent({ name: privateAutoLeaseManageAccount.flowName, data: { flowName } });
  }

  /**
   * Concerns no single lease, so it leaves the facade's selected lease as it was.
   */
  protected manage(): void {
    this.activeFlow.sendEvent({
      name: privateAutoLeaseManageAccount.flowName,
      data: { flowName: this.entryNames.management },
    });
  }

  protected pay(lease: Account): void {
    this.select(lease);
    this.activeFlow.sendEvent({ name: privateAutoLeasePay.flowName });
  }

  protected resumeSettlement(lease: Account): void {
    this.select(lease);
    // The settlement facade gets the lease before the event opens its flow.
    this.earlySettlement.resumeFromNotice(lease);
    this.activeFlow.sendEvent({ name: EARLY_SETTLEMENT_FLOWS.flowName });
  }

  protected startAutoLeaseFlow(): void {
    this.activeFlow.sendEvent({
      name: privateResidentialFinance.flowName,
      data: { step: privateResidentialFinance.steps.applyFinance },
    });
  }
}
