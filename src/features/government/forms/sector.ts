import { Directive, input, type Type } from '@angular/core';

import { FormInputs } from './form-inputs';
import { GovernmentSubForm } from './sub-form';

/** The forms of a sector by the keys of their services. */
export type SectorForms = Readonly<Record<number, Type<GovernmentSubForm>>>;

/** Shows the form of the chosen service; a key of another sector shows nothing. */
@Directive()
export abstract class GovernmentSector extends FormInputs {
  readonly billerServiceKey = input.required<number>();

  protected abstract readonly forms: SectorForms;
}
