/*
 * Shows a driver with the period of the latest local authorisation, and opens the letter sheet
 * from the page's main button. Everything is read once from the driver facade's draft when the
 * page is created, so the field initialisers depend on their order: driver first, then what is
 * derived from it. The letter component does its own work once its open() is called.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { DriverDetail } from '#api/records/leases/auto-leases';
import { PageComponent } from '#shared/page/page.component';

import { AuthorisationCardComponent } from '../../parts/authorisation-card.component';
import { DoneLinkComponent } from '../../parts/done-link.component';
import { DriverCardComponent } from '../../parts/driver-card.component';
import { DriverWording } from '../../parts/driver-wording';
import { AutoLeaseDriverFacade } from '../driver.facade';
import { AuthLetterComponent } from './auth-letter.component';

/**
 * Keys are serial numbers as text. Whatever is not listed gets the tertiary label where the order
 * is looked up.
 */
const ORDERS: Record<string, string> = {
  '1': 'private.autoLeaseDriver.driveLocally.primary',
  '2': 'private.autoLeaseDriver.driveLocally.secondary',
};

/** A driver's valid authorisation for the Kingdom, and the way to its letter. */
@Component({
  selector: 'app-auto-lease-driver-drive-locally-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AuthLetterComponent,
    AuthorisationCardComponent,
    DoneLinkComponent,
    DriverCardComponent,
    PageComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      heading="private.autoLeaseDriver.driveLocally.title"
      nextText="private.autoLeaseDriver.driveLocally.authorizationLetter"
      nextId="letter"
      (next)="letter.open()"
    >
      <app-done-link headerAction />
      <app-driver-card [driver]="driver" [order]="order" [birth]="birth" />
      <app-authorisation-card
        data-test="authorisation"
        [heading]="'private.autoLeaseDriver.driveLocally.authorizedLocally' | translate"
      >
        {{ 'private.autoLeaseDriver.driveLocally.from_to' | translate: period }}
      </app-authorisation-card>
    </app-page>
    <app-auth-letter #letter />
  `,
})
export class AutoLeaseDriverDriveLocallyViewComponent {
  private readonly wording = inject(DriverWording);

  /**
   * An empty record stands in when the draft holds no driver, so the fields below can read its
   * properties without checking for one.
   */
  protected readonly driver = inject(AutoLeaseDriverFacade).draft.localAuthRenewalInfo ?? new DriverDetail();
  /**
   * Serial number '2' gives the secondary label; '3' is not in the table and gives the tertiary
   * one, as does a missing number.
   */
  protected readonly order = ORDERS[this.driver.serialNumber ?? ''] ?? 'private.autoLeaseDriver.driveLocally.tertiary';
  protected readonly birth = this.wording.withDay(
    'private.autoLeaseDriver.driveLocally.DOB',
    this.driver.driverDateOfBirth,
  );
  /** The last one: the first may have expired years ago. */
  private readonly authorisation = this.driver.authorizationDetails?.at(-1);
  /**
   * With no authorisation in the list, at(-1) yields undefined and the optional chaining carries
   * that through to both dates. The || also turns an empty text into undefined, which ?? would let
   * through.
   */
  protected readonly period = {
    from: this.wording.day(this.authorisation?.localAuthorizationStartDate) || undefined,
    to: this.wording.day(this.authorisation?.localAuthorizationExpiryDate) || undefined,
  };
}
