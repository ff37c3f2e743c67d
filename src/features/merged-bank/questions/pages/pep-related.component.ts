/*
 * Collects the details of the related person and sends them on with the inherited `proceed`. Four
 * choice lists are loaded together for the page as a whole, while the relationship and the
 * occupation have lists of their own that depend on an earlier answer. Those two load separately
 * and can be tried again in place, so their failure doesn't take the rest of the form away. The
 * page may go on only when the terms are ticked as well.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';

import { choiceField, dependentList, idField, loadLists, textField } from '../fields';
import { DependentFieldComponent } from './dependent-field.component';
import { QuestionPage } from './question-page';

class ActivateAccountPepRelatedForm extends QuiFormModel {
  /**
   * The chosen type decides which options `relationShip` gets, so the two are wired together in
   * the view below.
   */
  readonly relationShipType = choiceField('private.activateAccount.inputs.pepRelatedView.relationshipType.label');
  readonly relationShip = choiceField('private.activateAccount.inputs.pepRelatedView.relationship.label');
  readonly pepName = textField('private.activateAccount.inputs.pepRelatedView.pepName.label');
  readonly pepTitle = choiceField('private.activateAccount.inputs.pepRelatedView.pepTitle.label');
  /**
   * Filled from the employment list, and its value is in turn the key by which the occupations are
   * fetched.
   */
  readonly pepEmployerName = choiceField('private.activateAccount.inputs.pepRelatedView.pepEmployerName.label');
  readonly pepOccupation = choiceField('private.activateAccount.inputs.pepRelatedView.pepOccupation.label');
  readonly pepIdType = choiceField('private.activateAccount.inputs.pepRelatedView.pepIDType.label');
  readonly pepIdNumber = idField('private.activateAccount.inputs.pepRelatedView.pepIDNumber.label');

  constructor() {
    super();
    // Called last, when all eight fields above have been created; in the base constructor they
    // would still be undefined.
    this.init();
  }
}

/** The politically exposed person whom the customer is related to. */
@Component({
  selector: 'app-activate-account-pep-related-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    DependentFieldComponent,
    PageComponent,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      heading="private.activateAccount.pepRelatedView.title"
      lead="private.activateAccount.pepRelatedView.subtitle"
      nextText="private.activateAccount.common.buttons.activateAccount"
      [load]="lists"
      [form]="form"
      [canGoOn]="!!terms.value"
      (next)="proceed.run()"
    >
      <qui-dropdown-field [model]="form.relationShipType" />
      <app-dependent-field [model]="form.relationShip" [list]="relationships" />
      <qui-text-field [model]="form.pepName" />
      <qui-dropdown-field [model]="form.pepTitle" />
      <qui-dropdown-field [model]="form.pepEmployerName" />
      <app-dependent-field [model]="form.pepOccupation" [list]="occupations" />
      <qui-dropdown-field [model]="form.pepIdType" />
      <qui-text-field [model]="form.pepIdNumber" />
      <app-accept-terms
        aboveAction
        [model]="terms"
        [text]="'private.activateAccount.taxResidencyView.acceptTandC' | translate"
        [linkText]="'private.activateAccount.taxResidencyView.learnMore' | translate"
      />
    </app-page>
  `,
})
export class ActivateAccountPepRelatedViewComponent extends QuestionPage {
  /**
   * Must stand before the loads below: `dependentList` takes the form's fields as arguments, and
   * they are read as soon as its line runs.
   */
  protected readonly form = new ActivateAccountPepRelatedForm().keepIn(this.answers.pepRelatedFields);
  /**
   * Only lists that need no other answer belong here. Each pair joins a field to the request for
   * its options, and the page receives the whole as one load through `[load]`.
   */
  protected readonly lists = pageLoad(() =>
    loadLists(
      [this.form.relationShipType, this.commonFacade.getRelationShipType()],
      [this.form.pepTitle, this.commonFacade.getPepTitle()],
      [this.form.pepEmployerName, this.commonFacade.getEmployment()],
      [this.form.pepIdType, this.commonFacade.getDependentIDType()],
    ),
  );
  /**
   * Goes to the dependent field next to its model, not to the page. If this list fails, that field
   * swaps its dropdown for the loading component, and the other answers stay on screen.
   */
  protected readonly relationships = dependentList(this.form.relationShipType, this.form.relationShip, (type) =>
    this.commonFacade.getRelationShip(type),
  );
  /**
   * Works like `relationships`, with the employment status as the key: a choice in
   * `pepEmployerName` is what `getOccupations` is called with.
   */
  protected readonly occupations = dependentList(this.form.pepEmployerName, this.form.pepOccupation, (status) =>
    this.commonFacade.getOccupations(status),
  );
}
