/*
 * Shows the driver from the drive-abroad draft as a card, reading the draft once, when the
 * component is created. The translated label is put before the date of birth only when there is a
 * date, so that no label stands alone.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { DriverCardComponent } from '../../parts/driver-card.component';
import { DriverWording } from '../../parts/driver-wording';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';

/** The driver who is to go abroad. */
@Component({
  selector: 'app-abroad-driver',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DriverCardComponent, TranslatePipe],
  template: `
    <app-driver-card
      [driver]="driver"
      [order]="order"
      [birth]="birth && ('private.autoLeaseDriveAbroad.common.inputs.DOB' | translate) + ' ' + birth"
    />
  `,
})
export class AbroadDriverComponent {
  protected readonly driver = inject(AutoLeaseDriveAbroadFacade).draft.driver;
  protected readonly birth = inject(DriverWording).day(this.driver.driverDateOfBirth);
  /**
   * The serial number is compared as text: '1' gets the label of the primary driver, while '2' or
   * a missing number gets that of the secondary drivers.
   */
  protected readonly order =
    this.driver.serialNumber === '1'
      ? 'private.autoLeaseDriveAbroad.common.inputs.primary_driver'
      : 'private.autoLeaseDriveAbroad.common.inputs.secundary_drivers';
}
