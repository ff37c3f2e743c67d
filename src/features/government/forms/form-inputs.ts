import { computed, Directive, input } from '@angular/core';

import { BillDetail } from '#api/records/sadad/bills';

import type { CustomTypes, GovernmentFormType } from './government-form-data';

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
