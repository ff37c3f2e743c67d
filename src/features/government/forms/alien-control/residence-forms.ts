/*
 * Describes the alien control forms about visas, iqamas, occupation and service as rows of data.
 * The classes have identical templates and differ in the row they declare: who the beneficiary is,
 * which service fields follow, and optionally a pair of form names and a refund mode.
 * GovernmentSubForm supplies the form that the template passes on to the fields component. To
 * change what a service asks for, change its row; to change a field wherever it occurs, change the
 * shared definition.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import type { FormRow } from '../form-row';
import { GovernmentFieldsComponent } from '../government-fields.component';
import { GovernmentSubForm } from '../sub-form';
import { iqamaDuration, resident, visaDuration, visaNumber, visitor } from './fields';

@Component({
  selector: 'app-extend-visitor-visa-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ExtendVisitorVisaComponent extends GovernmentSubForm {
  /**
   * The one form in this group that identifies a person by border number instead of iqama id. It
   * asks for nothing further, so the beneficiary is the whole input.
   */
  protected readonly row: FormRow = {
    forms: ['extendVistorVisaInitialForm', 'extendVistorRefundForm'],
    beneficiary: visitor,
    fields: [],
  };
}

@Component({
  selector: 'app-issue-new-iqama-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueNewIqamaComponent extends GovernmentSubForm {
  /**
   * Same beneficiary and field as the renewal form, but without a forms pair, so the names are
   * left to whatever reads the row.
   */
  protected readonly row: FormRow = { beneficiary: resident, fields: [iqamaDuration] };
}

@Component({
  selector: 'app-re-new-iqama-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReNewIqamaComponent extends GovernmentSubForm {
  /**
   * The pair is ordered: the first entry is the unregistered form's name, the second the main
   * form's. Swapping them would still compile, since both are strings.
   */
  protected readonly row: FormRow = {
    forms: ['renewIqamaUnregForm', 'renewIqamaForm'],
    beneficiary: resident,
    fields: [iqamaDuration],
  };
}

@Component({
  selector: 'app-issue-exit-re-entry-visa-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueExitReEntryVisaComponent extends GovernmentSubForm {
  /**
   * Serves two service keys, 4 and 5, so a change here affects both. The spread replaces only
   * choice, turning iqamaIdDropDown into beneficiaryIdDropDown; the typed and registered
   * definitions are the very objects held by resident. It is also the only row in this group that
   * sets a refund mode.
   */
  protected readonly row: FormRow = {
    forms: ['issueExitReEntryVisaUnregForm', 'issueExitReEntryVisaForm'],
    beneficiary: { ...resident, choice: 'beneficiaryIdDropDown' },
    fields: [visaDuration],
    refund: 'withEmptyParams',
  };
}

@Component({
  selector: 'app-visa-cancellation-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class VisaCancellationComponent extends GovernmentSubForm {
  /**
   * Asks for the visa number alone; the form that extends a visa's duration asks for the same
   * number plus a duration.
   */
  protected readonly row: FormRow = {
    forms: ['visaCancellationUnregForm', 'visaCancellationForm'],
    beneficiary: resident,
    fields: [visaNumber],
  };
}

@Component({
  selector: 'app-transfer-of-service-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class TransferOfServiceComponent extends GovernmentSubForm {
  /**
   * Needs only the beneficiary. The empty list is still written out, so a reader of the row can
   * loop over fields without a special case.
   */
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-replace-iqama-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ReplaceIqamaComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-change-of-occupation-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ChangeOfOccupationComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-issue-new-iqama-for-citizen-wife-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class IssueNewIqamaForCitizenWifeComponent extends GovernmentSubForm {
  /**
   * Holds the same content as the row for issuing a new iqama, yet is a separate class, so a
   * change to one service does not carry over to the other.
   */
  protected readonly row: FormRow = { beneficiary: resident, fields: [iqamaDuration] };
}

@Component({
  selector: 'app-lost-passport-fine-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class LostPassportFineComponent extends GovernmentSubForm {
  protected readonly row: FormRow = { beneficiary: resident, fields: [] };
}

@Component({
  selector: 'app-extend-exit-re-entry-visa-duration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentFieldsComponent],
  template: '<app-government-fields [form]="form" />',
})
export class ExtendExitReEntryVisaDurationComponent extends GovernmentSubForm {
  /**
   * Combines both visa fields, and each keeps its own parameter: VisaNumber and VisaDuration.
   * Since the definitions are shared, a stricter validator on visaNumber would also apply to visa
   * cancellation, and one on visaDuration to issuing an exit and re-entry visa.
   */
  protected readonly row: FormRow = {
    forms: ['extendExitReEntryVisaDurationUnregForm', 'extendExitReEntryVisaDurationForm'],
    beneficiary: resident,
    fields: [visaNumber, visaDuration],
  };
}
