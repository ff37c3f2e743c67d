import { Directive, input, computed } from '@angular/core';
import type { GovernmentFormType, CustomTypes } from './government-form-data';
import { BillDetail } from '#api/records/sadad/bills';

/** What the step hands to a sector, and the sector to the form of the service. */
@Directive()
export abstract class FormInputs {
  readonly type = input.required<GovernmentFormType>();
  readonly beneficiaries = input<readonly BillDetail[]>([]);
  readonly customTypes = input<CustomTypes>([]);

  protected readonly inputs = computed(() => ({
    type: this.type(),
    beneficiaries: this.beneficiaries(),
    customTypes: this.customTypes(),
  }));
}
