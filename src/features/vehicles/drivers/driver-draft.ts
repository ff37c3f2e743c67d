import { DriverDetail } from '#api/records/leases/auto-leases';
import { AddRemoveDriverRest, ManageDriverRest } from '#api/records/vehicles/driving-authorisations';
import { IstemaraRest } from '#api/records/vehicles/registration';
import { QuiDate, QuiDateRange } from '#kit/dates/values/date';
import { PayingAccount } from '#shared/accounts/paying-account';

export enum DriverGender {
  FEMALE = 'F',
  MALE = 'M',
}

export enum DriverRelationship {
  FIRST_CLASS_RELATIVE = 'FIRST_CLASS_RELATIVE',
  NOT_FROM_FIRST_CLASS_RELATIVE = 'NOT_FROM_FIRST_CLASS_RELATIVE',
  DRIVER_UNDER_SPONSORSHIP = 'DRIVER_UNDER_SPONSORSHIP',
  DRIVER_NOT_UNDER_SPONSORSHIP = 'DRIVER_NOT_UNDER_SPONSORSHIP',
}

/** The entries of the driver form. */
export interface AutoLeaseDriverInfo {
  driverId?: string;
  idIssuePlace?: string;
  idExpiryDate?: QuiDate;
  driverName?: string;
  driverMobileNumber?: string;
  driverNationality?: string;
  licenseExpiryDate?: QuiDate;
  driverDateOfBirth?: QuiDate;
  addDriverDates?: QuiDateRange;
  driveLocallyDates?: QuiDateRange;
  gender?: string;
  relationshipApplicant?: string;
}

/** All that one visit of the driver flow collects. */
export class DriverDraft {
  readonly autoLeaseDriverInfo: AutoLeaseDriverInfo = {};
  readonly payer = new PayingAccount();
  /** The driver whose local authorisation is shown or renewed; absent for a new driver. */
  localAuthRenewalInfo?: DriverDetail;
  /** The customer's own name is offered once. */
  isNameOffered = false;
  preload?: AddRemoveDriverRest | IstemaraRest;
  /** The record that the bank has carried out. */
  confirmed?: ManageDriverRest | IstemaraRest;

  get isAddDriver(): boolean {
    return !this.localAuthRenewalInfo;
  }

  get period(): QuiDateRange | undefined {
    return this.autoLeaseDriverInfo[this.isAddDriver ? 'addDriverDates' : 'driveLocallyDates'];
  }

  get addedDriver(): ManageDriverRest | undefined {
    return this.confirmed instanceof ManageDriverRest ? this.confirmed : undefined;
  }
}
