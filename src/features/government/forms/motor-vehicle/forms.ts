/*
 * Sets out twelve vehicle services as rows, one component to a service, with no logic of their
 * own. A payment asks for the owner and for all fields of the row, in the order listed. Every row
 * refunds by its first field, so a refund drops the owner, shows that one field and sends it as
 * the sole parameter with an empty id. Which field stands first therefore matters: moving it
 * changes how fees are claimed back.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import {
  newOwnerId,
  newVehicleRegistrationType,
  owner,
  renewingOwner,
  vehicleBodyType,
  vehicleCustomCardNumber,
  vehicleSequenceNumber,
} from './fields';

@Component({
  selector: 'app-renew-vehicle-registration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class RenewVehicleRegistrationComponent extends GovernmentSubForm {
  /**
   * The one row here with renewingOwner, whose typed id has its own validators and whose
   * registered list has another label.
   */
  protected readonly row: FormRow = {
    forms: ['renewVehicleInitialForm', 'renewVRForm'],
    beneficiary: renewingOwner,
    fields: [vehicleSequenceNumber],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-transfer-owner-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferOwnerComponent extends GovernmentSubForm {
  /**
   * Two owners are in play: the current one is the beneficiary and travels as the id, while the
   * new one is a parameter. A refund leaves both out.
   */
  protected readonly row: FormRow = {
    forms: ['transferOwnerInitialForm', 'transferOwner'],
    beneficiary: owner,
    fields: [vehicleSequenceNumber, newOwnerId],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-re-issue-registration-card-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReIssueRegistrationCardComponent extends GovernmentSubForm {
  /**
   * The vehicle number is the whole service part, so a payment and a refund send the same single
   * parameter; the payment adds the owner's id.
   */
  protected readonly row: FormRow = {
    forms: ['reIssueRegistrationInitialForm', 'reIssueRegistrationCard'],
    beneficiary: owner,
    fields: [vehicleSequenceNumber],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-re-issue-license-plate-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReIssueLicensePlateComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['reIssueLicensePlateInitialForm', 'reIssueLicensePlate'],
    beneficiary: owner,
    fields: [vehicleSequenceNumber],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-export-vehicle-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ExportVehicleComponent extends GovernmentSubForm {
  /**
   * Gives no names for the two groups on screen, as they are optional in a row.
   */
  protected readonly row: FormRow = { beneficiary: owner, fields: [vehicleSequenceNumber], refund: 'byFirstField' };
}

@Component({
  selector: 'app-exchange-plates-by-owner-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ExchangePlatesByOwnerComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['exchangePlatesByOwnerInitialForm', 'exchangePlatesByOwner'],
    beneficiary: owner,
    fields: [vehicleSequenceNumber],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-exchange-plates-not-by-owner-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ExchangePlatesNotByOwnerComponent extends GovernmentSubForm {
  /**
   * newOwnerId comes second, so a payment asks for it but a refund never shows it.
   */
  protected readonly row: FormRow = {
    forms: ['exchangePlatesNotByOwnerInitialForm', 'exchangePlatesNotByOwner'],
    beneficiary: owner,
    fields: [vehicleSequenceNumber, newOwnerId],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-register-vehicle-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class RegisterVehicleComponent extends GovernmentSubForm {
  /**
   * Starts with the custom card number, so refunds are claimed by VehicleCustomCardNumber and not
   * by the sequence number. vehicleBodyType needs newVehicleRegistrationType in the same row:
   * without it, isShown would stay false for the body type.
   */
  protected readonly row: FormRow = {
    beneficiary: owner,
    fields: [vehicleCustomCardNumber, newVehicleRegistrationType, vehicleBodyType],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-re-import-vehicle-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReImportVehicleComponent extends GovernmentSubForm {
  /**
   * Has the same fields as registering a vehicle, so a refund goes by the custom card number as
   * well.
   */
  protected readonly row: FormRow = {
    beneficiary: owner,
    fields: [vehicleCustomCardNumber, newVehicleRegistrationType, vehicleBodyType],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-transfer-plates-without-plates-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferPlatesWithoutPlatesComponent extends GovernmentSubForm {
  /**
   * The sequence number takes the first place, so refunds go by it. In a payment, a new
   * registration type clears the chosen body type, and the form is invalid until another is
   * picked.
   */
  protected readonly row: FormRow = {
    beneficiary: owner,
    fields: [vehicleSequenceNumber, newVehicleRegistrationType, vehicleBodyType],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-transfer-plates-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferPlatesComponent extends GovernmentSubForm {
  /**
   * Matches the row for transfers without plates; the two are separate objects, so a change to one
   * leaves the other as it was.
   */
  protected readonly row: FormRow = {
    beneficiary: owner,
    fields: [vehicleSequenceNumber, newVehicleRegistrationType, vehicleBodyType],
    refund: 'byFirstField',
  };
}

@Component({
  selector: 'app-transform-vehicle-into-junk-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransformVehicleIntoJunkComponent extends GovernmentSubForm {
  /**
   * Repeats the fields of an ownership transfer: the vehicle first, for the refund, then the new
   * owner for payments alone.
   */
  protected readonly row: FormRow = {
    beneficiary: owner,
    fields: [vehicleSequenceNumber, newOwnerId],
    refund: 'byFirstField',
  };
}
