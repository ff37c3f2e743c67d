/*
 * Brings two loads together into the main page of a lease: the current lease, which gives the
 * repayment and the number, and the account details, which give the due days, the plate and the
 * terms. They arrive independently, so the computed values have to cope with either one missing.
 * Whether money is still owed is worked out once from the repayment and then decides both the
 * overdue mark and the way to pay. The longer list of details starts folded and opens through a
 * signal.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { RepaymentComponent } from '#shared/money/repayment.component';
import { eventSender } from '#shared/page/event-sender';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { DayWording } from '#shared/wording/day-wording';

import { AutoLeaseManagementFacade } from '../../lease-management.facade';
import { AutoLeaseFacade } from '../../leases.facade';
import { privateAutoLeaseManageAccount, privateAutoLeasePay } from '../../leases.flow-names';
import { autoLeaseDashboardMenuOptions } from '../../leases.options';
import { repaymentOf } from '../lease-figures';
import { loadCurrentLease } from './current-lease';
import { LeaseDatesComponent } from './lease-dates.component';

/**
 * Applies to detailRows only. The first three there are the start date, the balloon payment and
 * the maturity, so the order of that list decides what a folded page shows.
 */
const ROWS_AT_FIRST = 3;

/** How much of the car is paid, what is due when, and the way to pay it. */
@Component({
  selector: 'app-auto-lease-manage-account-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    LeaseDatesComponent,
    LoadingComponent,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiTextModule,
    RepaymentComponent,
    TranslatePipe,
  ],
  templateUrl: './lease-summary.component.html',
  styles: '.qui-icon[headerAction] { margin-inline-end: var(--space-3); }',
})
export class AutoLeaseManageAccountMainView {
  private readonly leases = inject(AutoLeaseFacade);
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly wording = inject(DayWording);
  /**
   * Given both flows, since the events below name a step of the one and the start of the other.
   */
  protected readonly send = eventSender(privateAutoLeaseManageAccount, privateAutoLeasePay);

  /**
   * The names the page can send: a step of this flow, the general Next for the menu, and the name
   * of the payment flow.
   */
  protected readonly events = {
    drivers: privateAutoLeaseManageAccount.steps.drivers,
    menu: FlowEvents.Next,
    pay: privateAutoLeasePay.flowName,
  };
  protected readonly lease = loadCurrentLease();
  protected readonly details = pageLoad(() => this.management.loadLeaseAccountDetails());
  protected readonly showsAll = signal(false);

  /**
   * Without a brand the lease's number takes its place, so the brand is not left blank just
   * because the car is unknown. The model leaves out missing parts: "Camry" and 2024 give "Camry
   * 2024", and "Camry" alone gives no trailing space.
   */
  protected readonly car = computed(() => {
    const { carBrand, carModel, carModelYear, number } = this.leases.selectedLeaseAccount ?? {};
    return { brand: carBrand || accountNumber(number), model: [carModel, carModelYear].filter(Boolean).join(' ') };
  });
  /**
   * Undefined as long as the lease has no value that repaymentOf can work with; the readers below
   * must allow for that.
   */
  protected readonly repayment = computed(() => repaymentOf(this.lease.value()));
  /**
   * Compared with false on purpose: an unknown repayment is undefined and must not count as owed,
   * which a plain negation would do. In isOverdue, missing days are taken as 1 and so not overdue,
   * while 0 and -3 both are.
   */
  private readonly isOwed = computed(() => this.repayment()?.isFullyPaid === false);
  /** Only once the bank has named the days. */
  protected readonly isOverdue = computed(
    () => this.isOwed() && (this.details.value()?.installmentDueDateDays ?? 1) <= 0,
  );
  protected readonly canPay = computed(() => {
    const { Drivers } = MenuOptionIds.Finance.Dashboard.Autolease.Buttons;
    return this.isOwed() && this.menuOptions.getEnabledFeatures(autoLeaseDashboardMenuOptions, Drivers);
  });

  /**
   * The plate is that of the first vehicle, and no vehicles leave the row without a value. Number
   * and plate also carry a text to copy; for the lease that is the number as loaded, not the
   * worded form. The tenure has a text key only when remRepay is set, because its sentence needs
   * that figure as a parameter.
   */
  protected readonly numberRows = computed((): DetailRow[] => {
    const number = this.lease.value()?.number;
    const { vehicles, remRepay, orgLoanTerm } = this.details.value() ?? {};
    const plate = vehicles?.[0]?.plateNumber;
    return [
      { label: 'private.autoLeaseManageAccount.leaseDetails.number', value: accountNumber(number), copy: number },
      { label: 'private.autoLeaseManageAccount.insurance.plateNumber', value: plate, copy: plate },
      {
        label: 'private.autoLeaseManageAccount.leaseDetails.tenure',
        valueKey: remRepay && 'private.autoLeaseManageAccount.leaseDetails.tenureOf',
        params: { left: remRepay, term: orgLoanTerm },
      },
    ];
  });
  /**
   * An end of undefined makes slice return all six rows, and an end of 3 returns the first three.
   * The rows are cut after being built, so opening the list needs no new load.
   */
  protected readonly detailRows = computed((): DetailRow[] => {
    const details = this.details.value();
    return [
      {
        label: 'private.autoLeaseManageAccount.leaseDetails.loanStartDate',
        value: this.wording.day(details?.loanStartDate),
      },
      { label: 'private.autoLeaseManageAccount.leaseDetails.balloonPayment', value: details?.balloonPayment },
      {
        label: 'private.autoLeaseManageAccount.leaseDetails.maturity',
        value: this.wording.day(details?.maturityDate),
      },
      { label: 'private.autoLeaseManageAccount.leaseDetails.insurance', value: details?.insurance?.insuranceAmount },
      { label: 'private.autoLeaseManageAccount.leaseDetails.registration', value: details?.istemaraNumber },
      { label: 'private.autoLeaseManageAccount.leaseDetails.totalAmount', value: details?.totalAmount },
    ].slice(0, this.showsAll() ? undefined : ROWS_AT_FIRST);
  });
}
