/*
 * Describes four driving licence services as rows of data, one component to a service. The
 * components hold no logic: the base class and GovernmentFieldsComponent turn a row into the form
 * on screen, and the row settles what a payment asks for and what a refund sends. All four ask for
 * the same beneficiary and claim refunds with the fields' parameters named but empty.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { driver, licenseDuration, licenseType } from './fields';

@Component({
  selector: 'app-issue-license-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueLicenseComponent extends GovernmentSubForm {
  /**
   * A subclass field is set after the base constructor has finished, so the base class can read
   * the row only later. The order of fields is the order of the parameters sent.
   */
  protected readonly row: FormRow = {
    forms: ['drivingLicenseInitialForm', 'issueLicenseForm'],
    beneficiary: driver,
    fields: [licenseType, licenseDuration],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-issue-license-from-old-license-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueLicenseFromOldLicenseComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['drivingLicenseInitialForm', 'issueLicenseFromOldForm'],
    beneficiary: driver,
    fields: [licenseType, licenseDuration],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-replace-license-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReplaceLicenseComponent extends GovernmentSubForm {
  /**
   * No duration here, so a payment sends one parameter and a refund names that same one with null.
   */
  protected readonly row: FormRow = {
    forms: ['drivingLicenseInitialForm', 'replaceLicenseForm'],
    beneficiary: driver,
    fields: [licenseType],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-renew-license-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class RenewLicenseComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['drivingLicenseInitialForm', 'renewLicenseForm'],
    beneficiary: driver,
    fields: [licenseType, licenseDuration],
    refund: 'withEmptyParams',
  };
}
