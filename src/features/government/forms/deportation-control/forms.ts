/*
 * Describes the runaway cancellation form, which asks only for the beneficiary and borrows the
 * resident definition from the alien control sector, so a change made there to its names or
 * validators also changes this form.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { resident } from '../alien-control/fields';
import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';

@Component({
  selector: 'app-runaway-cancellation-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class RunawayCancellationComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}
