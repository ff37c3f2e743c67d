/*
 * Collects the id and the nickname of a new beneficiary. The form keeps its values in the draft of
 * the beneficiaries facade, so they outlive this component and are there when the customer comes
 * back from the review. Nothing is sent to the bank from here.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { nicknameValidator } from '#shared/forms/app-validators';
import { PageComponent } from '#shared/page/page.component';

import { exactly } from '../../forms/validators';
import { privateAddBeneficiary } from '../../government.flow-names';
import { MoiBeneficiariesFacade } from '../moi-beneficiaries.facade';

class AddBeneficiaryFormModel extends QuiFormModel {
  /**
   * The property names match the keys of the facade's draft, while the ids match the fields of the
   * request. Rename a property only together with its key in the draft.
   */
  readonly beneficiaryId = new QuiTextFieldModel({
    id: 'subscription',
    label: translated('private.addBeneficiary.formView.subscription'),
    validators: [
      QuiValidators.onlyNumbers,
      exactly(10, 'subscription', 'private.addBeneficiary.formView.subscriptionError'),
    ],
  });
  readonly shortName = new QuiTextFieldModel({
    id: 'nickname',
    label: translated('private.addBeneficiary.formView.nickname'),
    validators: [QuiValidators.required, QuiValidators.maxLength(30), nicknameValidator],
  });

  constructor() {
    super();
    // Both fields exist only after super() has returned, so the base constructor could not do this
    // itself.
    this.init();
  }
}

/** The id of a new beneficiary, and the name that the forms will offer it under. */
@Component({
  selector: 'app-add-beneficiary-form',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      heading="private.addBeneficiary.formView.title"
      lead="private.addBeneficiary.formView.subtitle"
      nextText="common.buttons.next"
      [form]="form"
      (next)="next()"
    >
      <qui-text-field [model]="form.beneficiaryId" />
      <qui-text-field [model]="form.shortName" />
    </app-page>
  `,
})
export class AddBeneficiaryFormComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly form = new AddBeneficiaryFormModel().keepIn(inject(MoiBeneficiariesFacade).draft);

  protected next(): void {
    // The event carries just the name of the next step, which the flow takes as its target. The
    // values travel through the draft.
    this.activeFlow.sendEvent({ name: privateAddBeneficiary.steps.review });
  }
}
