/*
 * Declares two visa services as rows that the base class and the shared fields component turn into
 * forms. Both leave refund unset, so a refund names the beneficiary and its params are null.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { employer, numberOfVisas, visaType } from './fields';

@Component({
  selector: 'app-family-visa-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class FamilyVisaComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: employer, fields: [numberOfVisas] };
}

@Component({
  selector: 'app-labor-visa-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class LaborVisaComponent extends GovernmentSubForm {
  /**
   * Shares the first field with the family visa and adds a code list, so a payment sends
   * VisaCount, then VisaType.
   */
  protected readonly row: FormRow = { beneficiary: employer, fields: [numberOfVisas, visaType] };
}
