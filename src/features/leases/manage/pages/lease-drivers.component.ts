/*
 * Lists the drivers of the selected lease and starts the services for them. The details are loaded
 * for the page, and the rows, the removal option and the button for a new driver are computed from
 * them and from the available menu options. A chosen service is sent as an event to the active
 * flow, which opens the matching driver flow. A removal runs through the management facade and
 * then moves on to the confirmation step.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map } from 'rxjs';

import type { DriverDetail } from '#api/records/leases/auto-leases';
import { ActiveFlow } from '#core/flows/active-flow';
import { IncompleteAnswer } from '#core/http/response';
import { privateAutoLeaseDriveAbroad, privateAutoLeaseDriver } from '#features/vehicles/vehicles.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import type { MenuOption } from '#shared/menu/menu-option';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { QuestionComponent } from '#shared/results/question.component';
import { daysFromToday, readBankDay } from '#shared/wording/bank-day';
import { DayWording } from '#shared/wording/day-wording';

import { AutoLeaseManagementFacade } from '../../lease-management.facade';
import { privateAutoLeaseManageAccount } from '../../leases.flow-names';
import { addDriverMenuOptions, driveAbroadMenuOptions, removeDriverMenuOptions } from '../../leases.options';
import { driverName, hasAskedToDriveAbroad, isAuthorisedLocally } from '../driver-authorisations';

/**
 * From this number of drivers on, no further one can be added.
 */
const MOST_DRIVERS = 3;
const PRIMARY_DRIVER = '1';
/**
 * Keyed by serial number. Any other number, or none, gets the tertiary label.
 */
const ORDERS: Record<string, string> = {
  '1': 'private.autoLeaseManageAccount.drivers.primary',
  '2': 'private.autoLeaseManageAccount.drivers.secondary',
};

/** Who may drive the car. The driver services start here, and get the `driver` with their start data. */
@Component({
  selector: 'app-auto-lease-manage-account-drivers-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    MenuListComponent,
    MissingContentComponent,
    OptionsSheetComponent,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './lease-drivers.component.html',
  styleUrl: './lease-drivers.component.scss',
})
export class AutoLeaseManageAccountDriversView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(DayWording);

  /**
   * Always requests the details instead of reusing stored ones, so that the list also reflects a
   * driver who was just added or removed.
   */
  protected readonly details = pageLoad(() =>
    this.management.loadLeaseAccountDetails().pipe(
      map((details) => {
        // The facade gives undefined when the answer belongs to another lease. Throwing turns that
        // into a failed load, which would otherwise look like a lease without drivers.
        if (details) return details;
        throw new IncompleteAnswer('The bank has not sent the details of this lease.');
      }),
    ),
  );
  protected readonly selected = signal<DriverDetail | undefined>(undefined);
  protected readonly nameOf = driverName;
  /**
   * The next step is the name of a step in the flow, and its drivers process handles the event of
   * that name.
   */
  protected readonly remove = pageAction((driver: DriverDetail) => this.management.removeDriver(driver), {
    flow: privateAutoLeaseManageAccount,
    next: 'removedDriver',
  });

  protected readonly removeOptions = computed(() =>
    this.menuOptions
      .getAvailableFeatures(removeDriverMenuOptions)
      .map((option) => ({ ...option, isDestructive: true })),
  );
  /**
   * Until the details are there the list is empty. A driver with serial number 2 is labelled
   * secondary and can be removed if the option is available; number 1 never can.
   */
  protected readonly entries = computed(() =>
    (this.details.value()?.drivers ?? []).map((driver) => ({
      driver,
      order: ORDERS[driver.serialNumber ?? ''] ?? 'private.autoLeaseManageAccount.drivers.tertiary',
      canRemove: driver.serialNumber !== PRIMARY_DRIVER && this.removeOptions().length > 0,
      services: this.servicesOf(driver),
    })),
  );
  /**
   * The details must be loaded first, because the empty list before that would also count as fewer
   * than three drivers.
   */
  protected readonly canAdd = computed(
    () => !!this.details.value() && this.entries().length < MOST_DRIVERS && this.offers(addDriverMenuOptions),
  );

  /**
   * Sent without a driver, unlike the event for a service of an existing one.
   */
  protected addDriver(): void {
    this.activeFlow.sendEvent({ name: privateAutoLeaseDriver.flowName });
  }

  /**
   * Only the start of the id matters: abroad-2 leads to managing or requesting a permit abroad,
   * depending on whether one was already asked for, and local-2 leads to the local authorisation.
   */
  protected open(service: string, driver: DriverDetail): void {
    if (service.startsWith('abroad')) {
      const { manage, request } = privateAutoLeaseDriveAbroad.steps;
      return this.activeFlow.sendEvent({ name: hasAskedToDriveAbroad(driver) ? manage : request, data: { driver } });
    }
    // With a valid local authorisation the driver flow is told to open at that step; otherwise the
    // step stays undefined and the flow chooses its own start.
    const step = isAuthorisedLocally(driver) ? privateAutoLeaseDriver.steps.driveLocally : undefined;
    this.activeFlow.sendEvent({ name: privateAutoLeaseDriver.flowName, data: { driver, step } });
  }

  /**
   * The serial number in the ids keeps the rows of different drivers apart. The prefixes must stay
   * as they are, since open reads them.
   */
  private servicesOf({ serialNumber, authExpiryDate }: DriverDetail): MenuRow[] {
    // An authorisation that ends today gives 0 days and is still worded as expiring, not as
    // expired.
    const hasExpired = daysFromToday(readBankDay(authExpiryDate)) < 0;
    const expires: string = this.translate.instant(
      hasExpired ? 'private.autoLeaseManageAccount.drivers.expired' : 'private.autoLeaseManageAccount.drivers.expires',
    );
    const locally = {
      id: `local-${serialNumber}`,
      icon: 'steering-wheel',
      text: 'private.autoLeaseManageAccount.drivers.locally',
      description: authExpiryDate ? `${expires} ${this.wording.day(authExpiryDate)}` : undefined,
    };
    const abroad = {
      id: `abroad-${serialNumber}`,
      icon: 'globe',
      text: 'private.autoLeaseManageAccount.drivers.abroad',
      description: 'private.autoLeaseManageAccount.drivers.abroad_not_set',
    };
    // The local service is always listed, the one abroad only while its menu option is available.
    return this.offers(driveAbroadMenuOptions) ? [locally, abroad] : [locally];
  }

  private offers(options: MenuOption[]): boolean {
    return this.menuOptions.getAvailableFeatures(options).length > 0;
  }
}
