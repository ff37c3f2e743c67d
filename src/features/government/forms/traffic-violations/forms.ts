import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { violationId, violator } from './fields';

@Component({
  selector: 'app-traffic-violations-by-violator-id-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TrafficViolationsByViolatorIdComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: violator, fields: [] };
}

@Component({
  selector: 'app-traffic-violations-by-violation-id-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TrafficViolationsByViolationIdComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: violator, fields: [violationId] };
}
