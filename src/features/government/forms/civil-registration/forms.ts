/*
 * Describes the civil registration forms as rows of data, with the national id holder as
 * beneficiary in each of them. The event forms differ by a single date field, and the id card form
 * asks for a reason and a version number instead. The bound form comes from GovernmentSubForm,
 * which works with the row declared in the subclass.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { birthDate, cardVersionNumber, deathDate, divorceDate, issuanceReason, marriageDate, national } from './fields';

@Component({
  selector: 'app-birth-registration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class BirthRegistrationComponent extends GovernmentSubForm {
  /**
   * Sends the date as EventDate, just as the death and marriage forms do. These three rows also
   * share the same refund mode.
   */
  protected readonly row: FormRow = {
    forms: ['birthInitialForm', 'birthRegistration'],
    beneficiary: national,
    fields: [birthDate],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-death-registration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class DeathRegistrationComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['deathInitialForm', 'deathRegistration'],
    beneficiary: national,
    fields: [deathDate],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-marriage-registration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class MarriageRegistrationComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['marriageInitialForm', 'marriageRegistration'],
    beneficiary: national,
    fields: [marriageDate],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-divorce-registration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class DivorceRegistrationComponent extends GovernmentSubForm {
  /**
   * Sets no refund mode, unlike the birth, death and marriage rows, so copying one of those over
   * this row would change more than the date.
   */
  protected readonly row: FormRow = {
    forms: ['divorceInitialForm', 'divorceRegistration'],
    beneficiary: national,
    fields: [divorceDate],
  };
}

@Component({
  selector: 'app-issue-id-card-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueIdCardComponent extends GovernmentSubForm {
  /**
   * Used for service keys 21 and 53. Both fields describe the card, not an event, so no EventDate
   * is involved.
   */
  protected readonly row: FormRow = {
    forms: ['issueCardInitialForm', 'issueIdCardForm'],
    beneficiary: national,
    fields: [issuanceReason, cardVersionNumber],
  };
}

@Component({
  selector: 'app-other-fees-and-fines-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class OtherFeesAndFinesComponent extends GovernmentSubForm {
  /**
   * Has neither a forms pair nor service fields; the beneficiary is all the row describes.
   */
  protected readonly row: FormRow = { beneficiary: national, fields: [] };
}
