/*
 * Shows one driver: the place on the lease, the name, the birth line and the day the licence
 * expires. `order` is translated here, while `birth` is shown as it comes, so the parent must pass
 * finished text.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { DriverDetail } from '#api/records/leases/auto-leases';

import { DriverWording } from './driver-wording';

/** Who a service is for. */
@Component({
  selector: 'app-driver-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  host: { 'data-test': 'driver' },
  template: `
    @let person = driver();
    <small>{{ order() | translate }}</small>
    <strong
      ><bdi>{{ person.driverName || person.driverId }}</bdi></strong
    >
    <p>{{ birth() }}</p>
    <p>
      {{
        wording.withDay('private.autoLeaseDriver.driveLocally.expiry', person.licenseExpiryDate, {
          driverId: person.driverId,
        })
      }}
    </p>
  `,
  styleUrl: './card.scss',
})
export class DriverCardComponent {
  protected readonly wording = inject(DriverWording);

  /**
   * A missing or empty `driverName` falls back to `driverId`, which is also a parameter of the
   * expiry sentence.
   */
  readonly driver = input.required<DriverDetail>();
  /** The key of the driver's place on the lease. */
  readonly order = input.required<string>();
  /** The line with the date of birth. */
  readonly birth = input.required<string>();
}
