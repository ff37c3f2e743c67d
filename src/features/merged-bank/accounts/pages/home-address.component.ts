/*
 * Asks for an address in the customer's home country and keeps it in the application's draft. The
 * form is tied to the draft at once, while the countries to choose from are loaded by the page.
 * When the record is changed, Application turns missing parts into null or an empty text, so a
 * draft nobody filled in can still be sent.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { longCodeField } from '#shared/reference/code-field';

import { digitsField, loadLists, textField } from '../../questions/fields';
import { QuestionPage } from '../../questions/pages/question-page';
import { TundraActivateAccountFacade } from '../tundra-activate-account.facade';

/**
 * The names follow the draft, not the customer's record: postCode and homeTelephoneNumber become
 * postalCode and homeTelephone only in toRecordChanges.
 */
class TundraHomeAddressFormModel extends QuiFormModel {
  /**
   * Also the mark of a saved address: resume restores the draft only if it has a country, so a
   * city saved without one is not brought back.
   */
  readonly country = longCodeField('private.tundraActivateAccount.homeAddress.country_label', {
    emptyText: 'private.tundraActivateAccount.homeAddress.select_one',
    searchText: 'private.tundraActivateAccount.homeAddress.search',
  });
  readonly city = textField('private.tundraActivateAccount.homeAddress.city_label');
  readonly street = textField('private.tundraActivateAccount.homeAddress.street_label');
  readonly unitNumber = digitsField('private.tundraActivateAccount.homeAddress.unit_number_label', 4);
  readonly poBox = digitsField('private.tundraActivateAccount.homeAddress.po_box_label', 5);
  readonly postCode = digitsField('private.tundraActivateAccount.homeAddress.post_code_label', 5);
  /**
   * The plus sign in front is drawn by the template and is not part of the value; toRecordChanges
   * does not add it either.
   */
  readonly homeTelephoneNumber = digitsField(
    'private.tundraActivateAccount.homeAddress.home_telephone_number_label',
    7,
    15,
  );

  /**
   * init must run after the fields above have been created, which is not yet so during super().
   */
  constructor() {
    super();
    this.init();
  }
}

/** The address in the home country of a customer who is not Saudi. */
@Component({
  selector: 'app-tundra-activate-account-home-address-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule, SelectorHubModule, TranslatePipe],
  template: `
    <app-page
      barTitle="private.tundraActivateAccount.common.activate_your_account"
      heading="private.tundraActivateAccount.homeAddress.title"
      lead="private.tundraActivateAccount.homeAddress.toggle_all_that_apply"
      nextText="common.buttons.next"
      [load]="countries"
      [form]="form"
      (next)="proceed.run()"
    >
      <app-selector-hub
        [hubTitle]="'private.tundraActivateAccount.homeAddress.select_country' | translate"
        [model]="form.country"
      />
      <qui-text-field [model]="form.city" />
      <qui-text-field [model]="form.street" />
      <qui-text-field [model]="form.unitNumber" />
      <qui-text-field [model]="form.poBox" />
      <qui-text-field [model]="form.postCode" />
      <qui-text-field [model]="form.homeTelephoneNumber"><ng-template #previousInside>+</ng-template></qui-text-field>
    </app-page>
  `,
})
export class TundraActivateAccountHomeAddressViewComponent extends QuestionPage {
  /**
   * Unlike the page for the details, this one does not wait for its load before tying the form to
   * the draft.
   */
  protected readonly form = new TundraHomeAddressFormModel().keepIn(
    inject(TundraActivateAccountFacade).application.tundraHomeAddressForm,
  );
  /**
   * Pairs the field with the request that supplies its choices. The pairs are a list of arguments,
   * so another list would be added as one more pair.
   */
  protected readonly countries = pageLoad(() =>
    loadLists([this.form.country, this.commonFacade.getHomeCountriesPrivate()]),
  );
}
