import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { citizen, passportType, validity } from './fields';

@Component({
  selector: 'app-issue-new-passport-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueNewPassportComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['saudiInitialForm', 'issueNewPassport'],
    beneficiary: citizen,
    fields: [passportType, validity],
  };
}

@Component({
  selector: 'app-re-issue-passport-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReIssuePassportComponent extends GovernmentSubForm {
  protected readonly row: FormRow = {
    forms: ['saudiInitialForm', 'reIssuePassport'],
    beneficiary: citizen,
    fields: [passportType],
  };
}
