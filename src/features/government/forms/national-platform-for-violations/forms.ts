import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { category, finedCitizen, issuingEntity } from './fields';

@Component({
  selector: 'app-national-platform-pay-by-violator-id-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class NationalPlatformPayByViolatorIdComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['nationalPlatformInitialForm', 'payByViolatorIdForSpecificCategory'],
    beneficiary: finedCitizen,
    fields: [issuingEntity, category],
  };
}
