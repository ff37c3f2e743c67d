import { Component, ChangeDetectionStrategy } from '@angular/core';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import type { FormRow } from '../form-row';
import { resident } from '../alien-control/fields';

@Component({
  selector: 'app-runaway-cancellation-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class RunawayCancellationComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}
