/*
 * Lets the customer enter an email address beside the one on file and saves it. Loading the KYC
 * record supplies the current address for the row, the first name that goes with the update, and
 * the value from which the new address must differ. A successful save sends Confirm with a note on
 * whether an address was added or replaced.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { map, tap } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { emailRules, notInListValidator } from '#shared/forms/app-validators';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { EKYCInfoDataFacade } from '../kyc/ekyc-info-data.facade';
import { PersonalInfoFacade } from '../personal-info.facade';

class EmailForm extends QuiFormModel {
  readonly email = new QuiTextFieldModel({
    id: 'email',
    label: translated('private.personalInfoManage.edit_email.label'),
    validators: emailRules,
  });

  constructor() {
    super();
    // Has to follow super(): fields of a subclass are assigned only after the base constructor
    // returns, so the base could not yet find email there.
    this.init();
  }
}

/** Adds or changes the email address. */
@Component({
  selector: 'app-personal-info-manage-email',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      heading="private.personalInfoManage.edit_email.title"
      lead="private.personalInfoManage.edit_email.subtitle"
      nextText="private.personalInfoManage.edit_email.save"
      [load]="person"
      [form]="form"
      (next)="save.run()"
    >
      <app-detail-rows
        [rows]="[{ label: 'private.personalInfoManage.edit_email.current', value: person.value()?.email }]"
      />
      <qui-text-field class="qui-form-field--ltr" inputMode="email" [model]="form.email" />
    </app-page>
  `,
})
export class PersonalInfoManageEmailComponent {
  private readonly facade = inject(PersonalInfoFacade);
  private readonly kycFacade = inject(EKYCInfoDataFacade);

  protected readonly form = new EmailForm();
  protected readonly person = pageLoad(() =>
    this.kycFacade.getRecord().pipe(
      map(({ personalInformation }) => personalInformation),
      tap((person) => {
        // The address to compare with is known only after the load, hence this rule joins the
        // others here and not in the form.
        const isNew = notInListValidator([person?.email ?? ''], 'private.personalInfoManage.edit_email.same');
        this.form.email.setValidators([...emailRules, isNew]);
      }),
    ),
  );
  /**
   * person is not loaded again after the update and still holds the old address: if that was
   * empty, wasAdded is true, and if there was one, it is false.
   */
  protected readonly save = pageAction(
    () => this.facade.updateEmail({ email: this.form.email.value, recipientName: this.person.value()?.firstName }),
    { next: () => ({ name: FlowEvents.Confirm, data: { wasAdded: !this.person.value()?.email } }) },
  );
}
