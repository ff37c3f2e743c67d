/*
 * Edits the address used for transfers abroad: four fields can be changed, while city and country
 * are only shown. The loaded address fills the form, and on update the form's values are laid over
 * that same address, so the parts without a field are sent back as they came. Success is passed to
 * the flow as Confirm.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { tap } from 'rxjs';

import { InternationalAddress } from '#api/records/personal-info/addresses';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { addressValidator } from '#shared/forms/app-validators';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { PersonalInfoFacade } from '../personal-info.facade';

const { maxLength, onlyNumbers, required } = QuiValidators;

/**
 * What getValues returns has to use the property names of the address, because it is spread over
 * the loaded one.
 */
class PersonalInfoInternationalTransferForm extends QuiFormModel {
  readonly streetName = new QuiTextFieldModel({
    id: 'street',
    label: translated('private.personalInfoManage.international_address.labels.street'),
    validators: [required, addressValidator, maxLength(20)],
  });
  /**
   * The one field without the required rule, so an address may go without a building number.
   */
  readonly buildingNumber = new QuiTextFieldModel({
    id: 'buildingNumber',
    label: translated('private.personalInfoManage.international_address.labels.building_number'),
    validators: [onlyNumbers, maxLength(5)],
  });
  readonly districtName = new QuiTextFieldModel({
    id: 'district',
    label: translated('private.personalInfoManage.international_address.labels.district'),
    validators: [required, addressValidator, maxLength(16)],
  });
  /**
   * Numbers only and at most 5 characters: 12345 passes, 123456 is one too long.
   */
  readonly zipCode = new QuiTextFieldModel({
    id: 'zipCode',
    label: translated('private.personalInfoManage.international_address.labels.zip_code'),
    validators: [required, onlyNumbers, maxLength(5)],
  });

  constructor() {
    super();
    // Runs once the four fields exist, which is after super() has returned and not before.
    this.init();
  }
}

/** The address that goes with transfers abroad. */
@Component({
  selector: 'app-personal-info-manage-international-transfer',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      canCancel
      cancelEvent="back"
      heading="private.personalInfoManage.international_address.title"
      lead="private.personalInfoManage.international_address.subtitle"
      nextText="common.buttons.update"
      [load]="address"
      [form]="form"
      (next)="update.run()"
    >
      <qui-text-field [model]="form.streetName" />
      <qui-text-field [model]="form.buildingNumber" />
      <qui-text-field [model]="form.districtName" />
      <qui-text-field [model]="form.zipCode" />
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class PersonalInfoManageInternationalTransferComponent {
  private readonly facade = inject(PersonalInfoFacade);

  protected readonly form = new PersonalInfoInternationalTransferForm();
  /**
   * The form is filled on the way, before the page receives the address. A repeated load fills it
   * again from the answer, in place of what was typed.
   */
  protected readonly address = pageLoad(() =>
    this.facade.getInternationalAddress$(true).pipe(tap((address) => this.form.setValues(address))),
  );
  /**
   * The later spread wins: a loaded city 'A' with zip code 11111 and a form with zip code 22222
   * give city 'A' and 22222. In the reverse order the old values would overwrite the customer's
   * input.
   */
  protected readonly update = pageAction(
    () =>
      this.facade.putValidateInternationalAddress(
        new InternationalAddress({ ...this.address.value(), ...this.form.getValues() }),
      ),
    { next: FlowEvents.Confirm },
  );
  /**
   * Both rows exist before the load too, with undefined values, and follow the address when it
   * arrives.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.personalInfoManage.international_address.labels.city', value: this.address.value()?.city },
    { label: 'private.personalInfoManage.international_address.labels.country', value: this.address.value()?.country },
  ]);
}
