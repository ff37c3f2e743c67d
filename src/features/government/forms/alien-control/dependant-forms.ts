/*
 * Describes the alien control forms about dependants, heads of household and associate fees as
 * data rather than markup. Each class supplies a row naming the beneficiary fields and the service
 * fields, while the form that the template binds is inherited from GovernmentSubForm. The row is a
 * subclass field, so it is not yet set while the base constructor runs. Field definitions are
 * shared constants, and a form that needs a different control name spreads them into a new object.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import {
  associateId,
  dependentBirthDate,
  employerId,
  feeDurationEnd,
  headOfHouse,
  iqamaDuration,
  jobCategory,
  numberOfDependent,
  resident,
  sponsorOfAll,
  sponsorOfOne,
} from './fields';

@Component({
  selector: 'app-transfer-dependant-to-be-head-of-household-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferDependantToBeHeadOfHouseholdComponent extends GovernmentSubForm {
  /**
   * The nested spread matters: giving typed only a new name would drop its label and validators.
   * The result differs from resident in two places: choice becomes beneficiaryIdDropDown, and the
   * typed name goes from iqamaIdUnRegistered to iqamaIdUnregistered, a change of one letter's
   * case. The registered field stays as it is in resident, and resident itself is not modified.
   */
  protected readonly row: FormRow = {
    forms: ['transferDependantInitialForm', 'transferDependantForm'],
    beneficiary: {
      ...resident,
      choice: 'beneficiaryIdDropDown',
      typed: { ...resident.typed, name: 'iqamaIdUnregistered' },
    },
    fields: [employerId, iqamaDuration, jobCategory],
  };
}

@Component({
  selector: 'app-transfer-head-of-household-to-be-dependant-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferHeadOfHouseholdToBeDependantComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-transfer-dependant-to-new-head-of-household-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferDependantToNewHeadOfHouseholdComponent extends GovernmentSubForm {
  /**
   * An empty fields list means the service adds no inputs of its own beyond the beneficiary.
   */
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-dependents-entry-visa-fee-collection-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class DependentsEntryVisaFeeCollectionComponent extends GovernmentSubForm {
  /**
   * Only the typed control's name is replaced. Its id stays headOfHouseIdNumber, as do the choice
   * and registered names, so name and id differ in this form although they are equal in
   * headOfHouse.
   */
  protected readonly row: FormRow = {
    forms: ['initialForm', 'addingDependentForm'],
    beneficiary: { ...headOfHouse, typed: { ...headOfHouse.typed, name: 'headOfHouseIdNumberUnReg' } },
    fields: [numberOfDependent],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-adding-dependent-born-inside-saudi-arabia-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class AddingDependentBornInsideSaudiArabiaComponent extends GovernmentSubForm {
  /**
   * Uses headOfHouse unchanged, so the typed control keeps the name headOfHouseIdNumber here,
   * unlike in the entry visa fee form.
   */
  protected readonly row: FormRow = {
    forms: ['addingDependentInitialForm', 'addingDependent'],
    beneficiary: headOfHouse,
    fields: [dependentBirthDate],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-dependent-separation-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class DependentSeparationComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-associate-fees-specific-associate-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class AssociateFeesSpecificAssociateComponent extends GovernmentSubForm {
  /**
   * Pairs the sponsor with one associate's id; the form for registered associates has the same end
   * date but no associateId.
   */
  protected readonly row: FormRow = {
    beneficiary: sponsorOfOne,
    fields: [associateId, feeDurationEnd],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-associates-fees-registered-associates-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class AssociatesFeesRegisteredAssociatesComponent extends GovernmentSubForm {
  /**
   * Takes sponsorOfAll rather than sponsorOfOne, so its control names differ from the
   * single-associate form even where the meaning is close.
   */
  protected readonly row: FormRow = { beneficiary: sponsorOfAll, fields: [feeDurationEnd], refund: 'withEmptyParams' };
}
