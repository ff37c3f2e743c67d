/*
 * Builds the menu of a lease and decides which of two shapes it has: the ordinary options, or the
 * single option to take over a paid-off car. The loaded lease decides whether the transfer is
 * offered. That in turn starts the request load, whose check and status feed the option's
 * description and the list of conditions. Choosing the transfer opens a hub, and applying from
 * there asks for a fresh check before the flow moves on.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, of, switchMap } from 'rxjs';

import { privateAutoLeaseOwnershipTransfer, privateCarRegistration } from '#features/vehicles/vehicles.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';

import { AutoLeaseFacade } from '../../leases.facade';
import { EARLY_SETTLEMENT_FLOWS, privateAutoLeaseManageAccount } from '../../leases.flow-names';
import { autoLeaseManagementMenuOptions, OWNERSHIP_TRANSFER } from '../../leases.options';
import { OwnershipTransferFacade } from '../../ownership-transfer.facade';
import { leaseName } from '../../parts/car-name';
import { ConsentBoxComponent } from '../../parts/consent-box.component';
import { repaymentOf } from '../lease-figures';
import { loadCurrentLease } from './current-lease';

const CONDITIONS = [
  'private.autoLeaseOwnershipTransfer.details.labels.apply_owner_ship_transfer.insurance',
  'private.autoLeaseOwnershipTransfer.details.labels.apply_owner_ship_transfer.periodo_check',
  'private.autoLeaseOwnershipTransfer.details.labels.apply_owner_ship_transfer.national_id',
];
const FINES =
  'private.autoLeaseOwnershipTransfer.details.labels.apply_owner_ship_transfer.outstanding_traffic_violations';

/**
 * Taken from the option list itself, so an option added there becomes a valid argument of choose
 * without a change here.
 */
type OptionId = (typeof autoLeaseManagementMenuOptions)[number]['id'];

/** What can be done with a lease. Once it is paid off, that is to apply for the car. */
@Component({
  selector: 'app-auto-lease-manage-account-management-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ConsentBoxComponent,
    GenericHubContainerComponent,
    MenuListComponent,
    PageComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './lease-menu.component.html',
})
export class AutoLeaseManageAccountManagementView {
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly transfer = inject(OwnershipTransferFacade);
  /**
   * A required view child throws when it is read before the view exists. It is therefore read only
   * inside apply and choose, which run after rendering, and not in a field initialiser or the
   * constructor.
   */
  private readonly application = viewChild.required<GenericHubContainerComponent>('application');

  protected readonly send = eventSender(privateAutoLeaseManageAccount, EARLY_SETTLEMENT_FLOWS, privateCarRegistration);
  protected readonly car = leaseName(inject(AutoLeaseFacade).selectedLeaseAccount);
  protected readonly consent = new QuiCheckboxFieldModel();
  protected readonly lease = loadCurrentLease();

  /**
   * False while the lease is still loading, because there is no repayment to read yet. Both parts
   * must hold: the lease is fully paid and the transfer option is enabled.
   */
  private readonly offersTransfer = computed(
    () =>
      !!repaymentOf(this.lease.value())?.isFullyPaid &&
      this.menuOptions.getEnabledFeatures(autoLeaseManagementMenuOptions, OWNERSHIP_TRANSFER),
  );
  /** The bank's check of the car, and the status of a request that exists. */
  protected readonly request = pageLoad(
    () =>
      this.transfer.getCheckResponse().pipe(
        switchMap((check) => {
          // The status is asked for only if the check reports a request. Otherwise of(undefined)
          // answers at once, so the check still comes through; an empty stream here would swallow
          // it.
          const status$ = check.ownAlreadyExists ? this.transfer.getStatusResponse() : of(undefined);
          return status$.pipe(map((status) => ({ check, status })));
        }),
      ),
    { isLazy: true },
  );

  /** There is a request already, and nothing to tell about it. */
  protected readonly hasUnknownStatus = computed(() => {
    // With no answer yet, both parts are undefined and the result is false, so a pending load does
    // not hide the menu.
    const { check, status } = this.request.value() ?? {};
    return !!check?.ownAlreadyExists && !status;
  });
  /**
   * The comparison keeps one side of the list. With the transfer offered, only the row whose id is
   * OWNERSHIP_TRANSFER passes; without it, the rows with other ids pass. An unknown status empties
   * the list in both cases.
   */
  protected readonly options = computed((): MenuRow<OptionId>[] =>
    this.menuOptions
      .getAvailableFeatures(autoLeaseManagementMenuOptions)
      .filter(({ id }) => (id === OWNERSHIP_TRANSFER) === this.offersTransfer() && !this.hasUnknownStatus())
      .map((option) => ({ ...option, description: this.request.value()?.status })),
  );
  /**
   * Three fixed conditions, and the fines as a fourth when the check found traffic violations. The
   * ids come from the position, so they run from condition-0 to condition-2 or condition-3.
   */
  protected readonly conditions = computed((): MenuRow[] =>
    [...CONDITIONS, ...(this.request.value()?.check.hasTrafficViolations ? [FINES] : [])].map((text, index) => ({
      id: `condition-${index}`,
      text,
      value: 'common.links.learnMore',
    })),
  );

  protected readonly apply = pageAction(() => this.transfer.getCheckResponse(), {
    flow: [privateAutoLeaseManageAccount, privateAutoLeaseOwnershipTransfer],
    // The decision rests on the check just made, not on the older one in request. A request that
    // exists by now reloads the menu's data instead of naming a page. Otherwise a needed renewal
    // without violations still gives 'information'; only when both are false does it give
    // 'review'.
    next: ({ hasTrafficViolations, needsRenewIstemara, ownAlreadyExists }) => {
      this.application().closeHub();
      if (ownAlreadyExists) return this.request.retry();
      const isBlocked = hasTrafficViolations || needsRenewIstemara;
      return { name: isBlocked ? 'information' : 'review' };
    },
  });

  constructor() {
    // The lazy request is started from here, so the car is not checked for a lease that is still
    // being paid. The effect runs again when offersTransfer changes, and false does nothing.
    effect(() => this.offersTransfer() && this.request.retry());
  }

  /**
   * Other options go out as events under their own id. For the transfer, an existing request is
   * loaded again, which renews its status, and the hub opens only when no request is known.
   */
  protected choose(id: OptionId): void {
    if (id !== OWNERSHIP_TRANSFER) this.send(id);
    else if (this.request.value()?.check.ownAlreadyExists) this.request.retry();
    else this.application().openHub();
  }
}
