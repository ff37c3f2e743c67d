/*
 * Edits the address in the home country: four required text fields and a country picked from a
 * list. The record and the countries load together, then the address goes into the form and the
 * country field gets its options. On Confirm the whole form becomes the homeCountryAddress section
 * of the changes.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { forkJoin, tap } from 'rxjs';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { longCodeField, offerCodes } from '#shared/reference/code-field';

import { type KycChanges } from '../kyc-record.types';
import { EMPTY_TEXT, KycEditPage } from './edit-page';

/**
 * The required validator makes an empty field invalid, and an invalid form stops Confirm in
 * KycEditPage.
 */
const textField = (label: string) =>
  new QuiTextFieldModel({ label: translated(label), validators: [QuiValidators.required] });

/**
 * The field names equal those of homeCountryAddress in the record. Values pass in through
 * setValues and out through getValues without any mapping, so renaming a field here would break
 * the link to the record.
 */
class PersonalInfoHomeFormModel extends QuiFormModel {
  readonly homeCountry = longCodeField('private.personalInfoEKYC.home_address.labels.country', {
    emptyText: EMPTY_TEXT,
  });
  readonly street = textField('private.personalInfoEKYC.home_address.labels.street');
  readonly district = textField('private.personalInfoEKYC.home_address.labels.district');
  readonly city = textField('private.personalInfoEKYC.home_address.labels.city');
  readonly homeTelephone = textField('private.personalInfoEKYC.home_address.labels.home_number');

  constructor() {
    super();
    // Called here because field initialisers of a subclass run only after super() has returned;
    // the base constructor could not have seen these fields.
    this.init();
  }
}

/** The address in the customer's home country. */
@Component({
  selector: 'app-personal-info-edit-home',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule, SelectorHubModule],
  template: `
    <app-page
      canCancel
      heading="private.personalInfoEKYC.home_address.title"
      lead="private.personalInfoEKYC.home_address.description"
      nextText="common.buttons.save"
      [load]="lists"
      (next)="confirm()"
    >
      <app-selector-hub [hubTitle]="form.homeCountry.label" [model]="form.homeCountry" />
      <qui-text-field [model]="form.street" />
      <qui-text-field [model]="form.district" />
      <qui-text-field [model]="form.city" />
      <qui-text-field [model]="form.homeTelephone" />
    </app-page>
  `,
})
export class PersonalInfoEditHomeComponent extends KycEditPage {
  protected readonly form = new PersonalInfoHomeFormModel();
  protected readonly lists = pageLoad(() =>
    forkJoin([this.facade.getRecord(), this.commonFacade.getHomeCountries()]).pipe(
      tap(([{ homeCountryAddress }, countries]) => {
        // With no address on file the form gets an empty object, and the customer starts from
        // blank fields.
        this.form.setValues(homeCountryAddress ?? {});
        // No current code is passed, unlike on the other edit pages, because setValues has already
        // put the country into the field.
        offerCodes(this.form.homeCountry, countries);
      }),
    ),
  );

  /**
   * Sends all five fields even if only one was edited. With a new city, the street and the others
   * are written again with the values they had.
   */
  protected changes(): KycChanges {
    return { homeCountryAddress: this.form.getValues() };
  }
}
