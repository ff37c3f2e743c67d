/*
 * Loads the lease's details, shows the car and its registration, and lets the customer choose
 * between renewal and replacement. The days to the lease's maturity decide which choices exist,
 * and the chosen type in the shared draft decides the step that goOn asks the flow for. Until the
 * details arrive, the rows have no vehicle values and replacement is the one choice.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { AutoLeaseManagementFacade } from '#features/leases/lease-management.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { DriverWording } from '../../parts/driver-wording';
import { privateCarRegistration } from '../../vehicles.flow-names';
import { CarRegistrationFacade } from '../car-registration.facade';
import { CarRegistrationType } from '../registration-draft';

const { steps } = privateCarRegistration;

/** The bank renews a registration until so many days after the lease has ended. */
const LAST_MATURITY_DAY = -180;
/**
 * Kept outside the class, like REPLACEMENT, so that the list of choices holds the same objects
 * each time it is worked out.
 */
const RENEWAL = {
  type: CarRegistrationType.RENEW,
  title: 'private.carRegistration.main.new_lost.select_type.renew.title',
  text: 'private.carRegistration.main.new_lost.select_type.renew.label',
};
const REPLACEMENT = {
  type: CarRegistrationType.LOST,
  title: 'private.carRegistration.main.new_lost.select_type.lost.title',
  text: 'private.carRegistration.main.new_lost.select_type.lost.label',
};

/** The car's registration, and the choice between renewing and replacing it. */
@Component({
  selector: 'app-car-registration-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChoicePanelComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './main.component.html',
  styleUrl: '../../../../shared/payments/sheet-content.scss',
})
export class CarRegistrationMainViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly wording = inject(DriverWording);

  /**
   * The flow has reset the facade at its start, so this is the new draft, and the same one that
   * the later pages read.
   */
  protected readonly draft = inject(CarRegistrationFacade).draft;
  /** Asked for anew: a renewal a moment ago has changed them. */
  protected readonly details = pageLoad(() => this.management.loadLeaseAccountDetails());

  /**
   * A lease may list several vehicles; the first one counts, just as in the facade's prepareOrder.
   */
  private readonly vehicle = computed(() => this.details.value()?.vehicles?.[0]);
  /**
   * Days are negative once the lease has ended. At -180 a renewal is still offered, at -181 it is
   * not. Missing details count as -Infinity, which rules a renewal out rather than offering it by
   * mistake.
   */
  private readonly offersRenewal = computed(
    () => (this.details.value()?.maturityDateDays ?? -Infinity) >= LAST_MATURITY_DAY,
  );

  /**
   * Replacement is there in both cases, so the list is never empty.
   */
  protected readonly kinds = computed(() => (this.offersRenewal() ? [RENEWAL, REPLACEMENT] : [REPLACEMENT]));
  protected readonly registration = computed((): DetailRow[] => [
    {
      id: 'registration',
      label: 'private.carRegistration.main.car_registration_no.label',
      value: this.vehicle()?.istemaraNumber,
    },
    {
      id: 'expiry',
      label: 'private.carRegistration.main.expires_on.label',
      value: this.wording.day(this.vehicle()?.istemaraExpiryDate),
    },
  ]);
  protected readonly car = computed((): DetailRow[] => [
    { label: 'private.carRegistration.main.chassis_no.label', value: this.vehicle()?.carChassisNumber },
    { label: 'private.carRegistration.main.brand.label', value: this.vehicle()?.carBrand },
    { label: 'private.carRegistration.main.model.label', value: this.vehicle()?.carModel },
    { label: 'private.carRegistration.main.year.label', value: this.vehicle()?.carYear },
    { label: 'private.carRegistration.main.plate.label', value: this.vehicle()?.plateNumber },
  ]);

  protected goOn(): void {
    // Where a lost card leads: to the expiration page while a renewal is possible, otherwise
    // straight to the way of delivery. With 30 days left that is expiration, with -200 it is
    // selectIssue.
    const afterLoss = this.offersRenewal() ? steps.expiration : steps.selectIssue;
    // A chosen renewal goes to its fee page and ignores afterLoss.
    this.activeFlow.sendEvent({ name: this.draft.isRenewal ? steps.mainCarRegistration : afterLoss });
  }
}
