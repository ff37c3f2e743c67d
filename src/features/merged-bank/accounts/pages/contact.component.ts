/*
 * Asks for a contact person and keeps the answers in the application's draft. The form is tied to
 * that draft as soon as the page is created, so what was entered before can appear again. No list
 * has to be loaded first, and the step onwards is left to the inherited proceed.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { localMobileRules } from '#shared/forms/mobile-number';
import { PageComponent } from '#shared/page/page.component';

import { textField } from '../../questions/fields';
import { HighRiskModalComponent } from '../../questions/pages/high-risk-modal.component';
import { QuestionPage } from '../../questions/pages/question-page';
import { MERGED_BANK_TEXTS } from '../../questions/question-texts';
import { TundraActivateAccountFacade } from '../tundra-activate-account.facade';

const { noEmojis } = QuiValidators;

/**
 * The field names are those of the draft, from which toRecordChanges takes them; renaming one here
 * alone would lose its answer.
 */
class TundraAdditionalDetailsFormModel extends QuiFormModel {
  readonly completeName = textField('private.tundraActivateAccount.additionalDetails.complete_name', noEmojis);
  readonly relationshipType = textField('private.tundraActivateAccount.additionalDetails.relationship_type', noEmojis);
  readonly mobileNumber = textField(
    'private.tundraActivateAccount.additionalDetails.mobile_number',
    ...localMobileRules,
  );

  /**
   * Fields of a subclass are created only after super() returns, so init has to be called here and
   * not by the base constructor.
   */
  constructor() {
    super();
    this.init();
  }
}

/** Somebody whom the bank can call when it cannot reach the customer. */
@Component({
  selector: 'app-tundra-activate-account-additional-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [HighRiskModalComponent, MobileFieldComponent, PageComponent, QuiTextFieldModule],
  providers: [MERGED_BANK_TEXTS],
  template: `
    <app-page
      barTitle="private.tundraActivateAccount.common.activate_your_account"
      heading="private.tundraActivateAccount.additionalDetails.additional_contact_details"
      lead="private.tundraActivateAccount.additionalDetails.toggle_all_that_apply"
      nextText="common.buttons.next"
      [form]="form"
      (next)="proceed.run()"
    >
      <qui-text-field [model]="form.completeName" />
      <qui-text-field [model]="form.relationshipType" />
      <app-mobile-field [model]="form.mobileNumber" />
    </app-page>
    <app-high-risk-modal />
  `,
})
export class TundraActivateAccountAdditionalDetailsViewComponent extends QuestionPage {
  /**
   * Needs the injection context of a field initialiser. The complete name matters beyond this
   * page: resume ignores a saved contact that lacks it.
   */
  protected readonly form = new TundraAdditionalDetailsFormModel().keepIn(
    inject(TundraActivateAccountFacade).application.tundraAdditionalContactDetailsForm,
  );
}
